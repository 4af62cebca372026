/*
 * Tests the splash screen from its first drawing to the app, or to the message that replaces it.
 * The unconnected component is rendered with hand-made properties, so that each test controls the
 * outcome of the start, the fonts, the restart and the connection. The child `Home` shows by its
 * text whether the app counts as started.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { useHasStarted } from '@/loading/useHasStarted'
import { currentConnection } from '@/platform/network/connectivity'
import { loadFonts } from '@/platform/system/fonts'
import { restartApp } from '@/platform/system/restart'
import { pass } from '@/testing/steps'
import { BaseSplashScreen } from './SplashScreen'
import type { StartUpOutcome } from './startUp'

jest.mock('@/platform/network/connectivity')
// `loadFonts` has no answer of its own, so each test sets one before it renders.
jest.mock('@/platform/system/fonts', () => ({
  loadFonts: jest.fn(),
  loadFontsLater: async () => undefined,
}))
jest.mock('@/platform/system/restart')
jest.mock('@/platform/views/webView', () => ({ WebView: () => null }))

/**
 * The two texts tell home drawn ahead of the start from home after it.
 */
const Home = () => <Text>{useHasStarted() ? 'Home' : 'Last known home'}</Text>

const forgetLeagues = jest.fn()

const reloadScreens = jest.fn()

/**
 * Only the start, the known home and the language vary. By default no home is known, so the
 * loading view comes first.
 */
const splash = (startUp: () => Promise<StartUpOutcome>, isHomeKnown = false, language = 'en') => (
  <BaseSplashScreen
    connectionType="wifi"
    environment="production"
    forgetLeagues={forgetLeagues}
    isHomeKnown={isHomeKnown}
    language={language}
    loadForNextUser={jest.fn()}
    reloadScreens={reloadScreens}
    promptSetPassword={jest.fn()}
    registerEnvironment={jest.fn()}
    sponsorImage={undefined}
    startFirstTexts={jest.fn()}
    startSdks={jest.fn()}
    startTexts={jest.fn()}
    startUp={startUp}
    updateAdobeTrackingValues={jest.fn()}
    upgradeMessage=""
    userStatus=""
    versionMin=""
  >
    <Home />
  </BaseSplashScreen>
)

const open = (...start: Parameters<typeof splash>) => render(splash(...start))

/**
 * Expects the loading view before any promise has settled, then lets the pending ones finish. With
 * fonts that load, the outcome is on the screen when this returns.
 */
const start = async (outcome: StartUpOutcome) => {
  open(async () => outcome)
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen()
  await act(async () => undefined)
}

// Both cases begin with the known home and differ in how the start ends. The first goes on to the
// current home, the second replaces home with the offline message.
test.each<[string, StartUpOutcome, string]>([
  ['is replaced by the current one', { kind: 'ready', opensTeam: false }, 'Home'],
  [
    'doesn’t hide that the app can’t start',
    { kind: 'failed', isOffline: true, reason: '' },
    "You're offline",
  ],
])('the last known home shows before the app has started, and %s', async (_name, ...end) => {
  const [outcome, text] = end
  jest.mocked(loadFonts).mockResolvedValue()
  // Gets the promise's `resolve` once `startUp` is called, so that the test can look at the screen
  // while the start is still going on.
  let finish = (_outcome: StartUpOutcome): void => undefined
  const startUp = jest.fn(() => new Promise<StartUpOutcome>((resolve) => (finish = resolve)))
  open(startUp, true)
  // With a known home, the fonts are awaited and home is drawn before the start begins.
  expect(startUp).not.toHaveBeenCalled()
  await act(async () => undefined)
  expect(screen.getByText('Last known home')).toBeOnTheScreen()
  await act(async () => finish(outcome))
  expect(screen.getByText(text)).toBeOnTheScreen()
  expect(screen.queryByText('Last known home')).toBeNull()
})

test('after a failed start, "Try Again" doesn’t show the last known home', async () => {
  jest.mocked(loadFonts).mockResolvedValue()
  // The restart never settles, which keeps the screen in the state right after the press.
  jest.mocked(restartApp).mockReturnValue(new Promise(() => undefined))
  open(async () => ({ kind: 'failed', isOffline: false, reason: '' }), true)
  await act(async () => undefined)
  // The message makes the app forget the leagues, so that the next start waits for the servers.
  expect(forgetLeagues).toHaveBeenCalled()
  fireEvent.press(screen.getByLabelText('Try again'))
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen()
  // `isHomeKnown` is still true here. The loading view shows because "Try Again" switches off the
  // beginning at home.
  expect(screen.queryByText('Last known home')).toBeNull()
})

test('a change of language loads the screens’ data again', async () => {
  jest.mocked(loadFonts).mockResolvedValue()
  const startUp = async () => ({ kind: 'ready', opensTeam: false }) as const
  const { rerender } = open(startUp)
  await act(async () => undefined)
  expect(reloadScreens).not.toHaveBeenCalled()
  // Renders the same tree with only the language changed, so the component stays mounted and sees
  // a change instead of a first value.
  rerender(splash(startUp, false, 'es'))
  expect(reloadScreens).toHaveBeenCalledTimes(1)
})

test('fonts that don’t load delay the app by three seconds at most', async () => {
  // These fonts never load, so the app can only appear by the time limit.
  jest.mocked(loadFonts).mockReturnValue(new Promise(() => undefined))
  await start({ kind: 'ready', opensTeam: false })
  // The start itself is already done, and only the fonts hold the app back.
  expect(screen.queryByText('Home')).toBeNull()
  await pass(3000)
  expect(screen.getByText('Home')).toBeOnTheScreen()
})

test('after "Try Again" the message shows the new reason', async () => {
  jest.mocked(loadFonts).mockResolvedValue()
  // A restart that resolves with false leaves this screen in place, which then has to work out a
  // new reason.
  jest.mocked(restartApp).mockResolvedValue(false)
  // Meant for the first "Try Again". The message before it comes from the outcome of the start,
  // not from the connection.
  jest.mocked(currentConnection).mockResolvedValueOnce({ isConnected: true, type: 'wifi' })
  await start({ kind: 'failed', isOffline: false, reason: 'Error: gameState: broken' })
  expect(screen.getByText('Error: gameState: broken')).toBeOnTheScreen()

  const tryAgain = () => act(async () => fireEvent.press(screen.getByLabelText('Try again')))
  await tryAgain()
  // The device is online, so the general message takes the place of the first error.
  expect(screen.getByText(/isn’t responding/)).toBeOnTheScreen()

  // The second try finds the device offline, and the message changes again without a new render
  // from outside.
  jest.mocked(currentConnection).mockResolvedValueOnce({ isConnected: false, type: 'none' })
  await tryAgain()
  expect(screen.getByText("You're offline")).toBeOnTheScreen()
})
