/*
 * Tests how `stopsTo` lists the screens behind the current one, and how `compareStops` matches
 * such a list with the browser's entries. Small helpers build the navigation states and reduce
 * stops to their keys.
 */
import type { NavigationState } from '@react-navigation/native'
import { compareStops, stopsTo } from './backStops'

/**
 * A pair is a route with a nested navigator. Without `tabs` the last route is the current one, as
 * in a stack.
 */
const navigator = (
  routes: readonly (string | [string, NavigationState])[],
  tabs?: { readonly history: readonly string[]; readonly index: number },
): NavigationState => ({
  index: tabs?.index ?? routes.length - 1,
  key: 'navigator',
  routeNames: [],
  routes: routes.map((route) =>
    typeof route === 'string'
      ? { key: route, name: route }
      : { key: route[0], name: route[0], state: route[1] },
  ),
  stale: false,
  type: tabs ? 'tab' : 'stack',
  ...(tabs && { history: tabs.history.map((key) => ({ key, type: 'route' })) }),
})

const keysOf = (stops: readonly { readonly key: string }[]) => stops.map(({ key }) => key)
const stops = (...keys: string[]) => keys.map((key) => ({ key }))

// From "waivers", going back first closes it to show "roster". The history then leads to "league",
// which still has "rules" open above "standings". "feed" isn't in the history, so it is never
// passed.
test('going back closes the screens of a tab, and then opens the previous tab', () => {
  const tabs = navigator(
    [
      ['feed', navigator(['news'])],
      ['team', navigator(['roster', 'waivers'])],
      ['league', navigator(['standings', 'rules'])],
    ],
    { history: ['league', 'team'], index: 1 },
  )
  expect(keysOf(stopsTo(navigator(['home', ['app', tabs]])))).toEqual([
    'home/',
    'app/league/standings/',
    'app/league/rules/',
    'app/team/roster/',
    'app/team/waivers/',
  ])
})

// The columns are name, entries, screens, layers, held and missing. Keys match if one starts with
// the other, so "app/" and "app/feed/" are the same stop. In the last case no screen matches
// "feed/": `findLastIndex` gives -1, and `slice(-1)` leaves just the current screen, "home/",
// before the list.
test.each([
  ['a new screen', ['home/'], ['home/', 'feed/'], [], ['home/'], ['feed/']],
  [
    'two new screens at once',
    ['home/'],
    ['home/', 'team/', 'waivers/'],
    [],
    ['home/'],
    ['team/', 'waivers/'],
  ],
  ['a list over a screen', ['home/'], ['home/'], ['list'], ['home/'], ['list']],
  ['a list that has closed', ['home/', 'list'], ['home/'], [], ['home/'], []],
  [
    'a screen that replaces a list',
    ['home/', 'list'],
    ['home/', 'feed/'],
    [],
    ['home/'],
    ['feed/'],
  ],
  [
    'a screen that closed below another',
    ['home/', 'a/', 'b/'],
    ['home/', 'b/'],
    [],
    ['home/'],
    ['b/'],
  ],
  [
    'a nested navigator that has been drawn',
    ['home/', 'app/'],
    ['home/', 'app/feed/'],
    [],
    ['home/', 'app/feed/'],
    [],
  ],
  ['a page opened at the second screen', ['feed/'], ['home/', 'feed/'], [], ['feed/'], []],
  [
    'a page opened at the second screen, which has closed',
    ['feed/'],
    ['home/'],
    ['list'],
    [],
    ['home/', 'list'],
  ],
])('browser entries to keep and to add: %s', (_name, entries, screens, layers, held, missing) => {
  const compared = compareStops(stops(...entries), stops(...screens), stops(...layers))
  expect({ held: keysOf(compared.held), missing: keysOf(compared.missing) }).toEqual({
    held,
    missing,
  })
})
