/*
 * Picks the texts to show from the flags for the week's stage. It returns a fragment, so the
 * clock, the opponent's box and the average land as separate items in the parent's layout. Before
 * the game all three can show; later the clock or result moves into the box beside the opponent.
 */
import { StyleSheet, View } from 'react-native'
import { formatPoints } from '@/domain/points/points'
import { getGameClock } from '@/domain/qor/gameClock'
import { useLanguage } from '@/i18n/useLanguage'
import { cardTexts } from '../player/cardTexts'
import { Text } from '../text/Text'
import { getOpponentColor, getOpponentText, type PlayerOfCard } from './opponent'

/** The player's game this week: the opponent, and the time or score. */
export const GameOfPlayer = (props: PlayerOfCard) => {
  const { advanced, bye, game, ingame, player, postgame, pregame } = props
  useLanguage()
  // An empty abbreviation means no club, which hides the opponent.
  const hasClub = Boolean(player.qorTeamAbbr)
  // These points are an average, and have two decimals, like all points.
  const pointsAllowed = pregame ? advanced?.opponent.vuzazadPointsAllowed : undefined
  // The notes on a bye and on a missing club are independent, so both can show, while the opponent
  // needs a club and no bye. After a win, "Final" and "(W)" become "FINAL (W)"; during a game an
  // empty result leaves a space at the end. An average of 0 hides its row.
  return (
    <>
      {pregame ? (
        <Text style={[styles.strong, styles.clock]} testID="gameClock">
          {getGameClock({ game })}
        </Text>
      ) : null}
      <View style={[styles.opponent, !pregame && styles.line]}>
        {bye ? (
          <Text style={styles.strong} testID="byeWeekText">
            BYE - NO GAME THIS WEEK
          </Text>
        ) : null}
        {hasClub ? null : (
          <Text style={styles.detail} testID="unsignedText">
            Player not currently signed to an QOR team
          </Text>
        )}
        {hasClub && !bye ? (
          <Text style={[styles.strong, { color: getOpponentColor(props) }]} testID="opponentText">
            {getOpponentText(props)}
          </Text>
        ) : null}
        {ingame || postgame ? (
          <Text style={styles.strong}>
            {`${getGameClock({ game }).toUpperCase()} ${game?.winOrLossText ?? ''}`}
          </Text>
        ) : null}
      </View>
      {pointsAllowed ? (
        <View style={styles.allowed}>
          <Text style={styles.detail}>avg allowed to position</Text>
          <Text style={cardTexts.figure}>{formatPoints(pointsAllowed)}</Text>
        </View>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  clock: { marginRight: 8 },
  opponent: { flex: 1 },
  line: { alignItems: 'center', flexDirection: 'row', gap: 4, justifyContent: 'center' },
  strong: cardTexts.game,
  detail: { fontSize: 10, lineHeight: 14 },
  allowed: { alignItems: 'center', flexDirection: 'row', gap: 4 },
})
