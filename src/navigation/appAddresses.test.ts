/*
 * Checks the conversion between navigation states and browser addresses, often by a round trip.
 * Helpers build a nested state from a list of route names and turn states back into such lists,
 * which are easy to compare. The later tests look at what lies behind an address: the screens
 * below the one in view, their parameters, and the way back through a history.
 */
import type { NavigationState, PartialState } from '@react-navigation/native'
import { appAddresses } from './appAddresses'

type State = PartialState<NavigationState>

const { getPathFromState = String, getStateFromPath = () => undefined } = appAddresses()

/** The navigation state with these nested routes in view. */
const at = ([name = '', ...inner]: readonly string[], params?: object): State => ({
  routes: [inner.length ? { name, state: at(inner, params) } : { name, params }],
})

/**
 * Addresses leave these two out, so `/team` stands for four nested names.
 */
const IN_APP = ['main-navigator', 'app-navigator']

/**
 * Takes the last route at each level, which is the one in view in the states read here. It follows
 * only `state`, not a `screen` among the parameters.
 */
const routesInView = (state: State | undefined): string[] => {
  const route = state?.routes.at(-1)
  return route ? [route.name, ...routesInView(route.state)] : []
}

// The draft row shows the closing slash at work: its names give the words draft-client,
// draft-board and draft-board. The last is the first screen of the navigator before it, so it is
// dropped and a slash takes its place. Home and the tabs need no slash.
test.each([
  ['/home', ['main-navigator', 'home']],
  ['/home/edit-league-order', ['main-navigator', 'edit-league-order']],
  ['/team', [...IN_APP, 'team-navigator', 'team']],
  ['/league', [...IN_APP, 'league-navigator', 'league-standings']],
  ['/league/league-rules', [...IN_APP, 'league-navigator', 'league-rules']],
  ['/settings/', ['settings-navigator', 'settings']],
  ['/settings/feature-flags', ['settings-navigator', 'feature-flags']],
  [
    '/draft-client/draft-board/',
    ['draft-client-navigator', 'draft-board-navigator', 'draft-board'],
  ],
  ['/compare-players', ['compare-players']],
])('%s opens a screen, and is also that screen’s address', (address, names) => {
  expect(getPathFromState(at(names))).toBe(address)
  expect(routesInView(getStateFromPath(address))).toEqual(names)
})

test('an address typed without its closing slash opens the flow too', () => {
  expect(getStateFromPath('/settings')).toEqual(getStateFromPath('/settings/'))
})

test('after a reload, the back button leads to home, in a tab by way of its first screen', () => {
  // `toMatchObject` passes over `index` and parameters but compares the length of each `routes`,
  // so an extra screen fails.
  expect(getStateFromPath('/team/waivers')).toMatchObject({
    routes: [
      {
        name: 'main-navigator',
        state: {
          routes: [
            { name: 'home' },
            {
              name: 'app-navigator',
              state: {
                routes: [
                  {
                    name: 'team-navigator',
                    state: { routes: [{ name: 'team' }, { name: 'waivers' }] },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  })
  expect(getStateFromPath('/settings/')?.routes[0]?.name).toBe('main-navigator')
})

// Two entries are the screen below, with the parameters it knows, and the one in view, with all of
// them. A single entry means that nothing was put below, as the screen is the first of its flow or
// may begin it.
test.each([
  ['propose-trade/propose-trade-send', [{ tradeeTeamId: 4 }, { playerId: 7, tradeeTeamId: 4 }]],
  ['add-player/add-player-waiver-bid', [{ playerId: 7, tradeeTeamId: 4 }]],
  ['mvpd/mvpd-provider-list', [{}, { playerId: 7, tradeeTeamId: 4 }]],
  ['mvpd/mvpd-landing', [{ playerId: 7, tradeeTeamId: 4 }]],
  ['settings/about-qor-vuzazad', [{}, { playerId: 7, tradeeTeamId: 4 }]],
])('after a reload of %s, the screen below has the parameters that it knows', (flow, steps) => {
  const routes = getStateFromPath(`/${flow}?playerId=7&tradeeTeamId=4`)?.routes.at(-1)?.state
    ?.routes
  expect(routes?.map(({ params }) => params)).toEqual(steps)
})

test('a screen has its address even before its navigator is drawn', () => {
  // Without a `state`, `stepsTo` follows `screen` and `params` inward: to `team-navigator`, then
  // to `trades` with week 3.
  const params = { screen: 'team-navigator', params: { screen: 'trades', params: { week: 3 } } }
  expect(getPathFromState(at(IN_APP, params))).toBe('/team/trades?week=3')
})

test('an address keeps all parameters but functions, secrets and long texts', () => {
  // `leagueId` is a text and `week` a number, and both must come back as such. The `&` in `name`
  // must not split the query.
  const kept = {
    leagueId: '12',
    week: 12,
    name: 'Käfer & Co',
    isNew: true,
    ids: ['a', 1],
    none: null,
  }
  const hidden = {
    leaguePassword: 'abc',
    URI: 'http://site.test/?uidSignature=x',
    onDone: () => undefined,
    text: 'x'.repeat(2000),
  }
  const address = getPathFromState(at(['web-view'], { ...kept, ...hidden }))
  expect(getStateFromPath(address)?.routes.at(-1)?.params).toEqual(kept)
  expect(address).not.toMatch(/abc|uidSignature|onDone|xx/)
})

test('the addresses of a league’s screens name the selected league', () => {
  // The id is added only if a route on the way to the screen needs a league, so the settings go
  // without.
  const { getPathFromState: write = String } = appAddresses({ leagueId: 12 })
  expect(write(at([...IN_APP, 'team-navigator', 'trades']))).toBe('/team/trades?leagueId=12')
  expect(write(at(['commissioner-tools-navigator', 'commissioner-tools']))).toBe(
    '/commissioner-tools/?leagueId=12',
  )
  expect(write(at(['settings-navigator', 'settings']))).toBe('/settings/')
  // The league of an older address may no longer be selected.
  expect(write(at([...IN_APP, 'feed-navigator', 'feed'], { leagueId: 7 }))).toBe(
    '/feed?leagueId=12',
  )
  // Until the league of the page's address is selected, the address still names it.
  expect(getPathFromState(at([...IN_APP, 'feed-navigator', 'feed'], { leagueId: 7 }))).toBe(
    '/feed?leagueId=7',
  )
})

test('the address of a draft room names its league, in each of its tabs', () => {
  const address = '/draft-client/draft-board/?leagueId=7'
  // The first route is the main navigator below. The room's own navigator holds the league, so the
  // id doesn't depend on the tab in view.
  const [, room] = getStateFromPath(address)?.routes ?? []
  expect(room?.params).toEqual({ leagueId: 7 })
  expect(room && getPathFromState({ routes: [room] })).toBe(address)
})

/** The names of all open screens, from the lowest to the one in view. */
const openScreens = ({ routes }: State): string[] =>
  routes.flatMap(({ name, state }) => (state ? openScreens(state) : [name]))

// Histories run from the oldest address to the one in view. Addresses of a flow that is still on
// top add screens to it, so `add-player-waiver-bid` and `add-player` share one navigator. In the
// last row, `/team` belongs to the main navigator, which lies below the settings, so going there
// closes them.
test.each([
  [
    ['/home', '/settings/', '/mvpd/'],
    ['home', 'settings', 'mvpd-landing'],
  ],
  [
    ['/home', '/team', '/team/trades', '/trade/'],
    ['home', 'team', 'trades', 'trade'],
  ],
  [
    ['/team', '/trade/', '/trade/trade-propose', '/trade/trade-drop', '/trade/trade-review'],
    ['home', 'team', 'trade', 'trade-propose', 'trade-drop', 'trade-review'],
  ],
  [
    ['/players', '/add-player/add-player-waiver-bid', '/add-player/?waiverBid=3'],
    ['home', 'players', 'add-player-waiver-bid', 'add-player'],
  ],
  // A list over the screen has the screen's address.
  [
    ['/home', '/settings/', '/settings/'],
    ['home', 'settings'],
  ],
  [
    ['/settings/', '/team'],
    ['home', 'team'],
  ],
])('after a reload, %p lead back through %p', (history, screens) => {
  const state = appAddresses().stateOfAll(history)
  const names = state ? openScreens(state) : []
  expect(names.filter((name) => name !== 'main-navigator')).toEqual(screens)
})
