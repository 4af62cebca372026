/*
 * Fills the narrow row under a player with his game of the week. A bye or a missing club ends the
 * render early with one sentence. Otherwise the game's phase chooses the texts: clock and opponent
 * before kickoff, score and clock during and after the game. The opponent's rank against the
 * player's position sets the colour of the opponent text, which the state of the place can
 * override.
 */
import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { cardTexts } from '@/components/player/cardTexts'
import { getDifficultyColor } from '@/components/player/difficultyColor'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import type { PlayerDetail } from '@/domain/player/selectors'
import { formatPoints } from '@/domain/points/points'
import { getGameClock } from '@/domain/qor/gameClock'
import { matchupDifficulty } from '@/domain/stats/matchupDifficulty'
import { useLanguage } from '@/i18n/useLanguage'
import type { MyTeamPlayerCardProps } from './playerCardState'

type State = Pick<
  MyTeamPlayerCardProps,
  'bye' | 'game' | 'ingame' | 'opponentDetail' | 'postgame' | 'pregame' | 'starter'
>

interface Props extends State {
  readonly player: PlayerDetail
  /** The background is red, so the opponent is written in black. */
  readonly alarming: boolean
}

/** "@ OWL #12 vs WR": OWL ranks 12th against wide receivers. */
const getOpponentText = ({ opponentDetail, player }: Pick<Props, 'opponentDetail' | 'player'>) => {
  const { isAway, rankAgainstPosition: rank, teamAbbr } = opponentDetail
  // A missing or zero rank gives an empty string, so that no "#0" is written.
  const strength = rank ? `#${rank} vs ${player.position}` : ''
  // Without a rank the template ends in a space, which `trimEnd` removes: "vs. OWL " becomes "vs.
  // OWL".
  return `${isAway ? '@' : 'vs.'} ${teamAbbr} ${strength}`.trimEnd()
}

/** The player's game of the week: its time and opponent before kickoff, then its score. */
export const MyTeamPlayerCardFooter = (props: Props) => {
  const { alarming, bye, game, ingame, opponentDetail, player, postgame, pregame, starter } = props
  const { formFactor } = useContext(LayoutContext)
  useLanguage()
  // The hooks stand above this early return, because React needs the same hooks to run in the same
  // order at every render. A bye takes precedence over a missing club.
  if (bye || !player.qorTeamAbbr) {
    return (
      <Text style={cardTexts.game}>
        {bye ? 'BYE - NO GAME THIS WEEK' : 'Player not currently signed to an QOR team'}
      </Text>
    )
  }
  const { rankAgainstPosition, vuzazadPointsAllowed } = opponentDetail
  // A missing or zero average hides the block, as does a compact screen. The result can be a
  // number or undefined, so the markup tests it with a ternary; `&&` would try to render a bare 0
  // outside a text.
  const showsAllowed = pregame && vuzazadPointsAllowed && !formFactor.compactWidth
  // Shown as it is before kickoff. Later it is in capitals, followed by the win or loss text once
  // the game is over; the `trim` there drops the space left when that text is empty.
  const clock = getGameClock({ game })
  const isDifficult = matchupDifficulty(rankAgainstPosition) === 'difficult'
  return (
    <>
      {pregame ? <Text style={cardTexts.game}>{clock}</Text> : null}
      {ingame || postgame ? (
        <>
          <Text style={cardTexts.game}>{game?.gameScoreText}</Text>
          <Text style={cardTexts.game}>
            {`${clock.toUpperCase()} ${postgame ? (game?.winOrLossText ?? '') : ''}`.trim()}
          </Text>
        </>
      ) : (
        <Text
          style={[
            cardTexts.game,
            getDifficultyColor(rankAgainstPosition),
            isDifficult && !starter && styles.difficultSpare,
            alarming && styles.alarming,
          ]}
          testID="opponentText"
        >
          {getOpponentText(props)}
        </Text>
      )}
      {showsAllowed ? (
        <View style={styles.allowed}>
          <Text style={styles.detail}>avg allowed to position</Text>
          <Text style={cardTexts.game}>{formatPoints(vuzazadPointsAllowed)}</Text>
        </View>
      ) : null}
    </>
  )
}

/**
 * The order in the opponent's style array matters, not the order here: `difficultSpare` replaces
 * the difficulty colour, and `alarming`, which comes last, replaces both.
 */
const styles = StyleSheet.create({
  alarming: { color: COLORS.BLACK },
  // The usual red isn't readable on the grey cards of the bench.
  difficultSpare: { color: COLORS.OREGON },
  allowed: { flexDirection: 'row', gap: 4, marginLeft: 'auto' },
  detail: { fontSize: 10, lineHeight: 14 },
})
