/*
 * Runs `getDockView` on a player state and an item, and compares the part of the result that the
 * case is about. `toMatchObject` ignores fields that a case doesn't name.
 */
import type { VideoState } from '../nowPlaying/NowPlayingStore'
import { getDockView } from './dockView'

const FILM = { mcpID: 'opening-night', title: 'Opening night' }
/**
 * Progress needs both a time above 0 and a duration: this state gives 30 of 60, while a duration
 * alone gives `null`.
 */
const HALF_WAY: VideoState = { currentTime: 30, duration: 60, playing: true }

test.each<[string, VideoState, typeof FILM | undefined, object]>([
  [
    'a film',
    HALF_WAY,
    FILM,
    { canPause: true, progress: { max: 60, value: 30 }, title: FILM.title },
  ],
  ['a film that hasn’t started', { duration: 60 }, FILM, { canPause: true, progress: null }],
  ['an ad', { ...HALF_WAY, adShowing: true }, FILM, { canPause: false, title: 'Ad' }],
  ['a live stream', { live: true }, FILM, { canPause: false, progress: { max: 1, value: 1 } }],
  [
    'a live stream that can be stopped',
    { live: true, videoPlayerProps: { enableTheoPlayer: true } },
    FILM,
    { canPause: true },
  ],
  ['a placeholder', HALF_WAY, { ...FILM, mcpID: 'dummyvideoconfig' }, { canPause: false }],
  [
    'a film that can’t be played',
    { ...HALF_WAY, failure: 'It is gone.' },
    FILM,
    { canPause: false, progress: null, title: 'It is gone.' },
  ],
  ['no title without a film', {}, undefined, { canPause: true, progress: null, title: undefined }],
])('the strip of a docked player shows %s', (_name, player, item, view) =>
  expect(getDockView(player, item)).toMatchObject(view),
)

test('live audio can be stopped, and audio keeps its title during an ad', () => {
  // The third argument marks the player as audio, which makes live playback stoppable. During an
  // ad, audio shows an empty bar and its own title, where a film shows a full bar and 'Ad'.
  expect(getDockView({ live: true }, FILM, true)).toMatchObject({ canPause: true })
  expect(getDockView({ adShowing: true }, FILM, true)).toMatchObject({
    progress: { value: 0 },
    title: FILM.title,
  })
})
