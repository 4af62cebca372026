import type { NavigationState } from '@react-navigation/native'
import { compareStops, stopsTo } from './backStops'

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

test('going back empties a tab first, then leads to the tab that was open before', () => {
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

test.each([
  ['a screen more', ['home/'], ['home/', 'feed/'], [], ['home/'], ['feed/']],
  [
    'a jump over two',
    ['home/'],
    ['home/', 'team/', 'waivers/'],
    [],
    ['home/'],
    ['team/', 'waivers/'],
  ],
  ['a list over a screen', ['home/'], ['home/'], ['list'], ['home/'], ['list']],
  ['a list that has closed', ['home/', 'list'], ['home/'], [], ['home/'], []],
  ['a screen in place of a list', ['home/', 'list'], ['home/', 'feed/'], [], ['home/'], ['feed/']],
  [
    'a screen that closed below another',
    ['home/', 'a/', 'b/'],
    ['home/', 'b/'],
    [],
    ['home/'],
    ['b/'],
  ],
  [
    'a navigator drawn since',
    ['home/', 'app/'],
    ['home/', 'app/feed/'],
    [],
    ['home/', 'app/feed/'],
    [],
  ],
  ['a page opened at a later screen', ['feed/'], ['home/', 'feed/'], [], ['feed/'], []],
  ['and left for the one below', ['feed/'], ['home/'], ['list'], [], ['home/', 'list']],
])('%s', (_name, entries, screens, layers, held, missing) => {
  const compared = compareStops(stops(...entries), stops(...screens), stops(...layers))
  expect({ held: keysOf(compared.held), missing: keysOf(compared.missing) }).toEqual({
    held,
    missing,
  })
})
