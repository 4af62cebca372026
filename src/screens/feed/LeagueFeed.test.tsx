/*
 * Draws the connected `LeagueFeed` against a fake backend and checks which pages it requests and
 * what it shows. `leagueWith` serves slices of a list, `openFeed` mounts the feed of league 7, and
 * `feedRequests` sums up the requests so far in texts such as `15 from 15`. A test must set up
 * `backend` before it calls `openFeed`, since mounting already loads the first page.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import * as pagedList from '@/components/pagedList/PagedList'
import { FEED_TYPES } from '@/domain/feed/feedTypes'
import { NavigationService } from '@/navigation/NavigationService'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { pass, settle } from '@/testing/steps'
import { range } from '@/util/values'
import { LeagueFeed } from './LeagueFeed'

/**
 * Claims with equal timestamps are expected to form one run, so plain words do for the times here.
 */
const claim = (feedItemId: string, createdTimestamp: string) => ({
  createdTimestamp,
  data: { isWaiver: true, type: 'add' },
  eventType: 'transaction',
  feedItemId,
})

/** A feed with pages of fifteen items by default. */
const leagueWith = (items: readonly { readonly feedItemId: string }[]) => ({
  'league/feed': (query: URLSearchParams) => {
    // With 21 items, a count of 15 and an offset of 15, the slice holds the last six.
    const count = Number(query.get('count') ?? 15)
    const offset = Number(query.get('offset') ?? 0)
    const feedItemIds = items.slice(offset, offset + count).map(({ feedItemId }) => feedItemId)
    const leagueFeed = { feedItemIds, params: { count, offset }, totalFeedItemCount: items.length }
    // Every item goes along with each page, so `feedItemIds` alone says which of them the page
    // holds.
    const feedItems = Object.fromEntries(items.map((item) => [item.feedItemId, item]))
    return { games: { 9: { leagues: { 7: { feedItems, searchResults: { leagueFeed } } } } } }
  },
})

const openFeed = async () => {
  const store = openStore()
  store.dispatch(setLeagueId('7'))
  // Both focus states use the same store and the same tree, so `rerender` keeps the mounted feed
  // and what it remembers.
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

/**
 * Leaves out requests to other endpoints. A request without a `count` reads as `a page`, which
 * tells an ordinary first load from one that asks for a number of items.
 */
const feedRequests = () =>
  requests().flatMap((request) => {
    const [endpoint, query = ''] = request.split('?')
    const { count = 'a page', offset = '0' } = Object.fromEntries(new URLSearchParams(query))
    return endpoint === 'league/feed' ? [`${count} from ${offset}`] : []
  })

test('a waiver run over two pages is shown whole, and both pages reload on return', async () => {
  // The run goes past the first fifteen items, so the feed has to fetch the second page by itself.
  // Item 21 has another time and ends the run.
  const run = range(1, 20).map((number) => claim(`${number}`, 'Wednesday'))
  backend(leagueWith([...run, claim('21', 'Tuesday')]))
  const { turn } = await openFeed()
  expect(feedRequests()).toEqual(['a page from 0', '15 from 15'])
  expect(screen.getByText('20 Waiver Claims Processed')).toBeTruthy()
  expect(screen.getByText('1 Waiver Claim Processed')).toBeTruthy()

  await turn(false)
  await turn(true)
  // All 21 loaded items are more than one page, so a single request for that number brings them
  // back.
  expect(feedRequests().at(-1)).toBe('21 from 0')
})

test('if a page fills only a few cards, the next page loads without scrolling', async () => {
  // The first page holds the 14 claims and item 15, which make two cards. The run has ended within
  // the page, so nothing loads further without the list's call.
  const run = range(1, 14).map((number) => claim(`${number}`, 'Wednesday'))
  const others = range(15, 20).map((number) => ({ ...claim(`${number}`, 'Monday'), data: {} }))
  backend(leagueWith([...run, ...others]))
  const drawn = jest.spyOn(pagedList, 'PagedList')
  await openFeed()
  expect(feedRequests()).toEqual(['a page from 0'])
  // With so few cards, the list calls `onEndReached` only once: when it first draws them.
  const [firstView] = drawn.mock.calls.find(([{ data }]) => data?.length) ?? []
  // This handler belongs to an early draw, so it has to work with what it knew then, even if the
  // paging has changed since.
  act(() => firstView?.onEndReached())
  await settle()
  expect(feedRequests().at(-1)).toBe('15 from 15')
})

test('checking for new items takes one request, even in a long list', async () => {
  // With one time for all forty, the run is still open after 15 and after 30 items, and loading
  // goes on until the last ten are there.
  backend(leagueWith(range(1, 40).map((number) => claim(`${number}`, 'Wednesday'))))
  await openFeed()
  await settle()
  expect(feedRequests()).toEqual(['a page from 0', '15 from 15', '15 from 30'])
  await pass(30_000)
  // Skips the three requests made on opening. The check asks for the newest fifteen alone, and the
  // older claims must stay in the run.
  expect(feedRequests().slice(3)).toEqual(['15 from 0'])
  expect(screen.getByText('40 Waiver Claims Processed')).toBeTruthy()
})

test('home opens when the league of an open feed is deleted', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()
  const league = sampleReply({ [currentGameId]: [sampleLeague('7', { settings: {} })] })
  const feed = leagueWith([claim('1', 'Wednesday')])
  backend({
    ...feed,
    'league/settings': league,
    'league/standings': league,
    'user/leagues': league,
  })
  await openFeed()
  await pass(30_000)
  // Shows that a check with the league still in place doesn't navigate, so the call expected below
  // comes from the deletion.
  expect(navigate).not.toHaveBeenCalled()
  // From here on the feed fails with a 400 and the user's list of leagues is empty.
  backend({ 'league/feed': 400, 'user/leagues': sampleReply({ [currentGameId]: [] }) })
  await pass(30_000)
  expect(navigate).toHaveBeenCalledWith('home')
})

test('if the end of a waiver run can’t load, an error is shown instead of the run', async () => {
  const league = leagueWith(range(1, 20).map((number) => claim(`${number}`, 'Wednesday')))
  const loadPage = league['league/feed']
  // The first page is requested without an `offset` and loads. The page that would end the run has
  // one and fails.
  backend({ 'league/feed': (query) => (query.has('offset') ? 503 : loadPage(query)) })
  await openFeed()
  expect(screen.queryByText(/Processed/)).toBeNull()
  expect(screen.getByText('Couldn’t load the feed')).toBeTruthy()
  // Two requests and no more: the open run must not make the feed repeat the failed page.
  expect(feedRequests()).toHaveLength(2)
})
