/*
 * Wires a real `Playback` to a mocked engine and a mocked host, so that tests can drive playback
 * and check the calls on both sides. `openFakePlayer` attaches the engine, announces it as ready
 * and awaits `begin` before it returns. The `request` function it returns makes load requests from
 * a fixed playlist of three videos.
 */
import type { LoadRequest, VideoPlayerEngine } from '@/video/engines/engine'
import { EVENTS } from '@/video/framework/events'
import { Playback } from '@/video/framework/Playback'
import type { PlaybackHost } from '@/video/framework/playbackHost'
import { NowPlayingStoreInstance } from '@/video/nowPlaying/NowPlayingStore'
import type { VideoItem } from '@/video/videoItem'

const VIDEOS: readonly VideoItem[] = ['One', 'Two', 'Three'].map((title) => ({
  durationSecs: 120,
  title,
  url: `/${title}.webm`,
}))

export const createFakeEngine = (): jest.Mocked<VideoPlayerEngine> => ({
  load: jest.fn(),
  mute: jest.fn(),
  pause: jest.fn(),
  resume: jest.fn(),
  seek: jest.fn(),
  setCaptionsVisibility: jest.fn(),
  setFullscreen: jest.fn(),
  setPlaybackRate: jest.fn(),
  setVolume: jest.fn(),
  unmute: jest.fn(),
})

type Settings = Pick<PlaybackHost, 'audio' | 'casting' | 'live' | 'loop' | 'onPlaylistFinished'>

const createHost = () => ({
  close: jest.fn(),
  load: jest.fn<void, [{ readonly currentVideoIndex: number }]>(),
  mute: jest.fn(),
  onError: jest.fn(),
  pause: jest.fn(),
  ready: jest.fn(),
  replay: jest.fn(),
  resume: jest.fn(),
  setAutoPlayNext: jest.fn(),
  setFullscreen: jest.fn(),
  start: jest.fn(),
  unmute: jest.fn(),
})

/** A player whose engine is ready; its host pauses and resumes it, like `PlayerShell`. */
export const openFakePlayer = async (settings: Settings = {}) => {
  const engine = createFakeEngine()
  const host = createHost()
  const nowPlayingStore = new NowPlayingStoreInstance()
  const playback = new Playback({ ...host, ...settings, nowPlayingStore })
  // Set only now because it needs `playback`. The spread above copied the mock functions
  // themselves, so this implementation also takes effect in the host that `playback` holds.
  host.pause.mockImplementation(() => playback.pause())
  host.resume.mockImplementation(() => playback.resume())
  playback.attachEngine(engine)
  playback.eventEmitter.emitAndSave({
    data: { frameworkType: 'player' },
    type: EVENTS.COMPONENT.COMPONENT_READY,
  })
  await playback.begin()
  // An index outside 0 to 2 still gives a request: `request(3)` has the index 3 and an empty
  // video.
  const request = (index: number): LoadRequest => ({
    currentVideo: VIDEOS[index] ?? {},
    currentVideoIndex: index,
    playlist: VIDEOS,
  })
  return { engine, host, nowPlayingStore, playback, request }
}
