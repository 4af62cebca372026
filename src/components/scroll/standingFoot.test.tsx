/*
 * Checks with a real stack navigator that a screen's registered height counts only while that
 * screen has focus.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render, renderHook } from '@testing-library/react-native'
import { useHighestFoot, useStandingFoot } from './standingFoot'

type Screens = Record<'chat' | 'board', undefined>

const Stack = createStackNavigator<Screens>()

const Chat = () => {
  useStandingFoot(120)
  return null
}

test('controls of a screen count only while it is in view', async () => {
  const navigation = createNavigationContainerRef<Screens>()
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen component={Chat} name="chat" />
        <Stack.Screen name="board">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
  // This hook runs outside the navigator and still sees the height, because the heights live in a
  // store shared by the module.
  const { result } = renderHook(useHighestFoot)
  expect(result.current).toBe(120)
  // The stack keeps `Chat` mounted under the new screen, so the 0 comes from the focus effect's
  // cleanup.
  await act(async () => navigation.navigate('board'))
  expect(result.current).toBe(0)
  await act(async () => navigation.goBack())
  expect(result.current).toBe(120)
})
