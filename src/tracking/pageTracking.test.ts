/*
 * Tests how a nested navigation state becomes a path, parameters, a route key and a screen name,
 * and what `trackNavigationStateChange` then sends. `at` builds such states from a list of places,
 * the outermost first, and `change` passes them on with the real `pathDictionary`. The spies keep
 * the calls from reaching `Analytics` and `PushNotifications`.
 */
import { Analytics } from '@/config/analytics/Analytics'
import { PushNotifications } from '@/config/push/PushNotifications'
import {
  getCurrentScreen,
  getPathAndParamsForState,
  getRouteKey,
  trackNavigationStateChange,
} from './pageTracking'
import { pathDictionary } from './pathDictionary'
import { page } from './trackingData'
import { trackingValues } from './trackingValues'

/**
 * This method is the one to watch because `change` always asks for the check of recomputed
 * properties.
 */
const trackChangedView = jest
  .spyOn(Analytics.shared, 'trackViewWithRecomputedPropertiesCheck')
  .mockImplementation()
const addTriggers = jest.spyOn(PushNotifications, 'addTriggers').mockImplementation()

interface Place {
  readonly name: string
  readonly params?: object
}

/** The navigation state with these nested routes in view, beside others that aren't. */
const at = ([place, ...inner]: readonly Place[]): NonNullable<
  Parameters<typeof getRouteKey>[0]
> => ({
  index: 1,
  routes: [
    { key: 'other', name: 'other' },
    { key: `${place?.name}-1`, ...place, ...(inner.length && { state: at(inner) }) },
  ],
})

/**
 * `named('a/b')` is a state with route `a` in view, which holds a state with route `b` in view.
 */
const named = (path: string) => at(path.split('/').map((name) => ({ name })))
const TRADES = 'main-navigator/app-navigator/team-navigator/trades'

const change = (currentState: ReturnType<typeof at>) =>
  trackNavigationStateChange({ currentState, pathDictionary, useRecomputedPropertiesCheck: true })

// Clears the recorded calls but keeps the mocked implementations. Without it, the last test would
// still see the views sent by the one before.
beforeEach(() => jest.clearAllMocks())

test('the path lists the routes in view; parameters of outer routes win', () => {
  const state = at([
    { name: 'main-navigator', params: { x: 1 } },
    { name: 'home', params: { x: 2, y: 3 } },
  ])
  // Both levels set `x`, and the outer value 1 replaces the inner 2; `y` is set only inside and
  // passes through.
  expect(getPathAndParamsForState(state)).toEqual({
    path: 'main-navigator/home',
    params: { x: 1, y: 3 },
  })
  expect(getPathAndParamsForState(undefined)).toEqual({ path: '', params: {} })
  // The key is that of the innermost route in view; `at` makes it from the name and "-1".
  expect(getRouteKey(state)).toBe('home-1')
  expect(getRouteKey(null)).toBeNull()
})

test.each([
  ['a/feed-navigator/feed', [], 'feed'],
  ['a/feed-navigator/feed', ['feed'], 'feed-navigator'],
  ['feed', ['feed'], ''],
  ['', [], ''],
])('path "%s", ignoring %j: the screen is "%s"', (path, commonNavigatorNames, screen) => {
  expect(getCurrentScreen({ path, commonNavigatorNames })).toBe(screen)
})

test('`Analytics` gets each change to a known page, and `PushNotifications` gets its name', () => {
  change(named(TRADES))
  // A known page isn't compared with the previous state, so the same change is passed on a second
  // time.
  change(named(TRADES))
  expect(trackChangedView.mock.calls).toEqual([
    [trackingValues.view.trades],
    [trackingValues.view.trades],
  ])
  expect(addTriggers).toHaveBeenCalledWith({ currentScreen: 'trades' })
})

test('some pages are reported only with certain parameters', () => {
  const webPage = (params: object) =>
    at([{ name: 'settings-navigator' }, { name: 'web-view', params }])
  // Without a view to send, the tracker looks among the mounted screens for the key `web-view-1`.
  // That list is empty here, so nothing is reported.
  change(webPage({}))
  expect(trackChangedView).not.toHaveBeenCalled()
  change(webPage({ viewType: 'privacy' }))
  expect(trackChangedView).toHaveBeenCalledWith(page('web_view', 'Privacy Policy', 'landing'))
})
