/*
 * Loads story videos at a fixed time and checks the request and the list kept in the store.
 */
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { getStoryVideos } from './playerStories'

beforeAll(() => {
  jest.useFakeTimers()
  jest.setSystemTime(new Date(2026, 9, 12, 14, 37, 42, 518))
})
afterAll(() => jest.useRealTimers())

const STORIES = 'content/v1/videos/stories'

test('stories of the last seven days load; the start is rounded to a minute', async () => {
  backend({ [STORIES]: { items: [{ mcpPlaybackId: 'a', tags: [{ personId: 'ANN' }] }, null] } })
  const { dispatch, getState } = openStore()
  await dispatch(getStoryVideos())
  // The clock stands at 14:37:42.518 on 12 October, so seven days back, without the seconds, is
  // 14:37 on 5 October.
  const since = new Date(2026, 9, 5, 14, 37).toISOString()
  expect(requests()).toEqual([
    `${STORIES}?availableTo=Razedod+Backend&publishTimestampStart=${since}&publishedTo=Razedod`,
  ])
  // The null item is left out, so one story remains.
  expect(getState().playerVideosState.storyVideos).toMatchObject([{ id: 'a' }])
})

test.each([
  ['an answer without stories empties the list', {}, []],
  ['a failure keeps the last list', 500, [{ id: 'a' }]],
])('%s', async (_name, answer, kept) => {
  const { dispatch, getState } = openStore()
  backend({ [STORIES]: { items: [{ mcpPlaybackId: 'a' }] } })
  await dispatch(getStoryVideos())
  // The first load has filled the list with 'a'; this answer decides whether it stays.
  backend({ [STORIES]: answer })
  await dispatch(getStoryVideos())
  expect(getState().playerVideosState.storyVideos).toMatchObject(kept)
})
