/*
 * Renders one screen against a store that has already been through the draft's login. The server's
 * frames and the players' details go in before rendering, so the first render finds a draft under
 * way. The final `pass` lets effects and pending promises finish inside `act`, before the test
 * looks at the screen.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { render } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { Provider } from 'react-redux'
import { draftActions } from '@/store/actionTypes/draft'
import { enterFakeDraft } from '@/testing/draft/enterFakeDraft'
import { HISTORY_OVER, say, success } from '@/testing/draft/fakeDraft'
import { pass } from '@/testing/steps'

const Stack = createStackNavigator<ParamListBase>()

/**
 * Of the draft's four player IDs, `a` and `b` get details here; `c` and `d` have none.
 */
const pool = {
  a: { firstName: 'Abel', lastName: 'Quick', name: 'Abel Quick', position: 'QB' },
  b: { firstName: 'Ben', lastName: 'Slow', name: 'Ben Slow', position: 'QB' },
}

/** Opens one screen of the draft room. No player has been picked yet. */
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
  await pass(0)
  return store
}
