import { getTeamTradeCoach } from '@/api/vuzazad/actions/trades'
import type { OfTeam } from '@/api/vuzazad/services/endpoint'
import type { AppThunk } from '@/store/types'

/** Loads the trades suggested to a team. Resolves with whether it worked. */
export const loadSuggestedTrades =
  ({ leagueId, teamId }: OfTeam): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    // Without a team, the load counts as failed.
    Boolean(leagueId && teamId) && dispatch(getTeamTradeCoach({ leagueId, teamId }))
