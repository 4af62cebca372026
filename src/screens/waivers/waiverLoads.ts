import { getGameSettings } from '@/api/vuzazad/actions/game'
import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import { getTeamWaiverRequests } from '@/api/vuzazad/actions/waivers'
import type { OfTeam } from '@/api/vuzazad/services/endpoint'
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk } from '@/store/types'

/**
 * Loads a team's claims, the waiver order and the rules. Resolves with whether the claims loaded.
 */
export const loadWaivers =
  ({ leagueId, teamId }: OfTeam): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    // Known claims load again because they may have changed, so a cached reply is of no use.
    const isKnown = Boolean(getState().waiverState.leagues[leagueId]?.teams[teamId])
    const claims = getTeamWaiverRequests({ bustCache: isKnown || undefined, leagueId, teamId })
    const [hasWorked] = await Promise.all([
      dispatch(sectionLoad(claims)),
      dispatch(getLeagueStandings({ leagueId }, { quietly: true })),
      dispatch(getGameSettings()),
    ])
    return hasWorked
  }
