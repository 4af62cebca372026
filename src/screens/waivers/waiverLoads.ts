import { getGameSettings } from '@/api/vuzazad/actions/game'
import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import { getTeamWaiverRequests } from '@/api/vuzazad/actions/waivers'
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk } from '@/store/types'

type Params = Parameters<typeof getTeamWaiverRequests>[0]

/** A team's claims with the league's order and rules; resolves with whether the claims have come. */
export const loadWaivers =
  (params: Params): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const [hasWorked] = await Promise.all([
      dispatch(sectionLoad(getTeamWaiverRequests(params))),
      dispatch(getLeagueStandings({ leagueId: params.leagueId }, 'quietly')),
      dispatch(getGameSettings()),
    ])
    return hasWorked
  }
