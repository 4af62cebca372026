/*
 * Tests celebrations from the service's answer to the closed screen, with only the network, the
 * navigation and the platform replaced. The helpers set the service's answer and list the requests
 * that were sent, so the tests can compare exact methods and addresses. Each test starts with a
 * signed-in user and a won week, and changes just what it is about.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { PavixConfig } from '@/config/pavixConfig'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { NavigationService } from '@/navigation/NavigationService'
import { httpRequest } from '@/platform/network/http'
import { isAppInFront, onForegroundChange } from '@/platform/system/appState'
import { canOpenUrl, openUrl } from '@/platform/system/links'
import { createVuzazadStore } from '@/store/getStore'
import { setLeagueId } from '@/store/selectedSlice'
import { BaseCelebrationScreen } from './CelebrationScreen'
import { getAnimation } from './celebration'
import { celebrationEvents, getGroupedCelebrationType } from './celebrationEvents'
import { withCelebrations } from './withCelebrations'

jest.mock('@/platform/system/appState')
jest.mock('@/platform/system/links')

const send = jest.mocked(httpRequest)

/**
 * The id is a number here, as opposed to the text that the app works with, so the tests also cover
 * the conversion.
 */
const WON = {
  status: 'success',
  celebrationId: 7,
  celebrationEventType: 'WIN_WEEK_3',
  animation: { title: 'You won', buttons: [{ text: 'RECAP', clickUrl: 'https://qor.example' }] },
}

/**
 * Offers the body both as JSON and as text, so it doesn't matter which of them the code under test
 * reads.
 */
const answer = (body: unknown) =>
  send.mockImplementation(async (url) => {
    const text = async () => JSON.stringify(body)
    return { status: 200, url, headers: { get: () => null }, json: async () => body, text }
  })

/**
 * Gives one line for each request, such as "GET" and the address, in the order of sending.
 */
const asked = () => send.mock.calls.map(([url, { method } = {}]) => `${method} ${url}`)

// Clearing the mocks drops their recorded calls but keeps their implementations, so answer(WON)
// has to undo what an earlier test set.
beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(NavigationService, 'navigate').mockReturnValue()
  jest.spyOn(NavigationService, 'goBack').mockReturnValue()
  PavixConfig.register('https://pavix.example')
  QORAPIConfig.register({ getAuthToken: async () => ({ accessToken: 'token' }) })
  answer(WON)
})

// The 56 events are 5 single ones and 3 kinds for each of 17 weeks: 5 + 3 * 17. The name
// "constructor" would find an inherited member in a plain object, but finds nothing in a Map.
test.each([
  ['WIN_WEEK_17', 'WEEK_WIN'],
  ['LOSS_WEEK_1', 'WEEK_LOSS'],
  ['LOSS_INACTIVE_WEEK_9', 'WEEK_INACTIVE_LOSS'],
  ['MADE_PLAYOFFS', 'MADE_PLAYOFFS'],
  ['WIN_WEEK_18', 'ALL'],
  ['constructor', 'ALL'],
])('%s is celebrated as %s; the service has 56 events', (celebrationEventType, group) => {
  expect(getGroupedCelebrationType({ celebrationEventType })).toBe(group)
  expect(Object.keys(celebrationEvents)).toHaveLength(56)
})

test.each([
  ['no content', undefined],
  ['another status', { ...WON, status: 'none' }],
  ['no event', { ...WON, celebrationEventType: undefined }],
  ['no id', { ...WON, celebrationId: null }],
])('an answer with %s celebrates nothing', (_name, reply) => {
  expect(getAnimation(reply)).toBeNull()
})

test('selecting a league opens its celebration; the app asks again when it returns', async () => {
  const Tabs = withCelebrations(() => <Text>Tabs</Text>)
  const store = createVuzazadStore()
  jest.mocked(isAppInFront).mockReturnValue(true)
  render(
    <Provider store={store}>
      <Tabs />
    </Provider>,
  )
  // The empty act lets effects and resolved promises finish. No league is selected yet, so nothing
  // may have been asked.
  await act(async () => undefined)
  expect(asked()).toEqual([])

  await act(async () => store.dispatch(setLeagueId('5')))
  const request = 'GET https://pavix.example/v1/animation?forceAnimation=false&leagueId=5'
  expect(asked()).toEqual([request])
  // The service's 7 has become "7" by the time it reaches the navigation.
  const animation = expect.objectContaining({ celebrationId: '7' })
  expect(NavigationService.navigate).toHaveBeenCalledWith('celebration', {
    animation,
    avatarUrl: '',
    leagueId: '5',
  })

  // Takes the listener registered last, since an earlier one may belong to a previous render.
  const tell = jest.mocked(onForegroundChange).mock.lastCall?.[0]
  // Leaving the app must not ask; returning must. That makes one more request, equal to the first.
  for (const isInFront of [false, true]) {
    jest.mocked(isAppInFront).mockReturnValue(isInFront)
    await act(async () => tell?.(isInFront))
  }
  expect(asked()).toEqual([request, request])
})

/**
 * The reply replaces whole fields of WON: with "animation: {}", the title and the buttons are gone
 * too.
 */
const celebrate = async (reply: object, isFocused = true) => {
  const animation = getAnimation({ ...WON, ...reply })
  if (!animation) throw new Error('There is nothing to celebrate')
  render(
    <BaseCelebrationScreen animation={animation} avatarUrl="" isFocused={isFocused} leagueId="5" />,
  )
  await act(async () => undefined)
}

test('the app confirms a shown celebration; its button closes the screen, then opens the link', async () => {
  jest.mocked(canOpenUrl).mockResolvedValue(true)
  await celebrate({})
  expect(asked()).toEqual([
    'POST https://pavix.example/v1/animationConfirm?celebration=7&leagueId=5',
  ])
  expect(screen.getByText('You won')).toBeOnTheScreen()
  expect(screen.getByTestId('celebration-win')).toBeOnTheScreen()
  // The press runs inside an async act because the link opens only after canOpenUrl has resolved.
  await act(async () => fireEvent.press(screen.getByLabelText('RECAP')))
  expect(NavigationService.goBack).toHaveBeenCalledTimes(1)
  expect(openUrl).toHaveBeenCalledWith('https://qor.example')
})

test('an inactive lineup is marked, and a celebration without buttons can be dismissed', async () => {
  // Without buttons in the reply, the screen supplies its own, whose empty link must not reach
  // openUrl.
  await celebrate({ celebrationEventType: 'LOSS_INACTIVE_WEEK_9', animation: {} })
  expect(screen.getByLabelText('Inactive')).toBeOnTheScreen()
  await act(async () => fireEvent.press(screen.getByLabelText('DISMISS')))
  expect(NavigationService.goBack).toHaveBeenCalledTimes(1)
  expect(openUrl).not.toHaveBeenCalled()
})

// The token's rejection marks the celebration as unconfirmed in both cases. Only the focused
// screen may go back, hence 1 and 0 calls.
test.each([
  ['closes', true, 1],
  ['doesn’t close a screen that opened above it', false, 0],
])('without a token to confirm it, a celebration %s', async (_name, isFocused, times) => {
  QORAPIConfig.register({ getAuthToken: () => Promise.reject(new Error('offline')) })
  await celebrate({}, isFocused)
  expect(NavigationService.goBack).toHaveBeenCalledTimes(times)
})
