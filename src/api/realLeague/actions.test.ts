/*
 * Runs the loading actions against a fake backend and checks what reaches the store. The tests
 * share one store, so state carries over from one to the next. A week's reply is kept by date,
 * which is why tests that load a week move the app to a date of their own.
 */
import { debugActions } from '@/store/actionTypes/debug'
import { getStore } from '@/store/getStore'
import { askedEndpoints, backend } from '@/testing/fakeBackend'
import { getQorSchedule, getSeason, getTeams } from './actions'

const { dispatch, getState } = getStore()

/** Sets the app's date, and returns the endpoint of its week. */
const goTo = (day: string) => {
  // A text without an offset is local time, and noon is far from a change of day.
  const timeTravel = new Date(`${day}T12:00:00`).getTime()
  dispatch({ type: debugActions.UPDATE_TIME_TRAVEL, payload: { timeTravel } })
  return `football/v2/weeks/date/${day}`
}

/**
 * Week 0 is valid here because a season is given.
 */
const week = { season: 2031, seasonType: 'REG', week: 0, byeTeams: [] }

test('the season is that of the app’s date', async () => {
  backend({ [goTo('2031-08-31')]: week })
  await dispatch(getSeason())
  expect(getState().currentState).toMatchObject({
    currentSeason: { default: 2031 },
    currentWeek: { default: 0 },
    status: 'success',
  })
})

test.each([
  ['no season type', { ...week, seasonType: '' }, 'Invalid current season data'],
  ['week 0 but no season', { ...week, season: null }, 'Invalid current season data'],
  ['no list of clubs with a bye', { season: 2031 }, 'Week lacks its list byeTeams'],
  ['a broken server', 503, '/weeks/date/2031-09-01: the server answered with status 503'],
])('a failed load of the season stores its reason: %s', async (_name, answer, error) => {
  // The rows share one date, so each sees its own answer only because failed loads aren't kept.
  backend({ [goTo('2031-09-01')]: answer })
  await dispatch(getSeason())
  expect(getState().currentState).toMatchObject({ error, status: 'failure' })
})

test('clubs load again after a failure, and share the week’s request with the season', async () => {
  const today = goTo('2031-09-02')
  backend({ [today]: 503 })
  await dispatch(getTeams())
  expect(getState().qorState.error).toContain('503')
  const club = { id: 'c1', abbreviation: 'HBR', location: 'Harbor', nickName: 'Gulls', venues: [] }
  // Any season but 2031 gets a 404, so success shows that the week's season was passed on.
  backend({
    [today]: week,
    'football/v2/teams/history': (query) =>
      query.get('season') === '2031' ? { teams: [club] } : 404,
  })
  await Promise.all([dispatch(getSeason()), dispatch(getTeams())])
  // The first entry is the failed request; the second serves both the season and the clubs.
  expect(askedEndpoints()).toEqual([today, today, 'football/v2/teams/history'])
  expect(getState().qorState.error).toBeUndefined()
  expect(getState().qorState.pavixQorTeams).toEqual([
    {
      id: 'c1',
      abbreviation: 'HBR',
      cityStateRegion: 'Harbor',
      currentLogo: '',
      franchiseId: 'c1',
      fullName: '',
      nickName: 'Gulls',
    },
  ])
})

test('schedules are collected week by week; a reply without the requested week fails', async () => {
  const schedule = (weeks: object, clock: string) => ({
    qorSchedule: { 2031: weeks },
    qorGames: { g1: { gameClock: clock } },
  })
  backend({ 'qor/schedule': schedule({ 1: ['g1'], 2: ['g2'] }, '') })
  await dispatch(getQorSchedule())
  backend({ 'qor/schedule': schedule({ 2: ['g3'] }, 'Q1 3:00') })
  await dispatch(getQorSchedule(2031, 2))
  // The backend still answers with week 2 alone, so this load fails and the collected weeks stay.
  await dispatch(getQorSchedule(2031, 5))
  expect(getState().qorState).toMatchObject({
    qorSchedule: { 2031: { 1: ['g1'], 2: ['g3'] } },
    qorGames: { g1: { gameClock: 'Q1 3:00' } },
    status: 'QOR_GET_QOR_SCHEDULE_FAILURE',
  })
})
