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
export const loadTrades = ({ leagueId, teamId }: SelectedId): AppThunk<Promise<boolean>> =>
  sectionLoad((dispatch) => {
    const lists = allWorked([
      dispatch(getTeamProposedTrades({ leagueId, teamId })),
      dispatch(getLeagueAcceptedTrades({ leagueId })),
    ])
    // Its suggestion may come later, or never.
    dispatch(getTeamTradeCoach({ leagueId, teamId }))
    return lists
  })

/** The team's players of the coming weeks: without them nobody knows whether it has room. */
export const loadRosters = (
  id: SelectedId,
  /** Asks the league even if they were loaded a moment ago. */
  isFresh = false,
): AppThunk<Promise<boolean>> =>
  sectionLoad((dispatch) => dispatch(getComingRosters({ ...id, ...(isFresh && { ttl: 0 }) })))
