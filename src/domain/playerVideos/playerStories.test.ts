/*
 * Tests which stories are offered for a player or a list of players, and where playback starts.
 * The stories pass through reduceStoryVideosResponse first, so the selectors get the same shape as
 * in the store. Each case starts from week 5 and changes only what its name mentions.
 */
import { getPlayerStoryVideos, getStoryPlaylists } from './playerStories'
import { reduceStoryVideosResponse } from './videos'

interface Story {
  readonly id: string
  readonly persons: readonly string[]
  readonly show?: string
  readonly week?: string
}

/**
 * Months count from 0, so this is in September. It also serves as the current time for the
 * reducer, so no story is over a day old and none is left out for its age.
 */
const NOON = Date.UTC(2031, 8, 10, 12)

/** Stories are published one minute apart. */
const publish = (...stories: readonly Story[]) =>
  reduceStoryVideosResponse(
    stories.map(({ id, persons, show = '', week = '' }, index) => ({
      mcpPlaybackId: id,
      publishDate: new Date(NOON + index * 60_000).toISOString(),
      seriesTitle: show,
      tags: persons.map((personId) => ({ personId, week })),
    })),
    NOON,
  )

/**
 * In week 5, club 1 is still waiting for kickoff while club 2 is already playing. In week 6, club
 * 1 has another game ahead, so a story for week 5 is hidden there because of its week and not
 * because of a kickoff.
 */
const qorState = {
  qorSchedule: { 2031: { 5: ['g1', 'g2'], 6: ['g3'] } },
  qorGames: {
    g1: { gameStatus: 'pre_game', homeTeam: { qorTeamId: '1' } },
    g2: { gameStatus: 'active_game', homeTeam: { qorTeamId: '2' } },
    g3: { gameStatus: 'pre_game', homeTeam: { qorTeamId: '1' } },
  },
}
const inWeek5 = { qorState, season: '2031', week: 5 }
const ann = { qorGlobalEntityId: 'ann', qorTeamId: '1' }

describe('current stories of a player:', () => {
  const about = { persons: ['ann'] }
  // The order of publication is also the expected order of the playlist. Two spellings of one
  // show's name check that letter case doesn't matter.
  const playerVideosState = publish(
    { ...about, id: 'film', show: 'Film Room' },
    { ...about, id: 'week 5', show: 'Sideline', week: '5' },
    { ...about, id: 'sideline', show: 'SIDELINE' },
  )

  test.each([
    ['stories of the week show until kickoff', {}, ['film', 'week 5', 'sideline']],
    ['stories of another week don’t show', { week: 6 }, ['film', 'sideline']],
    [
      'stories of the week don’t show after kickoff',
      { player: { ...ann, qorTeamId: '2' } },
      ['film', 'sideline'],
    ],
    [
      'a player without a club has no stories of the week',
      { player: { ...ann, qorTeamId: '' } },
      ['film', 'sideline'],
    ],
    [
      'names of shows match in any letter case',
      { includeShowNames: ['Sideline'] },
      ['week 5', 'sideline'],
    ],
    [
      'a show’s name with an extra space doesn’t match',
      { includeShowNames: ['Other', ' Film Room'] },
      undefined,
    ],
    ['without a player there are no stories', { player: undefined }, undefined],
  ])('%s', (_name, changed, expected) => {
    // `changed` comes last so that a row can replace any default, even the player with undefined.
    const stories = getPlayerStoryVideos({ ...inWeek5, player: ann, playerVideosState, ...changed })
    // Without stories the selector gives null, which the optional chaining turns into the expected
    // undefined.
    expect(stories?.playlist.map(({ id }) => id)).toEqual(expected)
  })

  // The playlist is film, week 5, sideline. With film and sideline watched, the first gap is at
  // index 1, even though a later story has been watched.
  test.each([
    ['the first unwatched one', { film: 1, sideline: 1 }, { allWatched: false, index: 1 }],
    [
      'the first one again if all are watched',
      { film: 1, sideline: 1, 'week 5': 1 },
      { allWatched: true, index: 0 },
    ],
    ['the first one if none is watched', {}, { allWatched: false, index: 0 }],
  ])('playback starts with %s', (_name, watchedStoryVideos, expected) => {
    const videos = { ...playerVideosState, watchedStoryVideos }
    const stories = getPlayerStoryVideos({ ...inWeek5, player: ann, playerVideosState: videos })
    expect(stories).toMatchObject(expected)
  })
})

describe('the stories of a list of players', () => {
  const cat = { qorGlobalEntityId: 'cat' }
  const playerState = { players: { 1: ann, 2: { qorGlobalEntityId: 'bob' }, 3: cat } }
  // Cat's first story is watched, so her own playback starts at index 1, with c2.
  const playerVideosState = {
    ...publish(
      { id: 'a', persons: ['ann'] },
      { id: 'c1', persons: ['cat'] },
      { id: 'c2', persons: ['cat'] },
    ),
    watchedStoryVideos: { c1: 1 },
  }

  // In the first row Ann's playlist takes index 0 and Bob has no stories, so Cat's lands at index
  // 1 although she is third in the list. In the last row no list can be built, so the result is
  // Cat's flat playlist without a `playlistIndex`.
  test.each([
    [
      'are played from the chosen player’s on; players without any are left out',
      ['1', '2', '3'],
      [['a'], ['c1', 'c2']],
      1,
    ],
    ['are played from the first on if the chosen player isn’t listed', ['1', '2'], [['a']], 0],
    ['are the chosen player’s if nobody in the list has any', ['2'], ['c1', 'c2'], undefined],
  ])('%s', (_name, playerIds, playlists, playlistIndex) => {
    const current = { ...inWeek5, playerState, playerVideosState }
    const found = getStoryPlaylists({ ...current, player: cat, playerIds })
    // An entry with an id is a story of a flat playlist; otherwise it is a whole playlist of one
    // player.
    const ids = found?.playlist.map((entry) => ('id' in entry ? entry.id : entry.map((s) => s.id)))
    expect([ids, found?.playlistIndex, found?.index]).toEqual([playlists, playlistIndex, 1])
  })
})
