import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { backend, openStore, requests } from '@/api/vuzazad/actions/fakeBackend'
import * as pagedList from '@/components/pagedList/PagedList'
import { FEED_TYPES } from '@/domain/feed/feedTypes'
import { setLeagueId } from '@/store/selectedSlice'
import { range } from '@/util/values'
import { LeagueFeed } from './LeagueFeed'

jest.mock('@/platform/network/http')

const settle = () => act(() => new Promise(setImmediate))

const claim = (feedItemId: string, createdTimestamp: string) => ({
  createdTimestamp,
  data: { isWaiver: true, type: 'add' },
  eventType: 'transaction',
  feedItemId,
})

/** Fifteen items on a page, unless the app asks for more. */
const leagueWith = (items: readonly { readonly feedItemId: string }[]) => ({
  'league/feed': (query: URLSearchParams) => {
    const count = Number(query.get('count') ?? 15)
    const offset = Number(query.get('offset') ?? 0)
    const feedItemIds = items.slice(offset, offset + count).map(({ feedItemId }) => feedItemId)
    const leagueFeed = { feedItemIds, params: { count, offset }, totalFeedItemCount: items.length }
    const feedItems = Object.fromEntries(items.map((item) => [item.feedItemId, item]))
    return { games: { 9: { leagues: { 7: { feedItems, searchResults: { leagueFeed } } } } } }
  },
})

const openFeed = async () => {
  const store = openStore()
  store.dispatch(setLeagueId('7'))
  const feed = (isFocused: boolean) => (
    <Provider store={store}>
      <LeagueFeed
        feedType={FEED_TYPES.ALL.value}
        isFocused={isFocused}
        leagueId="7"
        onFilterTypeChange={jest.fn()}
        onWrite={jest.fn()}
      />
    </Provider>
  )
  const { rerender } = render(feed(true))
  await settle()
  const turn = async (isFocused: boolean) => {
    rerender(feed(isFocused))
    await settle()
  }
  return { turn }
}

const feedRequests = () =>
  requests().flatMap((request) => {
    const [endpoint, query = ''] = request.split('?')
    const { count = 'a page', offset = '0' } = Object.fromEntries(new URLSearchParams(query))
    return endpoint === 'league/feed' ? [`${count} from ${offset}`] : []
  })

test('a waiver run at the end of a page waits for the next one, and the list comes back whole', async () => {
  const run = range(1, 20).map((number) => claim(`${number}`, 'Wednesday'))
  backend(leagueWith([...run, claim('21', 'Tuesday')]))
  const { turn } = await openFeed()
  expect(feedRequests()).toEqual(['a page from 0', '15 from 15'])
  expect(screen.getByText('20 Waiver Claims Processed')).toBeTruthy()
  expect(screen.getByText('1 Waiver Claim Processed')).toBeTruthy()

  await turn(false)
  await turn(true)
  expect(feedRequests().at(-1)).toBe('21 from 0')
})

test('a page that makes few cards goes on, though its end is in view from the start', async () => {
  const run = range(1, 14).map((number) => claim(`${number}`, 'Wednesday'))
  const others = range(15, 20).map((number) => ({ ...claim(`${number}`, 'Monday'), data: {} }))
  backend(leagueWith([...run, ...others]))
  const drawn = jest.spyOn(pagedList, 'PagedList')
  await openFeed()
  expect(feedRequests()).toEqual(['a page from 0'])
  // A list says it once, as soon as its first cards stand.
  const [firstView] = drawn.mock.calls.find(([{ data }]) => data?.length) ?? []
  act(() => firstView?.onEndReached())
  await settle()
  expect(feedRequests().at(-1)).toBe('15 from 15')
})

test('new items cost one request, however long the list is', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] })
  backend(leagueWith(range(1, 40).map((number) => claim(`${number}`, 'Wednesday'))))
  await openFeed()
  await settle()
  expect(feedRequests()).toEqual(['a page from 0', '15 from 15', '15 from 30'])
  act(() => jest.advanceTimersByTime(30_000))
  await settle()
  expect(feedRequests().slice(3)).toEqual(['15 from 0'])
  expect(screen.getByText('40 Waiver Claims Processed')).toBeTruthy()
  jest.useRealTimers()
})

test('a run whose end can’t load isn’t counted', async () => {
  const league = leagueWith(range(1, 20).map((number) => claim(`${number}`, 'Wednesday')))
  const loadPage = league['league/feed']
  backend({ 'league/feed': (query) => (query.has('offset') ? 503 : loadPage(query)) })
  await openFeed()
  expect(screen.queryByText(/Processed/)).toBeNull()
  expect(screen.getByText('Error loading feed')).toBeTruthy()
  expect(feedRequests()).toHaveLength(2)
})
