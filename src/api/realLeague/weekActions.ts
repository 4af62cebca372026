/*
 * Builds the store operations for a week's games and for its scores. Both game loads come from one
 * factory and differ only in their operation's action types, so the store can follow each of them
 * separately through the same fetch. Scores take another path: the current week fills in if no
 * week is given, then the summaries are requested through a memo with a limited hold.
 */
import type { AuthToken } from '@/auth/authToken'
import type { SeasonWeek } from '@/domain/qor/types'
import { qorActions } from '@/store/actionTypes/qor'
import { asyncAction } from '@/store/asyncAction'
import { operationTypes } from '@/store/operationTypes'
import { memoizeSuccess } from '@/util/memoize'
import { doesExist } from '@/util/values'
import { StatsLiveV2 } from '../gateway/football/apis/StatsLiveApi'
import { accessOf, fetchCurrentWeek } from './footballData'
import { fetchGamesAndStandings } from './weekGames'

// Loads games and scores for the scoreboard and live television.

export const purgeAll = () => ({ type: qorActions.PURGE_ALL })

const weekLoad = (operation: 'GET_GAMES' | 'GET_CURRENT_WEEK_GAMES') =>
  asyncAction({
    types: operationTypes(qorActions, operation),
    call: (week: SeasonWeek | undefined, { userToken }) =>
      fetchGamesAndStandings({ authToken: accessOf(userToken), week }),
    toPayload: (games) => games,
  })

const loadGames = weekLoad('GET_GAMES')
const loadCurrentWeekGames = weekLoad('GET_CURRENT_WEEK_GAMES')

/** Loads a week's games with the clubs and their records. Default: the current week. */
export const getGames = (week?: SeasonWeek) => loadGames(week)

export const getCurrentWeekGames = () => loadCurrentWeekGames(undefined)

const SUMMARIES_HOLD = 30_000

const fetchGameSummaries = memoizeSuccess(
  (authToken: AuthToken, season: number, seasonType: string, week: number) =>
    StatsLiveV2({ authToken }).statsLiveGameSummariesGet({ season, seasonType, week }),
  undefined,
  SUMMARIES_HOLD,
)

interface ScoresParams {
  readonly season?: number | undefined
  readonly seasonType?: string | undefined
  readonly week?: number | undefined
}

const loadGameScores = asyncAction({
  types: operationTypes(qorActions, 'GET_GAME_SCORES'),
  call: async (params: ScoresParams, { userToken }) => {
    const access = accessOf(userToken)
    // Without a week, the given season is dropped too: { season: 2024 } alone loads the current
    // week of the current season. A week of 0 counts as missing. With { week: 3 } the current week
    // isn't asked for, so the caller must also pass season and seasonType, or the next check
    // throws.
    const { season, seasonType, week = 0 } = params.week ? params : await fetchCurrentWeek(access)
    if (!season || !seasonType) throw new Error('getGameScores needs a season')
    const summaries = await fetchGameSummaries(access, season, seasonType, week)
    // A missing reply must fail the load; otherwise reading its data would throw a less telling
    // error.
    if (!summaries) throw new Error('getGameScores bad data')
    return summaries.data.filter(doesExist)
  },
  toPayload: (scores) => scores,
  failure: 'silent',
  newestOf: () => 'the scores',
})

/** Loads a week's scores. Default: the current week. */
export const getGameScores = (params: ScoresParams = {}) => loadGameScores(params)
