/*
 * Draws a recap section with one player card per team side by side, each with points, projection,
 * final score and team name. The caller passes the finished sides, and an empty list draws
 * nothing. `Side` gets its direction from its index: the first is drawn as is and a later one is
 * mirrored, so the two cards face each other.
 */
import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { cardTexts } from '@/components/player/cardTexts'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { setting } from '@/config/environment/hosts'
import { formatPoints } from '@/domain/points/points'
import { fitted } from '@/platform/views/fitted'
import { BaseMatchupPlayerCard, playerCardStyles } from '../cards/BaseMatchupPlayerCard'
import { getFooterColor } from '../cards/matchupCardLook'
import { PlayerHeadline } from '../cards/PlayerHeadline'
import { RecapSection } from './RecapSection'
import type { DifferenceMaker } from './recapView'

const SPONSOR = setting('DIFFERENCE_MAKERS_SPONSOR')

/**
 * Shared by the card and by the footer colour in the styles, so the game row's background follows
 * the look of its card. Changing the look in one place only would let them drift apart.
 */
const LOOK = { recap: true }

/**
 * If the setting is blank, the template begins with a space, which `trim` removes to leave
 * `Difference Makers`.
 */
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
  // On a narrow layout the name gets the `fitted` props and the game row a narrower style.
  // Otherwise `false` is spread, which adds no props.
  const { narrowWidth } = useContext(LayoutContext).formFactor
  const score = `${game.gameScoreText} ${game.winOrLossText}`
  // `accessible` groups the whole side into one element for screen readers, so these parts are
  // joined into the one label that is spoken. A figure added to the card has to be added here too,
  // or it won't be read out.
  const label = [
    `${name} ${formatPoints(points)} points`,
    `${formatPoints(projectedPoints)} projected points`,
    `${score} Final ${teamName}`,
  ]
  return (
    <View accessibilityLabel={label.join(' ')} accessible style={styles.side}>
      <BaseMatchupPlayerCard {...LOOK}>
        <PlayerHeadline
          hidePlayerStories
          playerId={qorGlobalEntityId}
          points={points}
          right={isRight}
          teamAbbr={clubAbbr}
        >
          <Text style={styles.quiet}>{formatPoints(projectedPoints)}</Text>
        </PlayerHeadline>
        <View style={[playerCardStyles.nameRow, isRight && styles.mirrored]}>
          <Text {...(narrowWidth && fitted)} key={name} numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.quiet}>{position}</Text>
        </View>
        <View
          style={[
            playerCardStyles.gameRow,
            narrowWidth && playerCardStyles.narrowGameRow,
            styles.game,
            isRight && styles.mirrored,
          ]}
        >
          <Text numberOfLines={1} style={[cardTexts.game, styles.score]}>
            {score}
          </Text>
          <Text style={cardTexts.game}>Final</Text>
        </View>
      </BaseMatchupPlayerCard>
      <Text numberOfLines={1} style={styles.team}>
        {teamName}
      </Text>
    </View>
  )
}

/**
 * `mirrored` stands last in its style arrays, so its `row-reverse` wins over a direction set by
 * the shared card styles. The name and the score may shrink, so a long one gives way to the
 * position or to `Final` beside it instead of pushing it out.
 */
const styles = StyleSheet.create({
  sides: { flexDirection: 'row', gap: 8, marginTop: 8 },
  side: { flex: 1 },
  mirrored: { flexDirection: 'row-reverse' },
  name: { ...LETTERING.strongText, flexShrink: 1 },
  quiet: { ...LETTERING.caption, color: COLORS.SCORPION },
  game: { backgroundColor: getFooterColor(LOOK) },
  score: { flexShrink: 1 },
  team: { ...LETTERING.strongCaption, marginTop: 8, textAlign: 'center' },
})
