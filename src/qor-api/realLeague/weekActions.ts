/*
 * Defines the store actions that load a week's games with their standings and the scores of those
 * games. Each loading action checks the user's token before it sends a request. The two game
 * actions differ only in whether a week is handed to fetchGamesAndStandings. The scores go through
 * a memoized request and need a season and a season type, either from the caller or from
 * fetchWeeks.
 */
import type { AuthToken } from '@/auth/authToken'
import type { SeasonWeek } from '@/domain/qor/types'
import { qorActions } from '@/store/actionTypes/qor'
import { asyncAction } from '@/store/asyncAction'
import { operationTypes } from '@/util/actionTypes'
import { memoizeSuccess } from '@/util/memoize'
import { doesExist } from '@/util/values'
import { StatsLiveV2 } from '../generated/football/apis/StatsLiveApi'
import { checkToken } from './actions'
import { fetchWeeks } from './footballData'
import { fetchGamesAndStandings } from './weekGames'

// What the scoreboard and the watch screen follow while games are played.

export const purgeAll = () => ({ type: qorActions.PURGE_ALL })

/** The games of a week, with the clubs and their records. */
export const getGames = asyncAction({
  types: operationTypes(qorActions, 'GET_GAMES'),
  call: (week: SeasonWeek | undefined, { userToken }) =>
    fetchGamesAndStandings({ authToken: checkToken(userToken), week }),
  toPayload: (games) => games,
})

export const getCurrentWeekGames = asyncAction({
  types: operationTypes(qorActions, 'GET_CURRENT_WEEK_GAMES'),
  call: (_, { userToken }) => fetchGamesAndStandings({ authToken: checkToken(userToken) }),
  toPayload: (games) => games,
})

const SUMMARIES_HOLD = 30_000

interface ScoresParams {
  readonly season?: number | undefined
  readonly seasonType?: string | undefined
  readonly week?: number | undefined
}

const fetchGameSummaries = memoizeSuccess(
  (authToken: AuthToken, season: number, seasonType: string, week: number) =>
    StatsLiveV2({ authToken }).statsLiveGameSummariesGet({ season, seasonType, week }),
  undefined,
  SUMMARIES_HOLD,
)

/** How the games of a week stand; those of the present one unless the week is named. */
export const getGameScores = asyncAction({
  types: operationTypes(qorActions, 'GET_GAME_SCORES'),
  call: async (params: ScoresParams | undefined, { userToken }) => {
    const token = checkToken(userToken)
    // The parameters are used whole or not at all, never mixed with the present week. Week 5 named
    // without its season therefore ends in the error below, although fetchWeeks could have told
    // the season.
    const { season, seasonType, week } = params?.week ? params : await fetchWeeks(token)
    if (!season || !seasonType) throw new Error('getGameScores needs a season')
    // A week that fetchWeeks leaves undefined is asked for as week 0.
    const summaries = await fetchGameSummaries(token, season, seasonType, week ?? 0)
    // Must come before data is read; an answer without a body becomes a named error instead of a
    // TypeError.
    if (!summaries) throw new Error('getGameScores bad data')
    return summaries.data.filter(doesExist)
  },
  toPayload: (scores) => scores,
  failure: 'silent',
})
