import { StyleSheet, View } from 'react-native'
import { CardItem } from '@/components/card/CardItem'
import { cardTexts } from '@/components/player/cardTexts'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { setting } from '@/config/environment/hosts'
import { formatPoints } from '@/domain/points/points'
import { BaseMatchupPlayerCard } from '../cards/BaseMatchupPlayerCard'
import { PlayerHeadline } from '../cards/PlayerHeadline'
import { RecapSection } from './RecapSection'
import type { DifferenceMaker } from './recapView'

const SPONSOR = setting('DIFFERENCE_MAKERS_SPONSOR')

const TITLE = `${SPONSOR} Difference Makers`.trim()

/** The most important player of each team, side by side. Draws nothing if one is missing. */
export const DifferenceMakersPlayerCard = ({
  sides,
}: {
  readonly sides: readonly DifferenceMaker[]
}) =>
  sides.length ? (
    <RecapSection title={TITLE}>
      <View style={styles.sides}>
        {sides.map((side, index) => (
          <Side key={side.player.id} {...side} isRight={index > 0} />
        ))}
      </View>
    </RecapSection>
  ) : null

const Side = ({
  game,
  isRight,
  player,
  teamName,
}: DifferenceMaker & { readonly isRight: boolean }) => {
  const { clubAbbr, name, points, position, projectedPoints, qorGlobalEntityId } = player
  const row = [styles.row, isRight && styles.mirrored]
  const score = `${game.gameScoreText} ${game.winOrLossText}`
  const label = [
    `${name} ${formatPoints(points)} points`,
    `${formatPoints(projectedPoints)} projected points`,
    `${score} Final ${teamName}`,
  ]
  return (
    <View accessibilityLabel={label.join(' ')} accessible style={styles.side}>
      <BaseMatchupPlayerCard raised={false} recap>
        <CardItem header padding={4}>
          <View style={styles.player}>
            <PlayerHeadline
              hidePlayerStories
              playerId={qorGlobalEntityId}
              points={points}
              right={isRight}
              teamAbbr={clubAbbr}
            >
              <Text style={styles.quiet}>{formatPoints(projectedPoints)}</Text>
            </PlayerHeadline>
            <View style={row}>
              <Text numberOfLines={1} style={styles.name}>
                {name}
              </Text>
              <Text style={styles.quiet}>{position}</Text>
            </View>
          </View>
        </CardItem>
        <CardItem footer padding={0}>
          <View style={[row, styles.game]}>
            <Text numberOfLines={1} style={[cardTexts.game, styles.score]}>
              {score}
            </Text>
            <Text style={cardTexts.game}>Final</Text>
          </View>
        </CardItem>
      </BaseMatchupPlayerCard>
      <Text numberOfLines={1} style={styles.team}>
        {teamName}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  sides: { flexDirection: 'row', gap: 8, marginTop: 8 },
  side: { flex: 1 },
  player: { flex: 1 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 4 },
  mirrored: { flexDirection: 'row-reverse' },
  name: { ...LETTERING.strongText, flexShrink: 1 },
  quiet: { ...LETTERING.caption, color: COLORS.SCORPION },
  game: { height: 28, justifyContent: 'space-between', paddingHorizontal: 8 },
  score: { flexShrink: 1 },
  team: { ...LETTERING.strongCaption, marginTop: 8, textAlign: 'center' },
})
