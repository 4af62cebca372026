/*
 * Tests the directory of leagues together with its filters screen against a fake backend. `answer`
 * sets the replies, `open` draws both screens over one store, and `asked` lists the searches that
 * followed the first. A test sets its replies before it draws or presses, and awaits `settle`
 * before it checks what was sent or shown.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleReply } from '@/testing/league/sampleReply'
import { settle } from '@/testing/steps'
import { range } from '@/util/values'
import { FanLeaguesScreen } from './FanLeaguesScreen'
import { FanLeaguesFiltersScreen } from './filters/FanLeaguesFiltersScreen'

// With navigation mocked, a press on a league just records the call. The filters screen is
// therefore drawn by `open` instead of being navigated to.
jest.mock('@/navigation/navigationFunctions')

const DIRECTORY = 'registration/leaguedirectory'
/**
 * The reply repeats these parameters. One that the request lacks comes back as an empty text.
 */
const FIELDS = ['filterIdp', 'filterKeeper', 'filterPpr', 'leagueType', 'searchQuery'] as const

/** Replies with one page of leagues and, like the backend, with the query. */
const directory = (total: number) => (query: URLSearchParams) => {
  const offset = Number(query.get('offset'))
  const count = Number(query.get('count'))
  // The ids count from 1 and the last page is cut at the total. With 250 leagues, an offset of 200
  // and a count of 100, the bounds are 201 and 250.
  const ids = range(offset + 1, Math.min(total, offset + count)).map(String)
  const params = Object.fromEntries(FIELDS.map((field) => [field, query.get(field) ?? '']))
  return sampleReply(
    { [currentGameId]: [] },
    {
      publishedLeagues: Object.fromEntries(
        ids.map((id) => [id, { leagueId: id, name: `League ${id}` }]),
      ),
      publishedLeaguesDraftDates: [],
      searchResults: {
        registrationLeagueDirectory: {
          params: { ...params, count, offset },
          publishedLeagueIds: ids,
          totalPublishLeagueCount: total,
        },
      },
    },
  )
}

/** All requests for leagues after the first one, without the parameters that never change. */
const asked = () =>
  requests()
    .filter((request) => request.startsWith(`${DIRECTORY}?`))
    .slice(1)
    .map((request) => {
      // The pairs keep the order in which the request has them, so the expected texts in the tests
      // depend on it. Empty values are dropped, and a removed filter thus disappears from the
      // text.
      const query = new URLSearchParams(request.split('?')[1])
      return [...query]
        .filter(([field, value]) => value && !['count', 'leagueType'].includes(field))
        .map((pair) => pair.join('='))
        .join('&')
    })

/**
 * The draft dates have an address of their own, which replies with an empty directory by default.
 * `answers` is spread last, so a test can replace that reply.
 */
const answer = (answers: Parameters<typeof backend>[0]) =>
  backend({ 'registration/leaguedirectorydraftdates': directory(0), ...answers })

const Stack = createStackNavigator()

// In a stack, since the header has a button that clears the filters.
const FILTERS = (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen component={FanLeaguesFiltersScreen} name="filters" />
    </Stack.Navigator>
  </NavigationContainer>
)

/** Opens the directory and then, above it, its filters. */
const open = async (filters: ReactNode = FILTERS) => {
  // Both draws share this store, so the filters screen starts from what the directory has loaded.
  // It is returned for tests that look at the alerts.
  const store = openStore()
  const draw = (above?: ReactNode) => (
    <Provider store={store}>
      <FanLeaguesScreen />
      {above}
    </Provider>
  )
  // The directory settles alone before the filters are drawn above it, so its own search is the
  // first one, which `asked` leaves out.
  const { rerender } = render(draw())
  await settle()
  rerender(draw(filters))
  await settle()
  return store
}

const press = (name: string) => fireEvent.press(screen.getByLabelText(name))
/**
 * The labels come in the order of the boxes on the screen, not in the order of the presses.
 */
const ticked = () =>
  screen.queryAllByRole('checkbox', { checked: true }).map((box) => box.props.accessibilityLabel)

test('leagues load page by page and open on a press; a failed page can be retried', async () => {
  answer({ [DIRECTORY]: directory(250) })
  await open()
  expect(screen.getAllByText('Standard Draft: Date TBD')).not.toHaveLength(0)
  // The event is fired on a card and handled by the list around it, the nearest parent with an
  // `onEndReached`.
  const reachEnd = async () => {
    fireEvent(screen.getByLabelText('Join League 1 league'), 'endReached')
    await settle()
  }
  await reachEnd()
  // The page at offset 200 fails and "Try again" repeats it, hence 200 twice below. The last
  // `reachEnd` sends nothing, since 200 + 100 is past the total of 250.
  answer({ [DIRECTORY]: 500 })
  await reachEnd()
  answer({ [DIRECTORY]: directory(250) })
  press('Try again')
  await settle()
  await reachEnd()
  expect(asked()).toEqual(['offset=100', 'offset=200', 'offset=200'])
  press('Join League 1 league')
  expect(debouncedNavigate).toHaveBeenCalledWith('fan-leagues-join', { leagueId: '1' })
})

test('if the leagues fail to load, the search is hidden and the user can try again', async () => {
  answer({ [DIRECTORY]: 500 })
  // `null` draws nothing above the directory. Leaving the argument out would draw the default, the
  // filters.
  await open(null)
  expect(screen.queryByLabelText('Search by league name')).toBeNull()
  answer({ [DIRECTORY]: directory(0) })
  press('Try again')
  await settle()
  expect(screen.getByText('No Leagues Found')).toBeOnTheScreen()
})

test('the filters screen loads the number of leagues if nothing was searched before', async () => {
  answer({ [DIRECTORY]: directory(3) })
  // The filters are drawn alone over a new store, so no search of the directory comes before
  // theirs.
  render(<Provider store={openStore()}>{FILTERS}</Provider>)
  await settle()
  expect(screen.getByLabelText('View 3 Leagues')).toBeOnTheScreen()
})

test('filters ticked quickly are one search, and quickly removed ones stay removed', async () => {
  answer({ [DIRECTORY]: directory(3) })
  await open()
  // There is no wait between the presses, so the three ticks have to end up in one request.
  for (const rule of ['PPR', 'IDP', 'Keepers']) press(rule)
  await settle()
  // The second press doesn't wait for the answer to the first. Its request must lack PPR as well
  // as IDP, or the first filter would come back.
  press('Remove filter PPR')
  press('Remove filter IDP')
  await settle()
  expect(asked()).toEqual([
    'filterIdp=1&filterKeeper=1&filterPpr=1&offset=0',
    'filterIdp=1&filterKeeper=1&offset=0',
    'filterKeeper=1&offset=0',
  ])
  expect(ticked()).toEqual(['Keepers'])
})

test('filters stay after a failed search, and can be cleared', async () => {
  answer({ [DIRECTORY]: directory(3) })
  const store = await open()
  press('PPR')
  await settle()
  answer({ [DIRECTORY]: 500 })
  press('IDP')
  await settle()
  expect(screen.getByText('Couldn’t load leagues')).toBeOnTheScreen()
  // The ticks show what the user chose, not what was last answered: IDP stays although its search
  // failed.
  expect(ticked()).toEqual(['PPR', 'IDP'])
  // The backend still fails here, so nothing is cleared and an alert says so.
  press('Clear all')
  await settle()
  expect(ticked()).toEqual(['PPR', 'IDP'])
  expect(store.getState().flowState.alerts).toMatchObject([
    { message: 'Your filters couldn’t be cleared. Please try again.' },
  ])
  answer({ [DIRECTORY]: directory(3) })
  press('Clear all')
  await settle()
  expect(ticked()).toEqual([])
  expect(screen.getByLabelText('View 3 Leagues')).toBeOnTheScreen()
  expect(screen.queryByLabelText('Clear all')).toBeNull()
})
