import { getTeamTradeCoach } from '@/api/vuzazad/actions/trades'
import type { OfTeam } from '@/api/vuzazad/services/endpoint'
import type { AppThunk } from '@/store/types'

/** What the coach suggests to the team; resolves with whether it has come. */
export const loadSuggestedTrades =
  ({ leagueId, teamId }: OfTeam): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    // Whoever manages no team there has nothing to trade.
    Boolean(leagueId && teamId) && dispatch(getTeamTradeCoach({ leagueId, teamId }))
