/*
 * Runs actions through the reducer and checks what it stores: stories filed by person and club,
 * videos of games filed by week, and the times at which stories were watched. The clock is fixed,
 * because the reducer compares ages with the current time.
 */
import { playerActions } from '@/store/actionTypes/player'
import type { AppAction } from '@/store/types'
import { HOUR } from '@/util/durations'
import { getInitialPlayerVideosState, playerVideosReducer } from './playerVideosSlice'

const NOON = Date.UTC(2026, 9, 25, 12)

beforeAll(() => {
  jest.useFakeTimers()
  jest.setSystemTime(NOON)
})
afterAll(() => jest.useRealTimers())

const after = (...actions: AppAction[]) =>
  actions.reduce(playerVideosReducer, getInitialPlayerVideosState())

/**
 * Ages are given in hours before the fixed time, so a story's distance from the limit of one day
 * is plain to see.
 */
const story = (mcpPlaybackId: string, hoursAgo: number, tags: readonly object[]) => ({
  mcpPlaybackId,
  publishDate: new Date(NOON - hoursAgo * HOUR).toISOString(),
  tags,
})

test('each player and club gets its stories of a week, and others for a day, oldest first', () => {
  const ann = { personId: 'ANN' }
  const { playerStoryVideos, storyVideos } = after({
    type: playerActions.GET_VUZAZAD_STORY_VIDEOS_SUCCESS,
    payload: [
      story('new', 1, [ann, { teamId: 'Club' }]),
      story('stale', 25, [ann]),
      story('of the week', 50, [ann, { week: 7 }]),
    ],
  })
  // The full list keeps the stale story; only the lists for each person and club leave it out. At
  // 25 hours it is past the limit of a day, while the one from 50 hours ago stays because it
  // belongs to a week.
  expect(storyVideos?.map(({ id }) => id)).toEqual(['of the week', 'stale', 'new'])
  expect(playerStoryVideos?.ann).toMatchObject([
    { id: 'of the week', playerId: 'ann' },
    { id: 'new', playerId: 'ann' },
  ])
  // Club ids keep their capitals, unlike those of persons. Stories filed under a club carry no
  // `playerId`.
  expect(playerStoryVideos?.Club?.map(({ id, playerId }) => [id, playerId])).toEqual([
    ['new', undefined],
  ])
})

test('videos of games are stored by week, with the people and the play in them', () => {
  const scenes = (week: number, ...items: object[]): AppAction => ({
    type: playerActions.GET_PLAYER_VIDEOS_SUCCESS,
    payload: { params: { week }, response: { items } },
  })
  const tags = [{ personId: 'ANN' }, { slug: 'touchdown-vc', title: 'Touchdowns' }]
  // The second reply for week 3 has only video a, so b must survive from the first. The empty
  // reply for week 4 still has to leave an entry, which marks the week as loaded.
  const state = after(
    scenes(3, { id: 'a' }, { id: 'b', playIds: ['p1', 'p2'], tags }),
    scenes(3, { id: 'a', title: 'Again' }),
    scenes(4),
  )
  expect(state.videos).toMatchObject({
    4: {},
    3: { a: { title: 'Again' }, b: { category: 'Touchdowns', personIds: ['ann'], playIds: 'p1' } },
  })
})

test('a watched story is remembered for a week', () => {
  const watch = (storyVideoId: string): AppAction => ({
    type: playerActions.SET_WATCHED_STORY_VIDEO_SUCCESS,
    payload: { storyVideoId },
  })
  // 168 hours are exactly a week. An entry must be younger than that to stay, so `old` goes and
  // `recent` remains.
  const before = {
    ...getInitialPlayerVideosState(),
    watchedStoryVideos: { old: NOON - 168 * HOUR, recent: NOON - 167 * HOUR },
  }
  expect(playerVideosReducer(before, watch('new')).watchedStoryVideos).toEqual({
    new: NOON,
    recent: NOON - 167 * HOUR,
  })
})
