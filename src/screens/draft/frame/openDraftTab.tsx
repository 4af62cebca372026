/*
 * Prepares a store with a fake draft and renders a single screen on it, inside the navigation and
 * store providers that the screen needs. The login, the end of the history and the players are all
 * in the store before the first render.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { Provider } from 'react-redux'
import { enterFakeDraft } from '@/api/draft/enterFakeDraft'
import { HISTORY_OVER, say, success } from '@/api/draft/fakeDraft'
import { draftActions } from '@/store/actionTypes/draft'

// For tests, which mock '@/platform/network/webSocket' themselves and use fake timers.

const Stack = createStackNavigator<ParamListBase>()

const pool = {
  a: { firstName: 'Abel', lastName: 'Quick', name: 'Abel Quick', position: 'QB' },
  b: { firstName: 'Ben', lastName: 'Slow', name: 'Ben Slow', position: 'QB' },
}

/** A screen of the room by itself, where the user's draft is about to begin. */
export const openDraftTab = async (Screen: ComponentType, draftFormat?: string) => {
  const store = await enterFakeDraft(draftFormat)
  say(success(), HISTORY_OVER)
  store.dispatch({
    type: draftActions.GET_DRAFT_PLAYERS_SUCCESS,
    payload: { draftPlayersResponse: { games: { 1: { players: pool } } } },
  })
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen component={Screen} name="tab" />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  // Advancing by 0 runs the timers that are already due and lets pending promises finish, inside
  // `act` so that React applies the resulting updates before the test goes on.
  await act(() => jest.advanceTimersByTimeAsync(0))
  // Tests use the store to dispatch further actions and read the state.
  return store
}
