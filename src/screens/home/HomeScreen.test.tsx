import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { VuzazadConfig } from '@/api/vuzazad/VuzazadConfig'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { ENGLISH_CODE } from '@/config/constants/languages'
import { currentGameId, sampleLeague, sampleReply } from '@/domain/league/sampleReply'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { httpRequest } from '@/platform/network/http'
import { userActions } from '@/store/actionTypes/user'
import { createVuzazadStore } from '@/store/getStore'
import { HomeScreen } from './HomeScreen'

jest.mock('@/navigation/navigationFunctions')
jest.mock('@/platform/network/http')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))
// What lies below the first view is looked at in a browser.
jest.mock('@/components/onDemand/onDemand', () => ({ onDemand: () => () => null }))

const send = jest.mocked(httpRequest)

const noReply = () => send.mockRejectedValue(new Error('Network request failed'))

/** Tells the user's leagues and nothing else. */
const backend = (...leagueIds: string[]) =>
  send.mockImplementation(async (url) => {
    if (!url.includes('user/leagues')) throw new Error('Network request failed')
    const leagues = { [currentGameId]: leagueIds.map((leagueId) => sampleLeague(leagueId)) }
    const body = sampleReply(leagues, { leagueIds })
    const headers = { get: () => null }
    return { status: 200, url, headers, json: async () => body, text: async () => '' }
  })

const leagueLoads = () => send.mock.calls.filter(([url]) => url.includes('user/leagues')).length

const signIn = (store: ReturnType<typeof createVuzazadStore>) => {
  const vuzazad = { loginUser: { isUserLoggedIn: true, vuzazadUser: { userId: '1' } } }
  store.dispatch({ type: userActions.LOGIN_SUCCESS, payload: { qor: {}, vuzazad } })
}

const openHome = async ({ isSignedIn = true } = {}) => {
  const store = createVuzazadStore()
  if (isSignedIn) signIn(store)
  const home = (isFocused: boolean) => (
    <Provider store={store}>
      <HomeScreen isFocused={isFocused} />
    </Provider>
  )
  const { rerender } = render(home(true))
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen()
  await act(async () => undefined)
  return { show: (isFocused: boolean) => act(async () => rerender(home(isFocused))), store }
}

beforeAll(() =>
  i18nService.initI18n({
    lang: ENGLISH_CODE,
    resources: langResources({ configState: undefined }),
  }),
)

beforeEach(() => {
  send.mockReset()
  VuzazadConfig.register({ apiPath: 'http://league.test', appKey: 'key' })
  QORAPIConfig.register({ getAuthToken: async () => ({ accessToken: 'token' }) })
})

test('whoever has no league is shown the ways to one, even when nothing loads', async () => {
  noReply()
  await openHome({ isSignedIn: false })
  expect(screen.getByLabelText('Join a free league')).toBeOnTheScreen()
  expect(screen.getByLabelText('Create a league')).toBeOnTheScreen()
})

test('a user whose leagues could not be read is told so, and can ask again', async () => {
  noReply()
  await openHome()
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen()
  backend('7')
  fireEvent.press(screen.getByLabelText('Try again'))
  expect(await screen.findByText('Matchup')).toBeOnTheScreen()
})

test('signing in brings the leagues; a card’s button opens its league', async () => {
  backend('7')
  const { store } = await openHome({ isSignedIn: false })
  expect(leagueLoads()).toBe(0)

  await act(async () => signIn(store))
  fireEvent.press(await screen.findByText('Matchup'))
  expect(store.getState().selectedState.leagueId).toBe('7')
  expect(debouncedNavigate).toHaveBeenCalledWith('app-navigator', {
    screen: 'game-center-navigator',
    params: { screen: 'game-center' },
  })
})

test('whoever signs in on another screen comes back to leagues that load, not to a failure', async () => {
  noReply()
  const { show, store } = await openHome({ isSignedIn: false })
  await show(false)
  await act(async () => signIn(store))
  send.mockReturnValue(new Promise(() => undefined))
  await show(true)
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen()
})

test('home loads anew when the user comes back to it', async () => {
  backend('7')
  const { show } = await openHome()
  await show(false)
  const before = send.mock.calls.length
  expect(send).toHaveBeenCalledTimes(before)
  await show(true)
  expect(send.mock.calls.length).toBeGreaterThan(before)
})
