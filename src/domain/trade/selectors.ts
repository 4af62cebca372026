/*
 * Reads trades from the trade state by league, and for proposals also by team or trade. The lists
 * come out empty for a league that hasn't loaded, so callers needn't check for that.
 */
import type { LeagueTrade } from './tradeReplies'
import type { TradeState } from './tradeSlice'

interface InLeague {
  readonly leagueId: string
  readonly tradeState: Pick<TradeState, 'leagues'>
}

/** Open trades that a team has proposed or received. */
export const getTeamProposedTrades = ({
  leagueId,
  teamId,
  tradeState,
}: InLeague & { readonly teamId: string }): LeagueTrade[] =>
  Object.values(tradeState.leagues?.[leagueId]?.proposedTrades ?? {}).filter(
    ({ tradeeTeamId, traderTeamId }) => traderTeamId === teamId || tradeeTeamId === teamId,
  )

/**
 * These are the accepted trades of the whole league, not of one team; `getPromisedPlayerIds`
 * relies on that to cover both sides of each trade.
 */
export const getLeagueAcceptedTrades = ({ leagueId, tradeState }: InLeague): LeagueTrade[] =>
  Object.values(tradeState.leagues?.[leagueId]?.acceptedTrades ?? {})

/** Players in accepted trades, who can't leave their teams in another way. */
export const getPromisedPlayerIds = (inLeague: InLeague): string[] =>
  getLeagueAcceptedTrades(inLeague).flatMap(({ tradeePlayerIds, traderPlayerIds }) => [
    ...tradeePlayerIds,
    ...traderPlayerIds,
  ])

/**
 * Undefined once the trade has been accepted, since it is then no longer among the proposals.
 */
export const getProposedTrade = ({
  leagueId,
  tradeId,
  tradeState,
}: InLeague & { readonly tradeId: string }) =>
  tradeState.leagues?.[leagueId]?.proposedTrades?.[tradeId]
