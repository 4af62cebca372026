import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { VuzazadConfig } from '@/api/vuzazad/VuzazadConfig'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { ENGLISH_CODE } from '@/config/constants/languages'
import { FeatureService } from '@/config/features/FeatureService'
import { currentGameId, sampleLeague, sampleReply } from '@/domain/league/sampleReply'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { NavigationService } from '@/navigation/NavigationService'
import { showDialog } from '@/platform/dialog'
import { httpRequest } from '@/platform/http'
import { userActions } from '@/store/actionTypes/user'
import { createVuzazadStore } from '@/store/getStore'
import { HomeScreen } from './HomeScreen'

jest.mock('@/platform/http')
jest.mock('@/platform/dialog')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

const send = jest.mocked(httpRequest)
const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()

/** What each endpoint answers: a body, or a status and a body; the others don't answer. */
const backend = (answers: Record<string, object | readonly [number, object]>) =>
  send.mockImplementation(async (url) => {
    const answer = answers[new URL(url).pathname.replace(/^\/v\d\//, '')]
    if (!answer) throw new Error('Network request failed')
    const [status, body] = Array.isArray(answer) ? answer : [200, answer]
    const headers = { get: () => null }
    return { status, url, headers, json: async () => body, text: async () => JSON.stringify(body) }
  })

const leagues = (...held: object[]) =>
  sampleReply(
    { [currentGameId]: held.map((more) => sampleLeague('7', { ...more })) },
    { leagueIds: ['7'] },
  )

const signIn = (store: ReturnType<typeof createVuzazadStore>) => {
  const vuzazad = { loginUser: { isUserLoggedIn: true, vuzazadUser: { userId: '1' } } }
  store.dispatch({ type: userActions.LOGIN_SUCCESS, payload: { qor: {}, vuzazad } })
}

const openHome = async ({ isSignedIn = true } = {}) => {
  const store = createVuzazadStore()
  if (isSignedIn) signIn(store)
  render(
    <Provider store={store}>
      <HomeScreen />
    </Provider>,
  )
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen()
  await act(async () => {})
  return store
}

beforeAll(() =>
  i18nService.initI18n({
    lang: ENGLISH_CODE,
    resources: langResources({ configState: undefined }),
  }),
)

beforeEach(() => {
  send.mockReset()
  navigate.mockClear()
  VuzazadConfig.register({ apiPath: 'http://league.test', appKey: 'key' })
  QORAPIConfig.register({ getAuthToken: async () => ({ accessToken: 'token' }) })
})

test.each([
  ['a visitor is asked to sign in', false, 'SIGN IN'],
  ['a user without a league is shown the ways to one', true, 'No league yet'],
])('%s, even when nothing loads', async (_name, isSignedIn, text) => {
  backend({})
  await openHome({ isSignedIn })
  expect(await screen.findByText(text)).toBeOnTheScreen()
  expect(screen.getByText('Join a League')).toBeOnTheScreen()
})

test('signing in brings the leagues; a card’s button opens its league', async () => {
  backend({ 'user/leagues': leagues({}) })
  const store = await openHome({ isSignedIn: false })
  expect(send).toHaveBeenCalledTimes(1)

  await act(async () => signIn(store))
  fireEvent.press(await screen.findByText('Matchup'))
  expect(store.getState().selectedState.leagueId).toBe('7')
  expect(navigate).toHaveBeenCalledWith('app-navigator', {
    screen: 'game-center-navigator',
    params: { screen: 'game-center' },
  })
})
