/*
 * Checks when live points, statistics and projections are requested, and when that stops. The
 * component runs with a real store while `pass` moves the time on, and `loads` names the requests
 * made since it was last asked. Requests fail throughout, so the tests look at their timing, not
 * their results.
 */
import { act, render } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_POINTS } from '@/config/features/features'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { httpRequest } from '@/platform/network/http'
import { configActions } from '@/store/actionTypes/config'
import { gameActions } from '@/store/actionTypes/game'
import { createVuzazadStore } from '@/store/getStore'
import { setLeagueId, setWeek } from '@/store/selectedSlice'
import { pass } from '@/testing/steps'
import { HOUR, MINUTE, SECOND } from '@/util/durations'
import { withPlayerPoints } from './withPlayerPoints'

const Tabs = withPlayerPoints(() => <Text>Tabs</Text>)

/**
 * The mock below reads this at each call, so a test can switch the feature off before it renders.
 */
let isPointsFlagOn: boolean

beforeEach(() => {
  isPointsFlagOn = true
  QORAPIConfig.register({ getAuthToken: async () => ({ accessToken: 'token' }) })
  jest
    .spyOn(FeatureService.shared, 'isKeyEnabled')
    .mockImplementation((key) => key === FEATURE_PLAYER_POINTS && isPointsFlagOn)
  // Polling continues even if requests fail.
  jest.mocked(httpRequest).mockRejectedValue(new Error('Network request failed'))
})

/**
 * With `false` the week's games haven't begun, with `true` they are running. In neither case are
 * they completed.
 */
const week7 = (isLive: boolean) => ({
  type: gameActions.GET_STATE_SUCCESS,
  payload: {
    systemConfig: { currentGameId: '1' },
    games: {
      1: {
        gameId: '1',
        season: '2026',
        state: {
          week: 7,
          isLiveGames: isLive,
          isSeasonStarted: true,
          isWeekGamesStarted: isLive,
          isWeekGamesCompleted: false,
        },
      },
    },
  },
})

const LOADS = [
  ['points', /leagues\/5\/points/],
  ['statistics', /players\/weekstats/],
  ['projections', /leagues\/5\/projectedpoints/],
] as const

/** Names of the loads that were requested since the last call. */
const loads = () => {
  const urls = jest.mocked(httpRequest).mock.calls.map(([url]) => url)
  jest.mocked(httpRequest).mockClear()
  // Sorting makes the order of requests irrelevant but keeps repeated ones. An unexpected address
  // shows up as `undefined` and fails the comparison.
  return urls.map((url) => LOADS.find(([, path]) => path.test(url))?.[0]).sort()
}

const openTabs = async ({ interval = '', isLive = true }) => {
  const store = createVuzazadStore()
  const bootstrap = { 'player.stats.polling.interval': interval }
  // The interval, week and league are stored before rendering, so the first loads already find
  // them.
  store.dispatch({ type: configActions.GET_BOOTSTRAP_SUCCESS, payload: { bootstrap } })
  store.dispatch(week7(isLive))
  store.dispatch(setLeagueId('5'))
  const { unmount } = render(
    <Provider store={store}>
      <Tabs />
    </Provider>,
  )
  await pass(0)
  return { store, unmount }
}

const EVERYTHING = ['points', 'projections', 'statistics']

test.each([
  ['2.5', 2.5],
  ['', 30],
  ['soon', 30],
  ['-1', 30],
])('with an interval of "%s" live points come every %s seconds', async (interval, seconds) => {
  await openTabs({ interval })
  expect(loads()).toEqual(EVERYTHING)
  // Looks 100 ms before and 100 ms after the due time. With "2.5", nothing may load by 2.4
  // seconds, and points and statistics have to be requested by 2.6.
  await pass(seconds * SECOND - 100)
  expect(loads()).toEqual([])
  await pass(200)
  expect(loads()).toEqual(['points', 'statistics'])
})

test('during games, projections load every five minutes until the tabs are unmounted', async () => {
  // An interval of 1000 seconds keeps the points out of the five minutes checked here.
  const { unmount } = await openTabs({ interval: '1000' })
  loads()
  await pass(5 * MINUTE)
  expect(loads()).toEqual(['projections'])
  unmount()
  await pass(HOUR)
  expect(loads()).toEqual([])
})

test('points load repeatedly during a week’s games, but only once before and after', async () => {
  const { store } = await openTabs({ isLive: false })
  expect(loads()).toEqual(EVERYTHING)
  await pass(10 * MINUTE)
  expect(loads()).toEqual([])
  act(() => {
    store.dispatch(week7(true))
  })
  await pass(31 * SECOND)
  // The start of the games loads everything at once, and points and statistics come again after
  // the default 30 seconds. Sorted, that makes two of each and one of the projections.
  expect(loads()).toEqual(['points', ...EVERYTHING, 'statistics'])
  act(() => {
    store.dispatch(setWeek(3))
  })
  await pass(10 * MINUTE)
  // Week 3 has no running games, so it loads once. Any timer left from week 7 would add further
  // loads here.
  expect(loads()).toEqual(EVERYTHING)
})

test('nothing loads while the feature is off', async () => {
  isPointsFlagOn = false
  await openTabs({})
  await pass(10 * MINUTE)
  expect(loads()).toEqual([])
})
