/*
 * Checks which stories are grouped, how groups are ordered and where playback starts. The sample
 * stories pass through the real reducer into the state of a sample team, and the selector then
 * reads them at a fixed time. Groups are compared by id, which is the sorted ids of their players
 * joined by commas.
 */
import { getPlaylists } from '@/components/player/storyGroups'
import { reduceStoryVideosResponse } from '@/domain/playerVideos/videos'
import { openTeamWeek } from '@/testing/league/sampleTeamWeek'
import { HOUR } from '@/util/durations'
import { getPlayerStoryGroups } from './playerStoryGroups'

/**
 * Fixed, so that ages are exact. The story of 24 hours lies right on the limit and is dropped,
 * since a story must be newer than that.
 */
const NOW = Date.UTC(2031, 8, 10, 12)

/**
 * Makes a story in the form of a server reply. The playback id becomes the id of the video, and
 * the series title the name of its show.
 */
const story = (id: string, hoursAgo: number, playerIds: readonly number[], show = 'Film Room') => ({
  mcpPlaybackId: id,
  publishDate: new Date(NOW - hoursAgo * HOUR).toISOString(),
  seriesTitle: show,
  tags: playerIds.map((playerId) => ({ personId: `person-${playerId}` })),
})

// 11 to 16 are players of the team, 10 is a free agent, and 99 is unknown.
const STORIES = [
  story('a day old', 24, [11]),
  story('quick', 9, [11]),
  story('quick again', 3, [11]),
  story('both', 8, [10, 12]),
  story('both again', 1, [12, 10]),
  story('free', 1, [10]),
  story('stranger', 1, [99]),
  story('west', 2, [13], 'Sideline'),
]

/**
 * Watched ids become keys with a time. The selector only asks whether there is one.
 */
const groupsOf = async (filter = {}, watched: readonly string[] = []) => {
  const { getState } = await openTeamWeek()
  const state = getState()
  const playerVideosState = {
    ...state.playerVideosState,
    ...reduceStoryVideosResponse(STORIES, NOW),
    watchedStoryVideos: Object.fromEntries(watched.map((id) => [id, NOW])),
  }
  return getPlayerStoryGroups({ ...state, playerVideosState }, filter, NOW)
}

type Groups = Awaited<ReturnType<typeof groupsOf>>

const idsOf = (groups: Groups) => groups.map(({ id }) => id)

// The newest stories of the three own groups are 1, 2 and 3 hours old, which gives the first
// order. Player 10 alone is also 1 hour old but comes last, because own players go before newer
// stories. The leading space in “ Sideline” matches no show, so 13 is missing there.
test.each([
  ['stories about the user’s players, newest first', {}, [], ['10,12', '13', '11']],
  [
    'stories of given shows, whose names may differ in capitals but not in spaces',
    { includeShowNames: ['film room', ' Sideline'] },
    [],
    ['10,12', '11'],
  ],
  ['stories about all players', { includeOffTeamPlayers: true }, [], ['10,12', '13', '11', '10']],
  ['watched groups at the end', {}, ['both', 'both again'], ['13', '11', '10,12']],
])('the row shows %s', async (_name, filter, watched, ids) => {
  expect(idsOf(await groupsOf(filter, watched))).toEqual(ids)
})

// The columns are the tapped position, the index of the first video to play, and the first video
// of each playlist.
test.each([
  ['a group’s unwatched stories, then the next unwatched groups', 1, 1, ['quick', 'free']],
  ['a watched group from its start', 3, 0, ['west']],
])('a tap plays %s', async (_name, position, index, firstIds) => {
  const groups = await groupsOf({ includeOffTeamPlayers: true }, ['quick', 'west'])
  // The group of 11 stays among the unwatched, because just one of its two stories is watched.
  expect(idsOf(groups)).toEqual(['10,12', '11', '10', '13'])
  const { playlist, ...start } = getPlaylists(groups, position)
  expect(start).toEqual({ index, playlistIndex: 0 })
  // Position 1 is the group of 11. Its watched “quick” stays in the playlist, and index 1 starts
  // at “quick again”. The watched group 13 is not queued after “free”.
  expect(playlist.map(([first]) => first?.id)).toEqual(firstIds)
})

// The id still reads “10,12”, as it is made before own players are moved to the front.
test('the user’s own player comes first in a group, and is named during its stories', async () => {
  const [both] = await groupsOf()
  expect(both?.players.map(({ playerId }) => playerId)).toEqual(['12', '10'])
  expect(both?.videos).toMatchObject([
    { id: 'both', onTeam: true, playerId: 'person-12' },
    { id: 'both again', onTeam: true, playerId: 'person-12' },
  ])
})
