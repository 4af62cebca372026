/*
 * Checks the feed, leaderboard and editorial loads by the actions they dispatch and the requests
 * they send. A table drives the common case: each row is loaded once with a reply and once
 * without, through the same store. Separate tests cover the editorial list, whose failure does
 * reach the error view, and two feed loads that overlap.
 */
import { getFeedLeague } from '@/domain/feed/selectors'
import { httpRequest } from '@/platform/network/http'
import { contentActions } from '@/store/actionTypes/content'
import { feedActions } from '@/store/actionTypes/feed'
import { leaderboardActions } from '@/store/actionTypes/leaderboard'
import type { AppThunk } from '@/store/types'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { getMixedContent } from './content'
import { getLeagueFeed, getMessage, getMessageComments, postMessage } from './feed'
import { getLeaderboard } from './leaderboard'

const games = { 9: { leagues: { 7: {} } } }
const noReply = new Error('Network request failed')
const feed = { feedType: 'messages', leagueId: '7' }

type Row = readonly [
  name: string,
  thunk: () => AppThunk<Promise<boolean>>,
  request: string,
  reply: object,
  success: string,
  payload: unknown,
]

/**
 * Each request is written out in full, so a parameter that is undefined must be left out, as with
 * the new discussion's parent. The replies' row asks without an offset but expects offset 0 in the
 * payload, which the action fills in.
 */
const ROWS: readonly Row[] = [
  [
    'the feed’s first page loads',
    () => getLeagueFeed(feed),
    'league/feed?feedType=messages&leagueId=7',
    { games },
    feedActions.GET_FEED_SUCCESS,
    { games },
  ],
  [
    'a discussion loads',
    () => getMessage({ leagueId: '7', messageId: '3' }),
    'league/messages?includeResponses=1&leagueId=7&messageId=3',
    { games },
    feedActions.GET_MESSAGE_SUCCESS,
    { games },
  ],
  [
    'a discussion’s first replies load',
    () => getMessageComments({ leagueId: '7', parentMessageId: '3', count: 20, sort: 1 }),
    'league/messagecomments?leagueId=7&parentMessageId=3&count=20&sort=1',
    [{ id: '4' }],
    feedActions.GET_MESSAGE_COMMENTS_SUCCESS,
    { comments: [{ id: '4' }], leagueId: '7', messageId: '3', offset: 0 },
  ],
  [
    'a new discussion is posted without a parent',
    () => postMessage({ leagueId: '7', messageBody: 'Hi', parentFeedItemId: undefined }),
    'league/postmessage?leagueId=7&messageBody=Hi',
    { games },
    feedActions.POST_MESSAGE_SUCCESS,
    { games },
  ],
  [
    'a tournament’s leaderboard loads',
    () => getLeaderboard({ count: 50, siteId: '45' }),
    'leaderboard?count=50&siteId=45',
    { games },
    leaderboardActions.GET_LEADERBOARD_SUCCESS,
    { params: { count: 50, siteId: '45' }, response: { games } },
  ],
]

test.each(ROWS)('%s, or fails quietly', async (_name, thunk, request, reply, success, payload) => {
  // The fake backend is keyed by the path alone: "league/feed?feedType=messages&leagueId=7" gives
  // "league/feed".
  const endpoint = request.split('?')[0] ?? ''
  const { actions, dispatch, getState } = openStore()
  backend({ [endpoint]: reply })
  await dispatch(thunk())
  // This must come before the second dispatch, which sends the request again.
  expect(requests()).toEqual([request])
  expect(actions.at(-1)).toEqual({ type: success, payload })

  // The failure's type is derived from the success type, so both names may differ only in that
  // word. The failure action carries no payload.
  const failure = { type: success.replace('SUCCESS', 'FAILURE') }
  backend({ [endpoint]: noReply })
  await dispatch(thunk())
  expect(actions.at(-1)).toEqual(failure)
  expect(getState().errorState.lastError).toBeNull()
})

test('an editorial list that fails to load shows the error view', async () => {
  const { dispatch, getState } = openStore()
  backend({ 'content/v1/mixed/home': noReply })
  await dispatch(getMixedContent({ slug: 'home', limit: 100, offset: 0 }))
  expect(getState().contentState.status).toBe(contentActions.GET_MIXED_FAILURE)
  expect(getState().errorState.lastError).toBe('ERROR_NETWORK_ERROR')
})

test('if the league changes during a load, only the new league’s feed is kept', async () => {
  const answers: (() => void)[] = []
  const { dispatch, getState } = openStore()
  jest.mocked(httpRequest).mockImplementation(async (url) => {
    // Each request waits until its resolver is called, which lets the test choose the order of the
    // answers.
    await new Promise<void>((resolve) => answers.push(resolve))
    const leagueId = new URL(url).searchParams.get('leagueId') ?? ''
    const body = { games: { 9: { leagues: { [leagueId]: {} } } } }
    const text = async () => JSON.stringify(body)
    return { status: 200, url, headers: { get: () => null }, json: async () => body, text }
  })
  const loads = ['7', '8'].map((leagueId) => dispatch(getLeagueFeed({ ...feed, leagueId })))
  // Waits until both requests are pending. Each turn lets queued work run; answering earlier could
  // miss the second request.
  while (answers.length < 2) await new Promise(setImmediate)
  // The resolvers are called in reverse, so league 8 answers first and league 7's older request
  // answers last. That late answer must not replace the newer league's feed or its status.
  for (const answer of answers.toReversed()) answer()
  await Promise.all(loads)
  expect(getFeedLeague({ ...getState(), leagueId: '8' })).toBeDefined()
  expect(getState().feedState.status).toBe(feedActions.GET_FEED_SUCCESS)
})
