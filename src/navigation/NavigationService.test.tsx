/*
 * Runs `NavigationService` and the debounced functions against a real React Navigation container:
 * a root stack with two plain screens and a flow, which is a stack of its own. Steps go through
 * these functions, and the results are read back as the root routes and the route in view. The
 * service holds its container in module state that all tests here share, so it is cleared before
 * each test, and each test then opens the app anew.
 */
import {
  NavigationContainer,
  type ParamListBase,
  useNavigationContainerRef,
} from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { createVuzazadStore } from '@/store/getStore'
import { NavigationService } from './NavigationService'
import { debouncedNavigate, debouncedPush, setIsNavigating } from './navigationFunctions'

// Jest lifts this call above the imports, so the factory has to fetch `View` itself.
jest.mock('react-native-gesture-handler', () => ({
  GestureHandlerRootView: jest.requireActual('react-native').View,
  PanGestureHandler: jest.requireActual('react-native').View,
  State: {},
}))

const FLOW = 'join-league-navigator'

const Root = createStackNavigatorWithErrorBoundary()
const Flow = createStackNavigatorWithErrorBoundary()
const Screen = () => null

const JoinFlow = () => (
  <Flow.Navigator>
    <Flow.Screen component={Screen} name="join-league" />
    <Flow.Screen component={Screen} name="received-invite" />
  </Flow.Navigator>
)

/**
 * `navigationInChildEnabled` lets `navigate` find a screen in a flow that is already open below
 * another route. `onStateChange` runs after a jump that changed the state; one that opens nothing
 * doesn't reset the flag here.
 */
const App = () => {
  const reference = useNavigationContainerRef<ParamListBase>()
  return (
    <NavigationContainer
      navigationInChildEnabled
      onReady={() => NavigationService.setTopLevelNavigator(reference)}
      onStateChange={() => setIsNavigating(false)}
      ref={reference}
    >
      <Root.Navigator>
        <Root.Screen component={Screen} name="home" />
        <Root.Screen component={Screen} name="claimix" />
        <Root.Screen component={JoinFlow} name={FLOW} />
      </Root.Navigator>
    </NavigationContainer>
  )
}

/**
 * By the time this returns, `onReady` has handed the container to the service, and a kept
 * `navigate` has run.
 */
const open = () =>
  render(
    <Provider store={createVuzazadStore()}>
      <App />
    </Provider>,
  )

/**
 * Lists the root stack only: a flow counts as one route, whatever is open in it. `inView` gives
 * the innermost route instead.
 */
const routes = () => NavigationService.getRootState().routes?.map(({ name }) => name)
const inView = () => NavigationService.getCurrentRoute()
const { goBack, navigate, popToTop, push, replace, reset } = NavigationService

// `setTopLevelNavigator(null)` doesn't clear a kept `navigate`, so a test that navigates before
// `open` must use it up by opening the app.
beforeEach(() => {
  jest.useFakeTimers({ now: 0 })
  NavigationService.setTopLevelNavigator(null)
  setIsNavigating(false)
})

test('before the container is ready, only the last `navigate` is kept', () => {
  expect(inView()).toEqual({})
  navigate('claimix', { initialSort: '1' })
  navigate(FLOW, { screen: 'received-invite' })
  // Without a container, `push` and `goBack` do nothing and leave the kept `navigate` alone.
  push('claimix')
  goBack()
  open()
  expect(routes()).toEqual(['home', FLOW])
  expect(inView()).toMatchObject({ name: 'received-invite' })
})

// Each row has the steps from `home`, the root routes after them, and the part of the route in
// view that matters.
test.each([
  [
    'navigating to an open route returns to it, with new parameters',
    [
      () => navigate('claimix', { initialSort: '1' }),
      () => navigate(FLOW),
      () => navigate('claimix', { initialSort: '2' }),
    ],
    ['home', 'claimix'],
    { name: 'claimix', params: { initialSort: '2' } },
  ],
  [
    'a screen of a flow opens with the flow',
    [() => navigate(FLOW, { screen: 'received-invite', params: { leagueId: '3' } })],
    ['home', FLOW],
    { name: 'received-invite', params: { leagueId: '3' } },
  ],
  [
    'a flow can open a route outside of it',
    [
      () => navigate(FLOW, { screen: 'received-invite' }),
      () => navigate('claimix', { initialSort: '4' }),
    ],
    ['home', FLOW, 'claimix'],
    { name: 'claimix', params: { initialSort: '4' } },
  ],
  [
    'navigating to a screen of a flow below returns to that flow',
    [() => navigate(FLOW), () => navigate('claimix'), () => navigate('received-invite')],
    ['home', FLOW],
    { name: 'received-invite' },
  ],
  [
    'pushing opens a route a second time',
    [() => push('claimix', { initialSort: '1' }), () => push('claimix', { initialSort: '2' })],
    ['home', 'claimix', 'claimix'],
    { params: { initialSort: '2' } },
  ],
  [
    'popping to the top leads to the first screen of the flow in view',
    [() => navigate(FLOW), () => navigate('received-invite'), () => popToTop()],
    ['home', FLOW],
    { name: 'join-league' },
  ],
  [
    'from the first screen of a flow, popping to the top leads to home',
    [() => navigate('claimix'), () => navigate(FLOW), () => popToTop()],
    ['home'],
    { name: 'home' },
  ],
  [
    'a flow can close itself by its name',
    [() => navigate('claimix'), () => navigate(FLOW), () => goBack(FLOW)],
    ['home', 'claimix'],
    { name: 'claimix' },
  ],
  [
    'a flow can close itself below a screen that opened later',
    [() => navigate(FLOW), () => push('claimix', { initialSort: '5' }), () => goBack(FLOW)],
    ['home', 'claimix'],
    { name: 'claimix', params: { initialSort: '5' } },
  ],
  [
    'closing the first screen of a flow by its name closes the flow',
    [() => navigate(FLOW), () => navigate('claimix'), () => goBack('join-league')],
    ['home', 'claimix'],
    { name: 'claimix' },
  ],
  [
    'closing a flow that isn’t open closes nothing else',
    [() => navigate('claimix'), () => goBack(FLOW)],
    ['home', 'claimix'],
    { name: 'claimix' },
  ],
  [
    'replacing puts a route in place of the current one',
    [() => navigate('claimix'), () => replace(FLOW)],
    ['home', FLOW],
    { name: 'join-league' },
  ],
  [
    'a reset replaces all routes',
    [
      () => navigate('claimix'),
      () => reset({ index: 0, routes: [{ key: 'new', name: 'claimix' }] }),
    ],
    ['claimix'],
    { key: 'new' },
  ],
  ['going back from the first screen does nothing', [() => goBack()], ['home'], { name: 'home' }],
])('%s', (_name, steps, expected, route) => {
  open()
  // A separate `act` for each step lets the state settle first: `goBack` with a name looks that
  // route up in the current state.
  for (const step of steps) act(step)
  expect(routes()).toEqual(expected)
  expect(inView()).toMatchObject(route)
})

const tapAt = (ms: number, tap: () => void) => {
  jest.setSystemTime(ms)
  act(tap)
}

test('a double tap opens one screen', () => {
  open()
  // The tap 100 ms after the first is dropped. The one at 10_700 comes 700 ms after the last jump
  // and opens a second `claimix`.
  tapAt(10_000, () => debouncedPush('claimix'))
  tapAt(10_100, () => debouncedPush('claimix'))
  expect(routes()).toEqual(['home', 'claimix'])
  tapAt(10_700, () => debouncedPush('claimix'))
  expect(routes()).toEqual(['home', 'claimix', 'claimix'])

  // The user sets the device's clock back.
  jest.setSystemTime(0)
  // The clock now reads 600, long before the last jump at 10_700. The time since then would be
  // negative, yet the tap has to work.
  act(() => jest.advanceTimersByTime(600))
  act(() => debouncedPush('claimix'))
  expect(routes()).toHaveLength(4)
})

test('a tap that opens nothing blocks further taps only for a moment', () => {
  jest.spyOn(console, 'error').mockImplementation()
  open()
  // No navigator here has a `scoreboard`, so the state stays as it is and `onStateChange` doesn't
  // run. The tap 600 ms later is still dropped; the one after 1200 ms gets through.
  tapAt(20_000, () => debouncedNavigate('scoreboard'))
  tapAt(20_600, () => debouncedPush('claimix'))
  expect(routes()).toEqual(['home'])
  tapAt(21_200, () => debouncedPush('claimix'))
  expect(routes()).toEqual(['home', 'claimix'])
})
