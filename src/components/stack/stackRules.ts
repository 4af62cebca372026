import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native'

type State = StackNavigationState<ParamListBase>

/** Makes `navigate` return to a route that is already open, instead of opening it twice. */
export const stackRules = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => {
    const ruled =
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action
    return original.getStateForAction(state, ruled, options)
  },
})
