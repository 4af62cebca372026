import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native'

type State = StackNavigationState<ParamListBase>

/**
 * Two rules for every stack, whoever navigates: a route that is already open is returned to, not
 * opened twice, and popping to the top at the first screen stays there, inside the stack.
 */
export const stackRules = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => {
    if (action.type === 'POP_TO_TOP' && state.index === 0) return state
    const ruled =
      action.type === 'NAVIGATE' ? { ...action, payload: { pop: true, ...action.payload } } : action
    return original.getStateForAction(state, ruled, options)
  },
})
