import { getGameSettings } from '@/api/vuzazad/actions/game'
import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import { getTeamWaiverRequests } from '@/api/vuzazad/actions/waivers'
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk } from '@/store/types'

type Params = Parameters<typeof getTeamWaiverRequests>[0]

/**
 * Loads a team's claims, the waiver order and the rules. Resolves with whether the claims loaded.
 */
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
