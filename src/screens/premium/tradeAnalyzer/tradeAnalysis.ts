/*
 * Gathers everything the analysis of one suggested trade shows from four slices of the store. The
 * trade is looked up first, then its players, and from these come the sections for both teams and
 * whether the trade has already been proposed. The reader passes the selected ids, the trade's id
 * and the slices to one shaping function, which takes all its data from these arguments.
 */
import { getLeague, getTeam } from '@/domain/league/selectors'
import { getPlayer, getPlayerByQorGlobalEntityId, getTopPlayers } from '@/domain/player/selectors'
import type { VuzazadPlayer } from '@/domain/player/types'
import { getWeekRoster } from '@/domain/roster/weekRosters'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { getTeamProposedTrades } from '@/domain/trade/selectors'
import type { LeagueTrade } from '@/domain/trade/tradeReplies'
import { keptView } from '@/store/keptView'
import { sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { doesExist } from '@/util/values'
import { getRosterSections } from './rosterSections'
import { bestOfSeason } from './tradeAnalysisLoads'

const slicesOf = sliceReader('leagueState', 'playerState', 'teamRosterState', 'tradeState')

type Slices = ReturnType<typeof slicesOf>

const shapeAnalysis = (id: SelectedId, tradeId: string, slices: Slices) => {
  const { leagueState, playerState, teamRosterState, tradeState } = slices
  const { leagueId, week } = id
  // A league without an entry yields an empty object, so the trade is simply not found.
  const { suggestedTrades, suggestedTradesStats } = tradeState.leagues?.[leagueId] ?? {}
  const trade = suggestedTrades?.[tradeId]
  // The id is returned even without a trade, so callers can still tell which selection the result
  // belongs to.
  if (!trade) return { id, analysis: undefined }

  const league = getLeague({ leagueId, leagueState })
  const personOf = (qorGlobalEntityId: string) =>
    getPlayerByQorGlobalEntityId({ playerState, qorGlobalEntityId })
  const rosterOf = (teamId: string) =>
    getWeekRoster({ leagueId, teamId, teamRosterState, week })
      .map(({ playerId }) => getPlayer({ playerId, playerState }))
      .filter(doesExist)
  // Uses the same query as the load of the top players, so that it reads the list that was loaded.
  // The first entry counts as the best; an empty list leaves no id to look up.
  const bestAt = (player: VuzazadPlayer | undefined) => {
    const query = bestOfSeason(id)
    const position = player?.position ?? ''
    const [best] = getTopPlayers({ leagueId, leagueState, playerState, position, query })
    return getPlayer({ playerId: best?.playerId, playerState })
  }

  // The suggestion names players by `qorGlobalEntityId`, but proposed trades use `playerId`, so
  // both players must be found before the two can be compared.
  const ourPlayer = personOf(trade.ourPlayerId)
  const theirPlayer = personOf(trade.theirPlayerId)
  // Joining a list of one id gives that id, so only a swap of one player for one can match:
  // `['12']` becomes "12", but `['12', '34']` becomes "12,34". A player who isn't found never
  // matches, since a joined list is a string and never undefined.
  const isThisTrade = ({ tradeePlayerIds, traderPlayerIds }: LeagueTrade) =>
    tradeePlayerIds.join() === theirPlayer?.playerId &&
    traderPlayerIds.join() === ourPlayer?.playerId
  return {
    id,
    analysis: {
      /** The user has proposed the trade and waits for the answer. */
      isProposed: getTeamProposedTrades({ leagueId, teamId: id.teamId, tradeState }).some(
        isThisTrade,
      ),
      maxRating: suggestedTradesStats?.maxRating,
      minRating: suggestedTradesStats?.minRating,
      ourPlayer,
      teams: {
        ours: {
          name: getTeam({ league, teamId: id.teamId })?.name ?? '',
          sections: getRosterSections('ours', {
            best: bestAt(theirPlayer),
            gets: theirPlayer,
            gives: ourPlayer,
            roster: rosterOf(id.teamId),
          }),
        },
        theirs: {
          name: getTeam({ league, teamId: trade.theirTeamId })?.name ?? '',
          sections: getRosterSections('theirs', {
            best: bestAt(ourPlayer),
            gets: ourPlayer,
            gives: theirPlayer,
            roster: rosterOf(trade.theirTeamId),
          }),
        },
      },
      theirPlayer,
      trade,
    },
  }
}

export type TradeAnalysis = NonNullable<ReturnType<typeof shapeAnalysis>['analysis']>

/** The data of a suggested trade. `analysis` is missing if the trade isn't suggested. */
export const createTradeAnalysis = () => {
  // Made once for each call of `createTradeAnalysis`, outside the returned reader. Keep the reader
  // between renders instead of creating a new one each time.
  const update = keptView(shapeAnalysis)
  return (state: RootState, tradeId: string) =>
    update(getSelectedId(state), tradeId, slicesOf(state))
}
