/*
 * Renders the text part of a suggested player's row: the short name with the club text, and under
 * it a line about the week's game. The game line appears only for a player with a team
 * abbreviation. The parent compares the bye week with the shown week, and the line then shows
 * either the word BYE or the clock and the opponent.
 */
import { StyleSheet, View } from 'react-native'
import { cardTexts } from '@/components/player/cardTexts'
import { getDifficultyColor } from '@/components/player/difficultyColor'
import { getClubLine, getOpponentText } from '@/components/player/tablePlayerTexts'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { getGameClock } from '@/domain/qor/gameClock'
import { useLanguage } from '@/i18n/useLanguage'
import { fitted } from '@/platform/views/fitted'
import type { SuggestedPlayer } from './suggestedPlayer'

type Props = Pick<SuggestedPlayer, 'game' | 'isAway' | 'opponent' | 'player' | 'week'>

/** The player's name, club and game of the week. */
export const PlayerRowTexts = ({ player, ...ofGame }: Props) => (
  <>
    <View style={styles.line}>
      <Text
        {...fitted}
        accessibilityLabel={player.name}
        key={player.shortName}
        numberOfLines={1}
        style={styles.name}
      >
        {player.shortName}
      </Text>
      <Text numberOfLines={1} style={styles.club}>
        {getClubLine(player)}
      </Text>
    </View>
    {player.qorTeamAbbr ? <GameLine {...ofGame} isBye={player.byeWeek === ofGame.week} /> : null}
  </>
)

/**
 * `player` and `week` are reduced to `isBye` by the parent, so this line depends only on that flag
 * and on the game's own data.
 */
interface GameLineProps extends Omit<Props, 'player' | 'week'> {
  readonly isBye: boolean
}

/**
 * `useLanguage` has to stay above the early return, since React needs the same hooks in the same
 * order on each render.
 */
const GameLine = ({ game, isAway, isBye, opponent }: GameLineProps) => {
  useLanguage()
  // A bye goes before `game` and `opponent`, which aren't looked at then.
  if (isBye) return <Text style={styles.game}>BYE</Text>
  const clock = getGameClock({ game })
  // Clock and opponent don't depend on each other: either can be missing without hiding the other.
  return (
    <View style={styles.line}>
      {clock ? (
        <Text numberOfLines={1} style={styles.game}>
          {clock}
        </Text>
      ) : null}
      {opponent ? (
        <Text
          numberOfLines={1}
          style={[styles.game, getDifficultyColor(opponent.rankAgainstPosition)]}
        >
          {getOpponentText({ ...opponent, isAway })}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  // Without room for both texts, the second one goes below the first.
  line: { alignItems: 'baseline', columnGap: 4, flexDirection: 'row', flexWrap: 'wrap' },
  name: { ...cardTexts.name, flexShrink: 1 },
  club: { ...LETTERING.finePrint, color: COLORS.SCORPION, flexShrink: 0 },
  game: cardTexts.game,
})
