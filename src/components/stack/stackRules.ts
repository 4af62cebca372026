import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native'

type State = StackNavigationState<ParamListBase>

/** In every stack, whoever navigates returns to a route that is open already: none opens twice. */
export const stackRules = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => {
    const ruled =
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action
    return original.getStateForAction(state, ruled, options)
  },
})
