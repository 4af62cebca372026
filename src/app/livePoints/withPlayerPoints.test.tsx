import { act, render } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_POINTS } from '@/config/features/features'
import { httpRequest } from '@/platform/network/http'
import { configActions } from '@/store/actionTypes/config'
import { gameActions } from '@/store/actionTypes/game'
import { createVuzazadStore } from '@/store/getStore'
import { setLeagueId, setWeek } from '@/store/selectedSlice'
import { withPlayerPoints } from './withPlayerPoints'

jest.mock('@/platform/network/http')

const Tabs = withPlayerPoints(() => <Text>Tabs</Text>)

let isPointsFlagOn: boolean

beforeEach(() => {
  jest.useFakeTimers()
  isPointsFlagOn = true
  QORAPIConfig.register({ getAuthToken: async () => ({ accessToken: 'token' }) })
  jest
    .spyOn(FeatureService.shared, 'isKeyEnabled')
    .mockImplementation((key) => key === FEATURE_PLAYER_POINTS && isPointsFlagOn)
  // Polling goes on whatever becomes of its requests.
  jest.mocked(httpRequest).mockRejectedValue(new Error('Network request failed'))
})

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

/** What was asked for since the last look. */
const loads = () => {
  const urls = jest.mocked(httpRequest).mock.calls.map(([url]) => url)
  jest.mocked(httpRequest).mockClear()
  return urls.map((url) => LOADS.find(([, path]) => path.test(url))?.[0]).sort()
}

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

const openTabs = async ({ interval = '', isLive = true }) => {
  const store = createVuzazadStore()
  const bootstrap = { 'player.stats.polling.interval': interval }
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
  await pass(seconds - 0.1)
  expect(loads()).toEqual([])
  await pass(0.2)
  expect(loads()).toEqual(['points', 'statistics'])
})

test('projections come every five minutes, and nothing once the tabs are gone', async () => {
  const { unmount } = await openTabs({ interval: '1000' })
  loads()
  await pass(300)
  expect(loads()).toEqual(['projections'])
  unmount()
  await pass(5000)
  expect(loads()).toEqual([])
})

test('one load is enough until the games begin, and for a week that is over', async () => {
  const { store } = await openTabs({ isLive: false })
  expect(loads()).toEqual(EVERYTHING)
  await pass(600)
  expect(loads()).toEqual([])
  act(() => {
    store.dispatch(week7(true))
  })
  await pass(31)
  expect(loads()).toEqual(['points', ...EVERYTHING, 'statistics'])
  act(() => {
    store.dispatch(setWeek(3))
  })
  await pass(600)
  expect(loads()).toEqual(EVERYTHING)
})

test('without its flag nothing is asked for', async () => {
  isPointsFlagOn = false
  await openTabs({})
  await pass(600)
  expect(loads()).toEqual([])
})
