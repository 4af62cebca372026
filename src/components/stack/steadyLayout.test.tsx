/*
 * Puts one stack inside another, both with `steadyLayout`, and counts how often the outer header's
 * title is drawn. The test covers both sides of the memoized surroundings: they must follow a
 * change of options, but stay as they are during a step of the inner stack.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { settle } from '@/testing/steps'
import { steadyLayout } from './steadyLayout'

const Outer = createStackNavigator()
const Flow = createStackNavigator()

const Home = () => <Text>Home</Text>
const One = () => <Text>Step one</Text>
const Two = () => <Text>Step two</Text>

/**
 * Without an animation, the next step can be expected right after `act`, with no `settle` between.
 */
const Steps = () => (
  <Flow.Navigator layout={steadyLayout} screenOptions={{ animation: 'none', headerShown: false }}>
    <Flow.Screen component={One} name="one" />
    <Flow.Screen component={Two} name="two" />
  </Flow.Navigator>
)

/**
 * A mock, so that its calls count the drawings of the outer header.
 */
const drawTitle = jest.fn(({ children }) => <Text>{children}</Text>)

test('a step inside a screen shows at once, without drawing the header around it again', async () => {
  const container = createNavigationContainerRef<Record<string, object | undefined>>()
  const app = (title: string) => (
    <NavigationContainer ref={container}>
      <Outer.Navigator layout={steadyLayout} screenOptions={{ animation: 'fade' }}>
        <Outer.Screen component={Home} name="home" />
        <Outer.Screen component={Steps} name="steps" options={{ headerTitle: drawTitle, title }} />
      </Outer.Navigator>
    </NavigationContainer>
  )
  render(app('Trade'))
  act(() => container.navigate('steps'))
  // Only the title changes here, not the order of routes. `areSame` has to notice the different
  // options, or the old title would stay.
  screen.rerender(app('Handel'))
  expect(screen.getByText('Handel')).toBeOnTheScreen()
  await settle()

  // Forgets the drawings from opening the screen and from the new title.
  drawTitle.mockClear()
  act(() => container.navigate('two'))
  expect(screen.getByText('Step two')).toBeOnTheScreen()
  expect(drawTitle).not.toHaveBeenCalled()

  // The screen fades out as it was last shown.
  act(() => container.navigate('home', {}, { pop: true }))
  // The route has left the stack, so `NewestScreen` finds no entry for it and falls back on the
  // version it kept.
  expect(screen.getByText('Step two', { includeHiddenElements: true })).toBeOnTheScreen()
  await settle()
  expect(screen.queryByText('Step two')).toBeNull()
})
