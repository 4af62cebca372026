import { getQorSchedule } from '@/api/realLeague/actions'
import { loadScoring } from '@/api/vuzazad/actions/loadScoring'
import {
  getPlayerDetails,
  getPlayerOutlook,
  getPlayerResearch,
  getPlayersPosts,
  getPlayerVideos,
  purgePlayerDetails,
  refreshPlayerProfile,
} from '@/api/vuzazad/actions/player'
import { getTeamWatchlist } from '@/api/vuzazad/actions/playerWatchlist'
import { isSeasonStarted } from '@/domain/game/selectors'
import { getPlayer } from '@/domain/player/selectors'
import type { VuzazadPlayer } from '@/domain/player/types'
import {
  getSelectedId,
  getSelectedLeagueId,
  getSelectedLeagueTeamUserId,
} from '@/domain/selected/selectors'
import { decrementPlayerDetailCount } from '@/domain/stats/openProfiles'
import { followTeamWeek } from '@/screens/team/roster/teamWeekLoads'
import { allWorked } from '@/store/allWorked'
import type { AppThunk, RootState } from '@/store/types'
import { range } from '@/util/values'

type Load = (playerId: string) => AppThunk<Promise<boolean>>

const NETWORK = 'twitter'
const SCENES = { clipType: 'In Game Highlight' }

/** The player's ids at the backends, the selected league and its current week. */
const subjectOf = (state: RootState, playerId: string) => {
  const { leagueId, season, week } = getSelectedId(state)
  const includePreviousSeason = !isSeasonStarted(state.gameState)
  return {
    detail: { includePreviousSeason, leagueId, playerId, week },
    leagueId,
    qorGlobalEntityId: getPlayer({ playerId, playerState: state.playerState })?.qorGlobalEntityId,
    season,
    week,
  }
}

/** Loads the player's posts, outlook and research, and this week's videos for the first tab. */
const loadNews: Load = (playerId) => async (dispatch, getState) => {
  const { qorGlobalEntityId, season, week } = subjectOf(getState(), playerId)
  if (!qorGlobalEntityId) return true
  return allWorked([
    dispatch(getPlayersPosts({ platform: NETWORK, playerId, qorGlobalEntityId })),
    dispatch(getPlayerOutlook({ playerId, qorGlobalEntityId })),
    dispatch(getPlayerResearch({ qorGlobalEntityId })),
    dispatch(getPlayerVideos({ ...SCENES, personId: qorGlobalEntityId, season, week })),
  ])
}

/** Resolves with whether the player's details have loaded. News and videos may be missing. */
export const loadProfile: Load = (playerId) => async (dispatch, getState) => {
  const { detail, qorGlobalEntityId } = subjectOf(getState(), playerId)
  const details = Promise.all([dispatch(getPlayerDetails(detail)), dispatch(loadScoring())])
  // The news needs `qorGlobalEntityId`. After a reload in a browser, only the details have it.
  if (!qorGlobalEntityId) await details
  const [[hasDetails]] = await Promise.all([details, dispatch(loadNews(playerId))])
  return hasDetails
}

/** Updates an open profile: the player's details and the score of the game. */
export const updateProfile: Load = (playerId) => (dispatch, getState) => {
  const { detail, season, week } = subjectOf(getState(), playerId)
  return allWorked([dispatch(getPlayerDetails(detail)), dispatch(getQorSchedule(season, week))])
}

/** Updates the points. Resolves with the pause until the next update, if games are running. */
export const followWeek = (): AppThunk<Promise<number | null>> => (dispatch, getState) =>
  dispatch(followTeamWeek(getSelectedId(getState())))

/** Loads the player's highlights of each week so far. */
export const loadFilmRoom: Load = (playerId) => async (dispatch, getState) => {
  const { qorGlobalEntityId: personId, season, week } = subjectOf(getState(), playerId)
  if (!personId) return true
  return allWorked(
    range(1, week)
      .reverse()
      .map((played) => dispatch(getPlayerVideos({ ...SCENES, personId, season, week: played }))),
  )
}

export const loadGameLog =
  (playerId: string, season: string): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const leagueId = getSelectedLeagueId(getState().selectedState)
    return dispatch(getPlayerDetails({ leagueId, playerId, season }))
  }

export interface Refreshed {
  /** The season that the user has picked, if the game log is in view. */
  readonly gameLogSeason: string | undefined
  readonly hasVideos: boolean
}

export const refreshProfile =
  (playerId: string, { gameLogSeason, hasVideos }: Refreshed): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const subject = subjectOf(getState(), playerId)
    const { detail, leagueId, qorGlobalEntityId, season, week } = subject
    const isOtherSeason = gameLogSeason && gameLogSeason !== season
    return dispatch(
      refreshPlayerProfile({
        detail,
        gameLogs: isOtherSeason ? { leagueId, playerId, season: gameLogSeason } : null,
        socialMediaPosts: qorGlobalEntityId
          ? { platform: NETWORK, playerId, qorGlobalEntityId }
          : null,
        videos:
          hasVideos && qorGlobalEntityId
            ? { ...SCENES, personId: qorGlobalEntityId, season, week }
            : null,
      }),
    )
  }

/** Loads the ids of the players that the user's team watches. */
export const loadWatchlist = (): AppThunk => (dispatch, getState) => {
  const { leagueId, teamId } = getSelectedLeagueTeamUserId(getState())
  if (leagueId && teamId) dispatch(getTeamWatchlist({ idOnly: true, leagueId, teamId }))
}

const hasDetails = ({ knq, news, videos }: VuzazadPlayer) => Boolean(knq || news?.length || videos)

/** Deletes the details of a player when the player's last open profile closes. */
export const closeProfile =
  (playerId: string): AppThunk =>
  (dispatch, getState) => {
    if (decrementPlayerDetailCount(playerId) > 0) return
    const { playerState, selectedState } = getState()
    const player = getPlayer({ playerId, playerState })
    // The cards beside the opened one close too, but most have never loaded any details.
    if (!player || !hasDetails(player)) return
    dispatch(purgePlayerDetails({ leagueId: getSelectedLeagueId(selectedState), playerId }))
  }
