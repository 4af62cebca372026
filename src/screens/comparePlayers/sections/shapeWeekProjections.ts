import { getPlayerQorGame } from '@/domain/player/selectors'
import type { VuzazadPlayer } from '@/domain/player/types'
import { isBye } from '@/domain/points/points'
import { isPreGame } from '@/domain/qor/gameClock'
import { getQorTeam } from '@/domain/qor/selectors'
import { figureOf } from '@/domain/stats/figureOf'
import { matchupRanking } from '@/domain/stats/opponentRankings'
import { localDate } from '@/i18n/localDate'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { type Comparison, ofBoth } from './comparison'

/** A player's game and projections for the week, and the points that the opponent allows. */
const shapeWeek = (player: VuzazadPlayer, comparison: Comparison) => {
  const { qorState, selectedId } = comparison
  const { season, week } = selectedId
  const game = getPlayerQorGame({ player, season, week })
  const awayTeamId = textOrEmpty(recordAt(game, 'awayTeam').qorTeamId)
  const homeTeamId = textOrEmpty(recordAt(game, 'homeTeam').qorTeamId)
  const isAway = player.qorTeamId === awayTeamId
  const opponent = getQorTeam({ qorState, qorTeamId: isAway ? homeTeamId : awayTeamId })
  const ofSeason = recordAt(opponent?.stats, 'season', season)
  // Players on offense meet the opponent's defense, and defenders its offense.
  const [, pass, run] = matchupRanking[player.position ?? ''] ?? []
  const status = { gameStatus: textOrEmpty(game?.gameStatus) }
  return {
    expertRank: figureOf(player.ranks?.week?.[season]?.[week], 'editorRank'),
    gameTime: isPreGame(status)
      ? localDate(textOrEmpty(game?.gameDateAndTime), 'EEE h:mma')
      : textOrEmpty(game?.gameClock),
    isBye: isBye({ player, week }),
    opponent: opponent ? `${isAway ? '@' : 'vs'} ${opponent.nickName ?? ''}` : '',
    opponentAbbr: opponent?.abbr ?? '',
    passRank: pass && figureOf(ofSeason, pass.key),
    projectedPts: figureOf(player.projectedStats?.week?.[season]?.[week], 'pts'),
    runRank: run && figureOf(ofSeason, run.key),
    against: (position: string, figure: 'vuzazadPtsAgainst' | 'vuzazadRankAgainst') =>
      figureOf(recordAt(ofSeason, 'positions', position), figure),
  }
}

export const shapeWeekProjections = (comparison: Comparison) =>
  ofBoth(comparison.players, (player) => shapeWeek(player, comparison))

export type WeekProjection = ReturnType<typeof shapeWeek>
