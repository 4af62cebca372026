/*
 * Walks through a stack nested in another, both with `inView` as their `screenLayout`, and
 * compares everything that was announced with the titles expected. The screens are empty, since
 * only their routes matter for the title.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { speakEnglish } from '@/testing/speakEnglish'
import { settle } from '@/testing/steps'
import { inView } from './inView'

// The expected titles below are the English ones.
beforeAll(speakEnglish)

const Empty = () => null
const Root = createStackNavigator()
const Tools = createStackNavigator()

/**
 * The first screen here is the one that opens when the outer stack navigates to this navigator.
 */
const CommissionerTools = () => (
  <Tools.Navigator screenLayout={inView}>
    <Tools.Screen component={Empty} name={SCREENS.COMMISSIONER_TOOLS.KEY} />
    <Tools.Screen component={Empty} name={SCREENS.COMMISSIONER_TOOLS_SCORING.KEY} />
  </Tools.Navigator>
)

test('Android’s screen reader says the title of each screen that comes into view', async () => {
  const container = createNavigationContainerRef<Record<string, object | undefined>>()
  render(
    <NavigationContainer ref={container}>
      <Root.Navigator screenLayout={inView}>
        <Root.Screen component={Empty} name={SCREENS.HOME.KEY} />
        <Root.Screen component={CommissionerTools} name={NAVIGATORS.COMMISSIONER_TOOLS} />
      </Root.Navigator>
    </NavigationContainer>,
  )
  // Waits after each step, so that one screen's announcement is made before the next step begins.
  const go = async (step: () => void) => {
    act(step)
    await settle()
  }
  await go(() => container.navigate(NAVIGATORS.COMMISSIONER_TOOLS))
  await go(() => container.navigate(SCREENS.COMMISSIONER_TOOLS_SCORING.KEY))
  await go(() => container.goBack())
  // Opening the inner stack brings an outer and an inner screen into view, yet its title is
  // expected once. Going back says it again.
  expect(jest.mocked(AccessibilityInfo.announceForAccessibility).mock.calls.flat()).toEqual([
    'Home',
    'Commissioner Tools',
    'Scoring',
    'Commissioner Tools',
  ])
})
