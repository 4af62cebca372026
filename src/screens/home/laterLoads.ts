import { getMixedContent } from '@/api/vuzazad/actions/content'
import { getLeaderboard } from '@/api/vuzazad/actions/leaderboard'
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { getUserId } from '@/auth/userSelectors'
import { FeatureService } from '@/config/features/FeatureService'
import {
  FEATURE_FREE_TO_PLAY_GAMES,
  FEATURE_QOR_EMPLOYEE_TOURNAMENT,
} from '@/config/features/features'
import { getCurrentSeason, getCurrentWeek } from '@/domain/game/selectors'
import { leaderboardCount, qorEmployeeSiteId } from '@/domain/leaderboard/selectors'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { isPlayoffs } from '@/domain/league/weeks'
import type { AppThunk } from '@/store/types'
import { HOME_FEED, hasHomeContent, isContentPending, OTHER_GAMES } from './homeContent'

const PAGE = 100

const isOn = (feature: string) => FeatureService.shared.isKeyEnabled(feature)

/** The first page of the stories anew, with `reset`; else the next one. */
export const loadContentData =
  (reset = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { contentState } = getState()
    const held = contentState.mixed[HOME_FEED]
    if (!hasHomeContent() || isContentPending(contentState)) return
    if (!reset && held?.complete) return
    const offset = reset ? 0 : (held?.data.length ?? 0)
    await Promise.all([
      offset === 0 &&
        isOn(FEATURE_FREE_TO_PLAY_GAMES) &&
        dispatch(getMixedContent({ slug: OTHER_GAMES })),
      dispatch(getMixedContent({ limit: PAGE, offset, slug: HOME_FEED })),
    ])
  }

const loadTournament = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { leagueState, userState } = getState()
  const ofUser = { leagueState, userId: getUserId(userState) }
  const takesPart = getLeagueTeamsByUserId({ ...ofUser, siteId: qorEmployeeSiteId }).length > 0
  if (!takesPart || !isOn(FEATURE_QOR_EMPLOYEE_TOURNAMENT)) return
  await dispatch(getLeaderboard({ count: leaderboardCount, siteId: qorEmployeeSiteId }))
}

/** The cards tell how the playoffs go for the user's teams. */
const loadPlayoffs = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { gameState, leagueState, userState } = getState()
  const userId = getUserId(userState)
  const week = getCurrentWeek(gameState)
  if (!week) return
  const inPlayoffs = getLeagueTeamsByUserId({ leagueState, userId }).filter(({ league }) =>
    isPlayoffs({ game: gameState.vuzazad, leagueSettings: league.settings }),
  )
  await Promise.all(
    inPlayoffs.map(({ league }) =>
      dispatch(
        getGameMatchup({
          currentWeek: week,
          leagueId: league.id,
          options: { includePlayerLiveProjectedStats: false, includePlayerVideos: false },
          season: getCurrentSeason(gameState),
          userId,
          week,
        }),
      ),
    ),
  )
}

/** What the league cards can do without at first. */
export const loadTheRest = (): AppThunk<Promise<void>> => async (dispatch) => {
  await Promise.all([
    dispatch(loadContentData(true)),
    dispatch(loadTournament()),
    dispatch(loadPlayoffs()),
  ])
}
