/*
 * Tests how often a wrapped screen is drawn as a nested stack opens over it and closes again. Each
 * drawing adds a line to a shared list, so both the order and the number of drawings count.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render } from '@testing-library/react-native'
import { type FocusProps, withNavigationFocus } from './withNavigationFocus'

test('a screen learns that it is covered and back in view, but isn’t redrawn when it closes', () => {
  const drawn: string[] = []
  const recorded = (name: string) =>
    withNavigationFocus(({ isFocused }: FocusProps) => {
      drawn.push(`${name} ${isFocused ? 'in view' : 'covered'}`)
      return null
    })
  const Team = recorded('team')
  const Offer = recorded('offer')
  const Trade = createStackNavigator<ParamListBase>()
  const TradeFlow = () => (
    <Trade.Navigator>
      <Trade.Screen component={Offer} name="offer" />
    </Trade.Navigator>
  )
  const Root = createStackNavigator<ParamListBase>()
  const container = createNavigationContainerRef<ParamListBase>()
  render(
    <NavigationContainer ref={container}>
      <Root.Navigator>
        <Root.Screen component={Team} name="team" />
        <Root.Screen component={TradeFlow} name="trade" />
      </Root.Navigator>
    </NavigationContainer>,
  )
  act(() => container.navigate('trade'))
  act(() => container.goBack())
  // The offer screen has no 'offer covered' line: leaving view as its flow closes must not draw it
  // once more. The team screen is drawn twice more, once when covered and once on return.
  expect(drawn).toEqual(['team in view', 'offer in view', 'team covered', 'team in view'])
})
