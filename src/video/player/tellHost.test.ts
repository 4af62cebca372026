/*
 * Runs `tellHost` on pairs of player states and compares what each of the two callbacks received.
 * The states build on one another, so a change to `kick` also reaches `caught` and `alone`.
 */
import { getInitialPlayerState } from '../framework/playerState'
import { tellHost } from './tellHost'

const playlist = [{ mcpID: 'kick' }, { mcpID: 'catch' }]
const nothing = getInitialPlayerState({})
const kick = { ...nothing, currentVideo: playlist[0], currentVideoIndex: 0, playlist }
const caught = { ...kick, currentVideo: playlist[1], currentVideoIndex: 1 }
/**
 * With a single entry, even the first video is reported to `onVideoChange`, though not to
 * `onStateChange`.
 */
const alone = { ...kick, playlist: playlist.slice(0, 1) }

test.each([
  ['nothing about the first of several videos', nothing, kick, [], []],
  ['about the only video', nothing, alone, [], [0]],
  ['about the next video', kick, caught, ['catch'], [1]],
  ['nothing about other changes', kick, { ...kick, playing: true }, [], []],
  ['about the playlist’s end', caught, { ...caught, endOfPlaylist: true }, [], [-1]],
  ['nothing when the last video starts again', { ...caught, endOfPlaylist: true }, caught, [], []],
])('a host is told %s', (_name, prevState, state, videos, places) => {
  const [onStateChange, onVideoChange] = [jest.fn(), jest.fn()]
  // `loop` must be false here: it defaults to true, and the playlist's end would then go
  // unreported.
  tellHost({ prevState, state }, { loop: false, onStateChange, onVideoChange })
  expect(onStateChange.mock.calls.map(([{ currentVideo }]) => currentVideo.mcpID)).toEqual(videos)
  expect(onVideoChange.mock.calls.map(([{ currentVideoIndex }]) => currentVideoIndex)).toEqual(
    places,
  )
})
