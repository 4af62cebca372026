/*
 * Defines the actions that load the real league's season, clubs and schedule. In each, `call`
 * fetches and checks the data, and `toPayload` shapes it for the store. Season and clubs need the
 * user's token and share the request for the week; the schedule comes from another service and
 * needs none.
 */
import { Qor } from '@/api/vuzazad/services/Qor'
import { currentActions } from '@/store/actionTypes/current'
import { qorActions } from '@/store/actionTypes/qor'
import { asyncAction } from '@/store/asyncAction'
import { operationTypes } from '@/store/operationTypes'
import { valueAt } from '@/util/shapeRecord'
import { accessOf, fetchCurrentTeams, fetchCurrentWeek } from './footballData'

/** Loads the real league's current season and week. */
export const getSeason = asyncAction({
  types: operationTypes(currentActions, 'GET_SEASON'),
  // `accessOf` throws without a token; `async` turns that into a rejection.
  call: async (_, { userToken }) => fetchCurrentWeek(accessOf(userToken)),
  toPayload: ({ season, seasonType, week }) => ({
    currentSeason: { default: season },
    currentSeasonType: { default: seasonType },
    currentWeek: { default: week },
  }),
})

/** Loads the clubs of the current season. */
export const getTeams = asyncAction({
  types: operationTypes(qorActions, 'GET_PAVIX_QOR_TEAMS'),
  call: async (_, { userToken }) => fetchCurrentTeams(accessOf(userToken)),
  toPayload: (clubs) => clubs,
})

interface SeasonWeek {
  readonly season: number | string | undefined
  readonly week: number | string | undefined
}

const loadSchedule = asyncAction({
  types: operationTypes(qorActions, 'GET_QOR_SCHEDULE'),
  withToken: false,
  call: async ({ season, week }: SeasonWeek) => {
    const reply = await Qor.schedule({ season, week })
    // Without a season nothing is checked, as `{}` passes. For season 2031 and week 5, a reply
    // with `{ 2031: { 2: [...] } }` passes the season check and fails the next one.
    const weeks = season ? valueAt(reply, 'qorSchedule', String(season)) : {}
    if (!weeks) throw new Error('qorScheduleResponse is missing requested season')
    if (season && week && !valueAt(weeks, String(week))) {
      throw new Error('qorScheduleResponse is missing requested week')
    }
    return reply
  },
  toPayload: (qorScheduleResponse) => ({ qorScheduleResponse }),
  failure: 'silent',
})

/** Loads the real league's schedule. Default: all weeks of the current season. */
export const getQorSchedule = (season?: SeasonWeek['season'], week?: SeasonWeek['week']) =>
  loadSchedule({ season, week })
