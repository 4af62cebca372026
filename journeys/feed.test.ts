/** @jest-environment node */

import {
  getFeedNews,
  getLeagueFeed,
  getMessage,
  getMessageComments,
  postMessage,
} from '@/api/vuzazad/actions/feed'
import { COUNT_PER_FETCH, FEED_TYPES } from '@/domain/feed/feedTypes'
import { getFeedLeague, getMessageComments as getReplies } from '@/domain/feed/selectors'
import { HOUR } from '@/util/durations'
import { MAIN_USER } from '../server/leagues/owners'
import { openLeague } from './support/openLeague'

/**
 * The tests move the clock on from this moment with jest's timers, so the times of their messages
 * follow one another without any real waiting.
 */
const SUNDAY = { week: 7, day: 'Sunday', time: '12:00' } as const
const feedType = FEED_TYPES.ALL.value

/**
 * Both the world and the sign-in happen once, and the tests await the same promise. Messages that
 * one test posts are therefore still in the league for the next one, which is why the tests begin
 * with a reload and compare with the league's own feed instead of fixed lists.
 */
const opened = openLeague(SUNDAY).then(async (world) => {
  await world.signIn(MAIN_USER.email)
  const [league] = world.leagues.leaguesOf(MAIN_USER.userId)
  if (!league) throw new Error('The user has no league')
  const leagueId = league.id
  // A function, because a dispatch can replace the state; a value read earlier would go stale.
  const held = () => getFeedLeague({ ...world.getState(), leagueId })
  // Posts through the app as the signed-in user, then looks the item up by its exact text. Texts
  // must differ between calls, or an earlier item could be found. The result is undefined if the
  // feed holds no item with that text.
  const write = async (messageBody: string, parent: object = {}) => {
    await world.dispatch(postMessage({ leagueId, messageBody, ...parent }))
    const { feedItems = [] } = held() ?? {}
    return feedItems.find(({ data }) => data.body === messageBody)
  }
  const reload = () => world.dispatch(getLeagueFeed({ feedType, leagueId }))
  return { ...world, held, league, leagueId, reload, write }
})

test.each([
  ['a few', 4],
  ['more than a page of', 2 * COUNT_PER_FETCH + 3],
])(
  'the feed lists older messages once and in order, even if %s new messages arrive with each page',
  async (_, count) => {
    const { dispatch, held, league, leagueId, leagues, reload } = await opened
    await reload()
    const isDiscussion = ({ parentId }: (typeof league.feed)[number]) => parentId === null
    // Taken before the loop posts anything. The final comparison thus also proves that messages
    // which arrive during paging don't slip into the list.
    const expected = league.feed.filter(isDiscussion).map(({ id }) => id)
    const [other] = league.teams.filter(({ ownerUserId }) => ownerUserId !== MAIN_USER.userId)

    // Each round loads one page, until the store marks the feed as complete. The limit of 20 turns
    // paging that makes no progress into a failure instead of an endless loop.
    for (let pages = 1; !held()?.complete; pages++) {
      expect(pages).toBeLessThan(20)
      for (let index = 0; index < count; index++) {
        jest.advanceTimersByTime(1000)
        const userId = other?.ownerUserId ?? ''
        leagues.postMessage({ leagueId, userId, body: `Message ${index} of page ${pages}` })
      }
      // The offset counts the items that the app holds, while the league's list has grown at its
      // new end. With 4 messages per round, older messages are 8 places further down by the second
      // load than this number suggests.
      const offset = held()?.feedItems?.length
      const page = { count: COUNT_PER_FETCH, feedType, leagueId, offset }
      // Two loads at once, since lists often report their end twice.
      await Promise.all([dispatch(getLeagueFeed(page)), dispatch(getLeagueFeed(page))])
    }
    // The league keeps its feed oldest first and the app shows it newest first, hence the
    // reversal. Equality of the whole lists rules out gaps, duplicates and a wrong order together.
    expect(held()?.feedItems?.map(({ feedItemId }) => feedItemId)).toEqual(expected.toReversed())
  },
)

test.each([
  ['a few', 4, 1],
  ['more than a page of', COUNT_PER_FETCH, 2],
])(
  '%s new messages appear above the list, in order with the user’s own post',
  async (_, count, pages) => {
    const { dispatch, held, league, leagueId, leagues, network, reload, write } = await opened
    await reload()
    const offset = held()?.feedItems?.length
    // Asks for a second page, so that there are older items below the first one which the news
    // must leave in place.
    await dispatch(getLeagueFeed({ count: COUNT_PER_FETCH, feedType, leagueId, offset }))
    const idsHeld = () => (held()?.feedItems ?? []).map(({ feedItemId }) => feedItemId)
    const before = idsHeld()
    const [other] = league.teams.filter(({ ownerUserId }) => ownerUserId !== MAIN_USER.userId)
    const sayMore = () => {
      for (let index = 0; index < count / 2; index++) {
        jest.advanceTimersByTime(1000)
        leagues.postMessage({ leagueId, userId: other?.ownerUserId ?? '', body: `News ${index}` })
      }
    }
    sayMore()
    // The count is part of the text, so each case finds its own post and not that of the case
    // before. The post falls between two batches by somebody else.
    await write(`What ${count} news?`)
    sayMore()

    let asked = 0
    // Counts the feed requests without delaying them. In the second case, the two halves and the
    // user's post are more than a page, so one request can't reach back to the oldest new message
    // and a second is expected.
    network.travel(({ path }) => {
      if (path.endsWith('league/feed')) asked += 1
      return {}
    })
    await dispatch(getFeedNews({ feedType, leagueId }))
    // Replaces the counting hook, which would otherwise stay in place for the tests that follow.
    network.travel(() => ({}))
    expect(asked).toBe(pages)
    const all = league.feed.filter(({ parentId }) => parentId === null).map(({ id }) => id)
    // The list may end before the league's oldest message, so it is compared with equally many of
    // the newest ones. A gap between the news and the older items would shift the ids and fail
    // here.
    expect(idsHeld()).toEqual(all.toReversed().slice(0, idsHeld().length))
    expect(idsHeld().slice(-before.length)).toEqual(before)
  },
)

test('a message and its reply appear at once and stay after a reload, and others reply later', async () => {
  const { dispatch, getState, held, leagueId, reload, write } = await opened
  await reload()
  const message = await write('Who starts tonight?')
  // Compares identity: the item found by its text has to be the very one at the top of the list.
  expect(held()?.feedItems?.[0]).toBe(message)
  const { messageId = '' } = message?.data ?? {}
  await dispatch(getMessage({ leagueId, messageId }))
  await write('My kicker does.', { parentMessageId: messageId })
  const repliesShown = () =>
    getReplies({ ...getState(), leagueId, messageId }).map(({ body }) => body)
  expect(repliesShown()).toEqual(['My kicker does.'])
  // The count is read from the opened message, which is kept apart from the feed's items. That is
  // why the message is loaded before the reply is written.
  expect(held()?.messages?.[messageId]?.commentCount).toBe(1)

  // An hour gives the others time to reply; without it, the user's own reply could be the sole
  // one.
  jest.advanceTimersByTime(HOUR)
  await reload()
  const thread = { count: 20, leagueId, parentMessageId: messageId, sort: 1 } as const
  await dispatch(getMessageComments(thread))
  expect(repliesShown()).toContain('My kicker does.')
  expect(repliesShown().length).toBeGreaterThan(1)
  const reloaded = held()?.feedItems?.find(({ data }) => data.messageId === messageId)
  // The feed's count and the loaded thread have to agree, which requires that all replies fit into
  // the 20 asked for above.
  expect(reloaded?.totalCommentCount).toBe(repliesShown().length)
})
