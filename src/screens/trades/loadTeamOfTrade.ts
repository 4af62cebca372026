import { getDraftPicks } from '@/api/vuzazad/actions/draftPicks'
import { getStoryVideos } from '@/api/vuzazad/actions/playerStories'
import { getComingRosters } from '@/api/vuzazad/actions/teamRoster'
import { getLeagueAcceptedTrades } from '@/api/vuzazad/actions/trades'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_STORIES } from '@/config/features/features'
import type { SelectedId } from '@/domain/selected/selectors'
import { allWorked } from '@/store/allWorked'
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk, RootState } from '@/store/types'

/** Whether the store has a team's players of the week. */
export const hasRoster = (
  { leagueId, teamId, week }: SelectedId,
  { teamRosterState }: Pick<RootState, 'teamRosterState'>,
) => Boolean(teamRosterState.teamRosters?.[leagueId]?.[teamId]?.[week])

interface Options {
  /** Asks the league even if the roster was loaded a moment ago. */
  readonly isFresh?: boolean
  readonly withPicks?: boolean
}

/** Whom a team has to trade, and which picks; resolves with whether they have come. */
export const loadTeamOfTrade = (
  id: SelectedId,
  { isFresh = false, withPicks = false }: Options = {},
): AppThunk<Promise<boolean>> =>
  sectionLoad((dispatch) => {
    if (FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_STORIES)) dispatch(getStoryVideos())
    // Whom others wait for; without them the league has the last word.
    dispatch(getLeagueAcceptedTrades({ leagueId: id.leagueId }))
    return allWorked([
      dispatch(getComingRosters({ ...id, ...(isFresh && { ttl: 0 }) })),
      !withPicks || dispatch(getDraftPicks(id.leagueId)),
    ])
  })

/** The same for the user's team, with the one that the step before has loaded. */
export const loadTradingTeams = (
  id: SelectedId,
  otherTeamId: string,
  options: Options,
): AppThunk<Promise<boolean>> =>
  sectionLoad((dispatch, getState) => {
    const other = { ...id, teamId: otherTeamId }
    return allWorked([
      dispatch(loadTeamOfTrade(id, options)),
      // A page that was loaded anew in a browser has lost it.
      hasRoster(other, getState()) || dispatch(getComingRosters(other)),
    ])
  })
