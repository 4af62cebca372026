/*
 * Checks which shows are made from recent stories, their order, their pictures and what a tap
 * plays. The stories go through the same reducer as a server response, and the tests differ mainly
 * in which ids count as watched. All ages are relative to one fixed time, so the results don't
 * depend on the clock.
 */
import { getPlaylists } from '@/components/player/storyGroups'
import { reduceStoryVideosResponse } from '@/domain/playerVideos/videos'
import { HOUR } from '@/util/durations'
import { getStoryShows } from './storyShows'

const NOW = Date.UTC(2031, 8, 10, 12)

const story = (mcpPlaybackId: string, seriesTitle: string, hoursAgo: number) => ({
  mcpPlaybackId,
  publishDate: new Date(NOW - hoursAgo * HOUR).toISOString(),
  seriesTitle,
  tags: [{ personId: `in ${mcpPlaybackId}` }],
  thumbnail: { thumbnailUrl: `${mcpPlaybackId}.png` },
})

/**
 * The story without a series title and the one from 25 hours ago must not appear. A date that
 * can't be parsed counts as `now` in the age check but as 0 in the sort, so 'Undated' is shown,
 * behind the other unwatched shows.
 */
const { storyVideos } = reduceStoryVideosResponse(
  [
    story('film 1', 'Film Room', 5),
    story('film 2', 'Film Room', 4),
    story('wire', 'Waiver Wire', 3),
    story('sideline', 'Sideline', 2),
    story('nameless', '', 1),
    story('stale', 'Sideline', 25),
    { ...story('undated', 'Undated', 0), publishDate: 'soon' },
  ],
  NOW,
)

const showsAfter = (...watched: readonly string[]) =>
  getStoryShows(
    { storyVideos, watchedStoryVideos: Object.fromEntries(watched.map((id) => [id, NOW])) },
    NOW,
  )

const namesOf = (shows: ReturnType<typeof showsAfter>) => shows.map(({ showName }) => showName)

test('shows are sorted by their newest story, and watched shows come last', () => {
  // The newest stories are 2, 3 and 4 hours old, in this order.
  expect(namesOf(showsAfter())).toEqual(['Sideline', 'Waiver Wire', 'Film Room', 'Undated'])
  // Only 'Waiver Wire' is still unwatched, so it moves ahead of 'Sideline', although its story is
  // an hour older.
  expect(namesOf(showsAfter('sideline', 'film 1', 'film 2', 'undated'))).toEqual([
    'Waiver Wire',
    'Sideline',
    'Film Room',
    'Undated',
  ])
  expect(getStoryShows({}, NOW)).toEqual([])
})

test.each([
  ['its first story', [], 'film 1.png', false],
  ['its first unwatched story', ['film 1'], 'film 2.png', false],
  ['its first story again once all are watched', ['film 1', 'film 2'], 'film 1.png', true],
])('the picture of a show is from %s', (_name, ids, imageUrl, watched) => {
  const film = showsAfter(...ids).find(({ showName }) => showName === 'Film Room')
  expect(film).toMatchObject({ imageUrl, watched })
})

test.each([
  [
    'a show from its first unwatched story, and then the later unwatched shows',
    'Film Room',
    1,
    ['film 1', 'undated'],
  ],
  [
    'a watched show from its start, and then the later watched shows',
    'Sideline',
    0,
    ['sideline', 'wire'],
  ],
])('a tap plays %s', (_name, showName, index, firstIds) => {
  // 'Film Room' still has `film 2` to watch, so it comes first, then 'Undated', and then the
  // watched 'Sideline' and 'Waiver Wire'.
  const shows = showsAfter('film 1', 'sideline', 'wire')
  const { playlist, ...start } = getPlaylists(shows, namesOf(shows).indexOf(showName))
  expect(start).toEqual({ index, playlistIndex: 0 })
  // This compares just the first video of each show in the playlist. 'Film Room' keeps `film 1`
  // there, and the start index 1 skips it.
  expect(playlist.map(([first]) => first)).toMatchObject(
    firstIds.map((id) => ({ id, playerId: `in ${id}` })),
  )
})

// Each call filters the stories into a new array, so this only holds if the memo compares contents
// and not references. `toBe` checks for the identical array.
test('the list stays the same array until the stories or the watched ones change', () => {
  const shows = showsAfter('film 1')
  expect(
    getStoryShows(
      { storyVideos: [...storyVideos], watchedStoryVideos: { 'film 1': NOW } },
      NOW + 1,
    ),
  ).toBe(shows)
})
