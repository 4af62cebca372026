import { Analytics } from '@/config/analytics/Analytics'
import { PushNotifications } from '@/config/push/PushNotifications'
import { PageTrackingConfiguration } from './PageTrackingConfiguration'
import type { TrackedPage } from './pathDictionary'

type Params = Readonly<Record<string, unknown>>

/** The part of the navigation state that page tracking reads. */
interface RouteState {
  readonly index?: number | undefined
  readonly routes: readonly TrackedRoute[]
}

interface TrackedRoute {
  readonly key?: string | undefined
  readonly name?: string | undefined
  readonly params?: object | undefined
  readonly state?: RouteState | undefined
}

type MaybeState = RouteState | null | undefined

interface StateChange {
  readonly currentState: MaybeState
  readonly pathDictionary: Readonly<Record<string, TrackedPage>>
  /** Sends the same view again if a property, such as the league, has changed. */
  readonly useRecomputedPropertiesCheck?: boolean
  readonly pushNotificationsDisabled?: boolean
  /** If the last route has one of these names, the route before it is the current screen. */
  readonly commonNavigatorNames?: readonly string[]
}

let previousState: MaybeState

// A stack that isn't drawn yet has no index; it opens with its last route.
const focusedRoute = (state: MaybeState) => state?.routes.at(state.index ?? -1)

/** The names of the routes in view, such as "main-navigator/home", and all their parameters. */
export const getPathAndParamsForState = (
  state: MaybeState,
): { readonly path: string; readonly params: Params } => {
  const route = focusedRoute(state)
  if (!route) return { path: '', params: {} }
  const inner = getPathAndParamsForState(route.state)
  if (!route.name) return inner
  return {
    path: inner.path ? `${route.name}/${inner.path}` : route.name,
    params: { ...inner.params, ...route.params },
  }
}

export const getCurrentScreen = ({
  path,
  commonNavigatorNames = [],
}: {
  readonly path: string
  readonly commonNavigatorNames?: readonly string[] | undefined
}): string => {
  const names = path.split('/')
  const last = names.pop() ?? ''
  return commonNavigatorNames.includes(last) ? (names.pop() ?? '') : last
}

export const getRouteKey = (state: MaybeState): string | null => {
  const route = focusedRoute(state)
  return route?.state?.routes.length ? getRouteKey(route.state) : (route?.key ?? null)
}

/** Reports the page that has come into view. */
export const trackNavigationStateChange = ({
  currentState,
  pathDictionary,
  useRecomputedPropertiesCheck,
  pushNotificationsDisabled,
  commonNavigatorNames,
}: StateChange) => {
  const { path, params } = getPathAndParamsForState(currentState)
  if (!pushNotificationsDisabled) {
    const currentScreen = getCurrentScreen({ path, commonNavigatorNames })
    PushNotifications.addTriggers({ currentScreen })
  }
  const page = Object.hasOwn(pathDictionary, path) ? pathDictionary[path] : undefined
  const view = typeof page === 'function' ? page(path, params) : page
  if (view && useRecomputedPropertiesCheck) {
    Analytics.shared.trackViewWithRecomputedPropertiesCheck(view)
  } else if (view) {
    Analytics.shared.trackView(view)
  } else {
    const key = getRouteKey(currentState)
    if (key === getRouteKey(previousState)) return
    PageTrackingConfiguration.getPageTrackingMountedScreens()
      .find((screen) => screen.key === key)
      ?.instance.trackPage()
  }
  previousState = currentState
}
