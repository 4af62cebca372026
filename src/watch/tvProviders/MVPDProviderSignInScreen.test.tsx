/*
 * Runs the connected sign-in screen against a real store, with the service, the browser, the
 * foreground events and the web view mocked. The tests play the provider's part: they call the
 * props last given to the web view, or the registered foreground callback, and settle the sign-in
 * check when they choose. They then look at the provider in the store, the calls to `goBack` and
 * the dialogs.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import type { Mvpd } from '@/auth/userRecords'
import { NavigationService } from '@/navigation/NavigationService'
import { onForegroundChange } from '@/platform/system/appState'
import { openUrl } from '@/platform/system/links'
import { showDialog } from '@/platform/views/dialog'
import { WebView } from '@/platform/views/webView'
import { userActions } from '@/store/actionTypes/user'
import { createVuzazadStore } from '@/store/getStore'
import { MVPDProviderSignInScreen } from './MVPDProviderSignInScreen'
import { checkAdobePassLogin, generateAuthenticateLink } from './services/signIn'

jest.mock('./services/signIn')
jest.mock('@/platform/system/links', () => ({
  ...jest.requireActual('@/platform/system/links'),
  openUrl: jest.fn(),
}))
// Nothing fires by itself: the browser test takes the callback from the last call of this mock and
// runs it.
jest.mock('@/platform/system/appState', () => ({
  ...jest.requireActual('@/platform/system/appState'),
  onForegroundChange: jest.fn(() => () => undefined),
}))
jest.mock('@/auth/identityToken', () => ({
  getQORAuthTokenConfig: () => async () => ({ accessToken: 'new' }),
  removeQORAuthToken: async () => undefined,
}))
// Renders nothing, but records its props, which `pages` reads.
jest.mock('@/platform/views/webView', () => ({ WebView: jest.fn(() => null) }))

const signedInWith = (name: string): Mvpd => ({
  authentication: { expires: Date.now() + 60000, name },
})

/** Holds the next sign-in check. The returned function ends it. */
const holdCheck = () => {
  // The promise runs its callback at once, so `settle` is the real function before `holdCheck`
  // returns. The empty one only gives the variable a first value.
  let settle: (outcome: Error | Mvpd) => void = () => undefined
  const check = new Promise<Mvpd>((resolve, reject) => {
    settle = (outcome) => (outcome instanceof Error ? reject(outcome) : resolve(outcome))
  })
  // Serves a single check, so `holdCheck` has to come before the step that starts the check.
  jest.mocked(checkAdobePassLogin).mockReturnValueOnce(check)
  return (outcome: Error | Mvpd) => act(async () => settle(outcome))
}

/**
 * Reads the latest render, so after a retry it gives the new page's props.
 */
const pages = () => jest.mocked(WebView).mock.lastCall?.[0]
const end = () => act(async () => pages()?.onLoad?.('about:blank'))

const openScreen = async (shouldOpenInBrowser = false) => {
  const store = createVuzazadStore()
  // A known provider to start from lets a test tell three results apart: "Before" was kept,
  // undefined was cleared, and "Ostrel" was saved.
  store.dispatch({ type: userActions.UPDATE_MVPD_STATE, payload: { mvpd: signedInWith('Before') } })
  const choice = { providerData: { adobeMsoId: 'ostrel' }, shouldOpenInBrowser }
  render(
    <Provider store={store}>
      <MVPDProviderSignInScreen {...choice} />
    </Provider>,
  )
  // Lets the promised link arrive, so that the page or the browser is open when a test goes on.
  await act(async () => undefined)
  return () => store.getState().userState.mvpd?.authentication?.name
}

const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()

beforeEach(() => {
  // Clears the recorded calls but keeps implementations, so `goBack` stays replaced.
  jest.clearAllMocks()
  // The first link differs from all later ones, which shows whether a retry really asked for a new
  // address.
  jest.mocked(generateAuthenticateLink).mockResolvedValueOnce('https://tv.test/1')
  jest.mocked(generateAuthenticateLink).mockResolvedValue('https://tv.test/2')
  jest.mocked(openUrl).mockResolvedValue()
})

test('a sign-in closes the flow only once, even if its last page loads twice', async () => {
  const providerName = await openScreen()
  const endCheck = holdCheck()
  // Taken before the end, so that the second load comes from the same rendered page as the first.
  const { onLoad } = pages() ?? {}
  await end()
  await act(async () => onLoad?.('about:blank'))
  await endCheck(signedInWith('Ostrel'))
  expect(checkAdobePassLogin).toHaveBeenCalledTimes(1)
  expect(goBack).toHaveBeenCalledTimes(1)
  expect(providerName()).toBe('Ostrel')
})

test('an error is shown, and the user can try again on a new page', async () => {
  const providerName = await openScreen()
  const endCheck = holdCheck()
  await end()
  await endCheck(new Error('No football.'))
  expect(showDialog).toHaveBeenCalledWith({ message: 'No football.', title: 'Sign In Failed' })
  // A failure on the open screen also clears the provider that was stored before.
  expect(providerName()).toBeUndefined()
  expect(pages()?.source.uri).toBe('https://tv.test/2')
  expect(goBack).not.toHaveBeenCalled()
})

// Unlike a failure on the open screen, a late one leaves "Before" in place, while a late success
// is still saved.
test.each([
  ['sign-in is saved', signedInWith('Ostrel'), 'Ostrel'],
  ['failure is ignored', new Error('late'), 'Before'],
])('after the screen has closed, a late %s without a message', async (_name, outcome, expected) => {
  const providerName = await openScreen()
  const endCheck = holdCheck()
  await end()
  screen.unmount()
  await endCheck(outcome)
  expect(providerName()).toBe(expected)
  expect(goBack).not.toHaveBeenCalled()
  expect(showDialog).not.toHaveBeenCalled()
})

test('a user who returns from the browser too early can go back there', async () => {
  const providerName = await openScreen(true)
  expect(jest.mocked(openUrl).mock.calls).toEqual([['https://tv.test/1']])
  const comeBack = () => act(async () => jest.mocked(onForegroundChange).mock.lastCall?.[0](true))
  // Null means that nobody has signed in yet: the screen stays open and the stored provider is
  // untouched.
  jest.mocked(checkAdobePassLogin).mockResolvedValueOnce(null)
  await comeBack()
  expect([goBack.mock.calls.length, providerName()]).toEqual([0, 'Before'])
  jest.mocked(checkAdobePassLogin).mockResolvedValueOnce(signedInWith('Ostrel'))
  await comeBack()
  expect([goBack.mock.calls.length, providerName()]).toEqual([1, 'Ostrel'])
  expect(showDialog).not.toHaveBeenCalled()
})
