/*
 * Follows one `Age` through a stack of two screens and through the app's move to the background
 * and back. Time passes in steps, and after each one the text shows whether the age was refreshed
 * or left alone. The steps build on each other, so their order and lengths matter for the expected
 * ages.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render, screen } from '@testing-library/react-native'
import { isAppInFront, onForegroundChange } from '@/platform/system/appState'
import { pass } from '@/testing/steps'
import { HOUR, MINUTE } from '@/util/durations'
import { Text } from '../text/Text'
import { Age } from './Age'

// Replaces just the two functions that tell whether the app is in front. The fake listener
// registration returns an unsubscribe function that does nothing.
jest.mock('@/platform/system/appState', () => ({
  ...jest.requireActual('@/platform/system/appState'),
  isAppInFront: jest.fn(() => true),
  onForegroundChange: jest.fn(() => () => undefined),
}))

const Profile = () => null

/**
 * The feed is still mounted under the profile screen but counts as hidden there, so the query must
 * include hidden elements.
 */
const ageShown = () => screen.getByTestId('age', { includeHiddenElements: true })

test('an age stays true in view, rests out of view, and is right at once when it is back', async () => {
  const Stack = createStackNavigator<ParamListBase>()
  const posted = Date.now()
  const Feed = () => (
    <Text testID="age">
      <Age date={posted} />
    </Text>
  )
  const container = createNavigationContainerRef<ParamListBase>()
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen component={Feed} name="feed" />
        <Stack.Screen component={Profile} name="profile" />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  expect(ageShown()).toHaveTextContent('less than a minute ago')
  await pass(5 * MINUTE)
  expect(ageShown()).toHaveTextContent('5 minutes ago')

  act(() => container.navigate('profile'))
  await pass(HOUR)
  // The true age is now 65 minutes. The old text proves that nothing was refreshed out of view.
  expect(ageShown()).toHaveTextContent('5 minutes ago')
  act(() => container.goBack())
  expect(ageShown()).toHaveTextContent('about 1 hour ago')

  const moveApp = (isInFront: boolean) => {
    jest.mocked(isAppInFront).mockReturnValue(isInFront)
    // Tells the listener that was registered last. `isAppInFront` changes first, so that both
    // sources agree when the listener runs.
    act(() => jest.mocked(onForegroundChange).mock.lastCall?.[0](isInFront))
  }
  moveApp(false)
  await pass(2 * HOUR)
  expect(ageShown()).toHaveTextContent('about 1 hour ago')
  moveApp(true)
  // 5 minutes, 1 hour and 2 hours add up to 3 hours and 5 minutes. No time passes after the
  // return, so the text must be corrected at once.
  expect(ageShown()).toHaveTextContent('about 3 hours ago')
})
