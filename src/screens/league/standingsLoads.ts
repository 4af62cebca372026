/*
 * Loads what the playoff view of one week needs, taking the season and current week from the store
 * and the league and week from the caller.
 */
import { getGameSettings } from '@/api/vuzazad/actions/game'
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { getCurrentSeason, getCurrentWeek } from '@/domain/game/selectors'
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk } from '@/store/types'

interface PlayoffWeek {
  readonly leagueId: string
  readonly week: number
}

/** A week's brackets, and the words for the league's rules; resolves with whether they have come. */
export const loadPlayoffWeek =
  ({ leagueId, week }: PlayoffWeek): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { gameState } = getState()
    const matchups = getGameMatchup(
      {
        currentWeek: getCurrentWeek(gameState),
        leagueId,
        options: { includePlayerLiveProjectedStats: false, includePlayerVideos: false },
        season: getCurrentSeason(gameState),
        week,
      },
      'quietly',
    )
    // The two loads run side by side. The promise waits for both, but its value comes from the
    // brackets alone.
    const [hasMatchups] = await Promise.all([
      dispatch(sectionLoad(matchups)),
      dispatch(getGameSettings()),
    ])
    return hasMatchups
  }
