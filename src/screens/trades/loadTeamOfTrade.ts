import { getDraftPicks } from '@/api/vuzazad/actions/draftPicks'
import { getStoryVideos } from '@/api/vuzazad/actions/playerStories'
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_STORIES } from '@/config/features/features'
import type { SelectedId } from '@/domain/selected/selectors'
import { allWorked } from '@/store/allWorked'
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk } from '@/store/types'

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
    return allWorked([
      dispatch(getTeamRoster({ ...id, ...(isFresh && { ttl: 0 }) }, 'quietly')),
      !withPicks || dispatch(getDraftPicks(id.leagueId)),
    ])
  })
