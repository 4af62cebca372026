/*
 * Runs the feed reducer over sequences of backend replies and checks the items, discussions and
 * reply counts that result. Each sequence starts from the initial state, and helpers build the
 * replies, with everything in league 7. The last tests compare with `toBe`, because a reply that
 * brings nothing new must return the very same state object.
 */
import { feedActions } from '@/store/actionTypes/feed'
import type { AppAction } from '@/store/types'
import { feedReducer, getInitialFeedState } from './feedSlice'

const after = (...actions: AppAction[]) => actions.reduce(feedReducer, getInitialFeedState())

/**
 * Items have no time unless `more` gives one. Their moments are then NaN, every comparison is
 * false and no item is left out as newer than the list.
 */
const item = (feedItemId: string, more: object = {}) => ({ feedItemId, ...more })
const byId = (...items: { feedItemId: string }[]) =>
  Object.fromEntries(items.map((one) => [one.feedItemId, one]))

/**
 * The id 'gone' is listed without a record in `feedItems`, so every page also checks that such ids
 * are skipped. With a count of 2 and a total of 5, a page is the last one from offset 3 on.
 */
const page = (items: { feedItemId: string }[], offset: number, league: object = {}): AppAction => ({
  type: feedActions.GET_FEED_SUCCESS,
  payload: {
    games: {
      9: {
        leagues: {
          7: {
            feedItems: byId(...items),
            searchResults: {
              leagueFeed: {
                feedItemIds: [...items.map(({ feedItemId }) => feedItemId), 'gone'],
                params: { count: 2, offset },
                totalFeedItemCount: '5',
              },
            },
            ...league,
          },
        },
      },
    },
  },
})

const idsOf = (state: ReturnType<typeof after>) =>
  state.leagues?.[7]?.feedItems?.map(({ feedItemId }) => feedItemId)

test('further pages of a feed are added without repeats, and a first page replaces them', () => {
  const first = page([item('e'), item('d')], 0, {
    comments: { 1: { body: 'Hi' } },
    players: { p: {} },
  })
  // Repeats 'd', as happens when a new item has moved the list down between two requests. The
  // repeat must update the held item in its place.
  const second = page([item('d', { eventType: 'message' }), item('c')], 2, {
    comments: { 2: { body: 'Ho' } },
  })
  const state = after(first, second)
  expect(idsOf(state)).toEqual(['e', 'd', 'c'])
  expect(state.leagues?.[7]).toMatchObject({
    comments: { 1: { body: 'Hi' }, 2: { body: 'Ho' } },
    complete: false,
    feedItems: [{}, { eventType: 'message' }, {}],
    playerRanks: { p: {} },
  })
  // 4 + 2 reaches the total of 5, while the second page got only to 2 + 2.
  expect(after(first, second, page([item('a')], 4)).leagues?.[7]?.complete).toBe(true)
  // Offset 0 starts from an empty list, so 'c' is gone.
  expect(idsOf(after(first, second, first))).toEqual(['e', 'd'])
})

const replies = (ids: readonly string[], offset: number): AppAction => ({
  type: feedActions.GET_MESSAGE_COMMENTS_SUCCESS,
  payload: { comments: ids.map((id) => ({ id })), leagueId: '7', messageId: 'm', offset },
})

const repliesOf = (...actions: AppAction[]) =>
  after(...actions).leagues?.[7]?.messageComments?.m?.map(({ id }) => id)

test('pages of replies go to their offsets, and a page beyond the end leaves no gap', () => {
  // The second page covers positions 0 and 1, so only '3' remains of the earlier replies.
  expect(repliesOf(replies(['1', '2', '3'], 0), replies(['a', 'b'], 0))).toEqual(['a', 'b', '3'])
  // Slicing stops at the end of the list, so offset 20 just appends.
  expect(repliesOf(replies(['1'], 0), replies(['2'], 20))).toEqual(['1', '2'])
})

test('replies written since a discussion was opened are counted', () => {
  const opened = {
    type: feedActions.GET_MESSAGE_SUCCESS,
    payload: {
      games: { 9: { leagues: { 7: { messages: { m: { id: 'm', commentCount: 1 } } } } } },
    },
  }
  const countAfter = (ids: readonly string[]) =>
    after(opened, replies(ids, 0)).leagues?.[7]?.messages?.m?.commentCount
  // The larger number wins: the loaded count of 1 against no replies, then two replies against 1.
  expect([countAfter([]), countAfter(['1', '2'])]).toEqual([1, 2])
})

test('the user’s reply shows at once in the feed, in its discussion and in the count', () => {
  const message = item('m', { data: { messageId: 'm' } })
  const answered = { ...message, commentIds: ['1', '2'], totalCommentCount: 2 }
  // Only reply '2' has a record here. Reply '1' is named in `commentIds` alone, so it has to come
  // from the replies already held.
  const posted = {
    type: feedActions.POST_MESSAGE_SUCCESS,
    payload: {
      games: {
        9: {
          leagues: {
            7: {
              comments: { 2: { body: 'Mine', teamId: '4', userId: '8' } },
              feedItems: byId(answered),
              leagueId: '7',
              teams: { 4: { name: 'Aces' } },
            },
          },
        },
      },
      results: { data: { feedItemId: 'm' } },
      users: { 8: { name: 'Ann' } },
    },
  }
  const opened = {
    type: feedActions.GET_MESSAGE_SUCCESS,
    payload: { games: { 9: { leagues: { 7: { messages: [{ commentCount: 1, id: 'm' }] } } } } },
  }
  const { leagues } = after(page([item('e'), message], 0), opened, replies(['1'], 0), posted)
  expect(leagues?.[7]).toMatchObject({
    feedItems: [{ feedItemId: 'e' }, { totalCommentCount: 2 }],
    messageComments: {
      m: [{ id: '1' }, { body: 'Mine', team: { name: 'Aces', user: { name: 'Ann' } } }],
    },
    messages: { m: { commentCount: 2 } },
  })
  // Without 'm' in the feed, the posted item goes on top; above, it was updated in its place.
  expect(idsOf(after(page([item('e')], 0), posted))).toEqual(['m', 'e'])
})

test.each([
  ['the same page again', page([item('e')], 0)],
  ['a reply with empty `games`', { type: feedActions.GET_FEED_SUCCESS, payload: { games: {} } }],
])('%s leaves the slice unchanged', (_, action) => {
  // An empty `games` still counts as present, so this reply reaches the feed's reducer, which
  // finds no game and hands back the held leagues.
  const held = after(page([item('e')], 0))
  expect(feedReducer(held, action)).toBe(held)
})

test('a reply without `games` changes nothing, not even the status', () => {
  const waiting = after({ type: feedActions.GET_FEED_PENDING })
  expect(feedReducer(waiting, { type: feedActions.GET_FEED_SUCCESS, payload: {} })).toBe(waiting)
})
