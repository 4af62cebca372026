/*
 * Runs the season, club and schedule actions against the real store, with only the HTTP layer
 * mocked. Each test says through `backend` which addresses answer, dispatches an action and
 * compares the state that it leaves. The store is shared by all tests and `beforeEach` doesn't
 * reset it, so state carries over from one test to the next.
 */
import { VuzazadConfig } from '@/api/vuzazad/VuzazadConfig'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { httpRequest } from '@/platform/http'
import { debugActions } from '@/store/actionTypes/debug'
import { getStore } from '@/store/getStore'
import { getQorSchedule, getSeason, getTeams } from './actions'

jest.mock('@/platform/http')

const send = jest.mocked(httpRequest)
const { dispatch, getState } = getStore()

const week = { season: 2031, seasonType: 'REG', week: 0, byeTeams: [] }

/** Part of the address → what the server answers to it. */
const backend = (answers: Record<string, object | number>) =>
  send.mockImplementation(async (url) => {
    // The first key found anywhere in the address wins, so a longer key can also pin down the
    // query. An address that no key fits gets 404.
    const answer = Object.entries(answers).find(([part]) => url.includes(part))?.[1] ?? 404
    // A number stands for a bare status, an object for the body of a 200.
    const status = typeof answer === 'number' ? answer : 200
    const headers = { get: () => null }
    return { status, url, headers, json: async () => answer, text: async () => '' }
  })

beforeEach(() => {
  send.mockReset()
  VuzazadConfig.register({ apiPath: 'https://v.test', appKey: 'key' })
  QORAPIConfig.register({
    baseUrl: 'https://q.test',
    getAuthToken: async () => ({ accessToken: 'abc' }),
  })
})

test('the season is that of the app’s own day', async () => {
  backend({ '/football/v2/weeks/date/2031-09-01': week })
  // Months count from 0, so 8 is September and the address must end in 2031-09-01.
  const timeTravel = new Date(2031, 8, 1).getTime()
  dispatch({ type: debugActions.UPDATE_TIME_TRAVEL, payload: { timeTravel } })
  await dispatch(getSeason())
  // The store outlives this test, so the chosen day is taken back before the others run.
  dispatch({ type: debugActions.UPDATE_TIME_TRAVEL, payload: {} })
  expect(getState().currentState).toMatchObject({
    currentSeason: { default: 2031 },
    currentWeek: { default: 0 },
    status: 'success',
  })
})

// The third answer lacks its season type as well, yet the error must name the list.
test.each([
  ['no season type', { ...week, seasonType: '' }, 'Invalid current season data'],
  ['week 0 of no season', { ...week, season: null }, 'Invalid current season data'],
  ['no list of clubs without a game', { season: 2031 }, 'Week lacks its list byeTeams'],
  ['a broken server', 503, 'Week: the server answered with status 503'],
])('a week with %s fails by name', async (_name, answer, error) => {
  backend({ 'weeks/date': answer })
  await dispatch(getSeason())
  expect(getState().currentState).toMatchObject({ error, status: 'failure' })
})

test('the clubs of the season, asked for again after a failure', async () => {
  // The clubs depend on the current week's season, so a broken week alone must make them fail.
  backend({ 'weeks/date': 503 })
  await dispatch(getTeams())
  expect(getState().qorState.error).toContain('503')
  const club = { id: 'c1', abbreviation: 'HBR', location: 'Harbor', nickName: 'Gulls', venues: [] }
  // Replaces the answers above. The clubs are only found if season 2031, taken from the week's
  // answer, reaches the second request.
  backend({ 'weeks/date': week, 'teams/history?season=2031': { teams: [club] } })
  await dispatch(getTeams())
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

test('schedules add up week by week; one without the week asked for is refused', async () => {
  const schedule = (weeks: object, clock: string) => ({
    qorSchedule: { 2031: weeks },
    qorGames: { g1: { gameClock: clock } },
  })
  backend({ 'qor/schedule': schedule({ 1: ['g1'], 2: ['g2'] }, '') })
  await dispatch(getQorSchedule())
  // Only week 2 comes this time: it replaces g2 by g3, while week 1 has to stay. The clock of g1
  // is replaced too.
  backend({ 'qor/schedule': schedule({ 2: ['g3'] }, 'Q1 3:00') })
  await dispatch(getQorSchedule(2031, 2))
  // The server still answers with week 2 alone, so asking for week 5 fails, and the weeks stored
  // before must survive that.
  await dispatch(getQorSchedule(2031, 5))
  expect(getState().qorState).toMatchObject({
    qorSchedule: { 2031: { 1: ['g1'], 2: ['g3'] } },
    qorGames: { g1: { gameClock: 'Q1 3:00' } },
    status: 'QOR_GET_QOR_SCHEDULE_FAILURE',
  })
})
