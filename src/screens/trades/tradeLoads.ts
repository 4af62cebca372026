import { getComingRosters } from '@/api/vuzazad/actions/teamRoster'
import {
  getLeagueAcceptedTrades,
  getTeamProposedTrades,
  getTeamTradeCoach,
} from '@/api/vuzazad/actions/trades'
import type { SelectedId } from '@/domain/selected/selectors'
import { allWorked } from '@/store/allWorked'
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk } from '@/store/types'

/** The trades of a team and of its league; resolves with whether they have come. */
export const loadTrades = (
  id: SelectedId,
  /** Asks the league even if the roster was loaded a moment ago. */
  isFresh = false,
): AppThunk<Promise<boolean>> =>
  sectionLoad((dispatch) => {
    const { leagueId, teamId } = id
    // Its suggestion may come later, or never.
    dispatch(getTeamTradeCoach({ leagueId, teamId }))
    return allWorked([
      dispatch(getTeamProposedTrades({ leagueId, teamId })),
      dispatch(getLeagueAcceptedTrades({ leagueId })),
      // Without the rosters nobody knows whether they have room for an offer.
      dispatch(getComingRosters({ ...id, ...(isFresh && { ttl: 0 }) })),
    ])
  })
