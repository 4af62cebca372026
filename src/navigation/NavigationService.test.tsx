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

jest.mock('react-native-gesture-handler', () => ({
  GestureHandlerRootView: jest.requireActual('react-native').View,
  PanGestureHandler: jest.requireActual('react-native').View,
  State: {},
}))

const Root = createStackNavigatorWithErrorBoundary()
const Flow = createStackNavigatorWithErrorBoundary()
const Screen = () => null

const TradeFlow = () => (
  <Flow.Navigator>
    <Flow.Screen component={Screen} name="propose" />
    <Flow.Screen component={Screen} name="confirm" />
  </Flow.Navigator>
)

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
        <Root.Screen component={Screen} name="player" />
        <Root.Screen component={TradeFlow} name="trade" />
      </Root.Navigator>
    </NavigationContainer>
  )
}

const open = () =>
  render(
    <Provider store={createVuzazadStore()}>
      <App />
    </Provider>,
  )

const routes = () => NavigationService.getRootState().routes?.map(({ name }) => name)
const inView = () => NavigationService.getCurrentRoute()
const { goBack, navigate, popToTop, push, replace, reset } = NavigationService

beforeEach(() => {
  jest.useFakeTimers({ now: 0 })
  NavigationService.setTopLevelNavigator(null)
  setIsNavigating(false)
})

test('before there is a container, only the last navigation waits for it', () => {
  expect(inView()).toEqual({})
  navigate('player', { id: 1 })
  navigate('trade', { screen: 'confirm' })
  push('player')
  goBack()
  open()
  expect(routes()).toEqual(['home', 'trade'])
  expect(inView()).toMatchObject({ name: 'confirm' })
})

test.each([
  [
    'an open route is returned to, with what is new for it',
    [
      () => navigate('player', { id: 1 }),
      () => navigate('trade'),
      () => navigate('player', { id: 2 }),
    ],
    ['home', 'player'],
    { name: 'player', params: { id: 2 } },
  ],
  [
    'a screen of a flow opens with the flow',
    [() => navigate('trade', { screen: 'confirm', params: { id: 3 } })],
    ['home', 'trade'],
    { name: 'confirm', params: { id: 3 } },
  ],
  [
    'from within a flow, a route outside of it is found',
    [() => navigate('trade', { screen: 'confirm' }), () => navigate('player', { id: 4 })],
    ['home', 'trade', 'player'],
    { name: 'player', params: { id: 4 } },
  ],
  [
    'a screen inside a flow that lies below is found',
    [() => navigate('trade'), () => navigate('player'), () => navigate('confirm')],
    ['home', 'trade'],
    { name: 'confirm' },
  ],
  [
    'pushing opens a route once more',
    [() => push('player', { id: 1 }), () => push('player', { id: 2 })],
    ['home', 'player', 'player'],
    { params: { id: 2 } },
  ],
  [
    'popping to the top leads to the first screen of the flow in view',
    [() => navigate('trade'), () => navigate('confirm'), () => popToTop()],
    ['home', 'trade'],
    { name: 'propose' },
  ],
  [
    'from the first screen of a flow, popping to the top closes it',
    [() => navigate('player'), () => navigate('trade'), () => popToTop()],
    ['home'],
    { name: 'home' },
  ],
  [
    'a flow closes itself by its name',
    [() => navigate('player'), () => navigate('trade'), () => goBack('trade')],
    ['home', 'player'],
    { name: 'player' },
  ],
  [
    'a flow closes itself below what has opened since',
    [() => navigate('trade'), () => push('player', { id: 5 }), () => goBack('trade')],
    ['home', 'player'],
    { name: 'player', params: { id: 5 } },
  ],
  [
    'the first screen of a flow closes the flow',
    [() => navigate('trade'), () => navigate('player'), () => goBack('propose')],
    ['home', 'player'],
    { name: 'player' },
  ],
  [
    'a flow that has closed already closes nothing else',
    [() => navigate('player'), () => goBack('trade')],
    ['home', 'player'],
    { name: 'player' },
  ],
  [
    'a route takes the place of another',
    [() => navigate('player'), () => replace('trade')],
    ['home', 'trade'],
    { name: 'propose' },
  ],
  [
    'a reset replaces all routes',
    [() => navigate('player'), () => reset({ index: 0, routes: [{ key: 'new', name: 'player' }] })],
    ['player'],
    { key: 'new' },
  ],
  ['there is nothing to go back to', [() => goBack()], ['home'], { name: 'home' }],
])('%s', (_name, steps, expected, route) => {
  open()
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
  tapAt(10_000, () => debouncedPush('player'))
  tapAt(10_100, () => debouncedPush('player'))
  expect(routes()).toEqual(['home', 'player'])
  tapAt(10_700, () => debouncedPush('player'))
  expect(routes()).toEqual(['home', 'player', 'player'])
})

test('a tap that leads nowhere blocks the next ones only for a moment', () => {
  jest.spyOn(console, 'error').mockImplementation()
  open()
  tapAt(20_000, () => debouncedNavigate('nowhere'))
  tapAt(20_600, () => debouncedPush('player'))
  expect(routes()).toEqual(['home'])
  tapAt(21_200, () => debouncedPush('player'))
  expect(routes()).toEqual(['home', 'player'])
})
