import type { EngineProps } from '@/video/engines/engine'
import type { EventEmitter } from '@/video/framework/EventEmitter'

/** An engine’s properties before its first video. */
export const createEngineProps = (eventEmitter: EventEmitter): EngineProps => ({
  adCurrentTime: undefined,
  adShowing: false,
  audio: false,
  autoplay: true,
  closedCaptionVisible: false,
  currentVideo: undefined,
  enableBackgroundAudioMode: false,
  endOfPlaylist: false,
  eventEmitter,
  fullscreen: false,
  live: false,
  muted: false,
  nowPlayingStore: undefined,
  playing: false,
  playlistStarted: false,
  ref: null,
  replay: jest.fn(),
  started: false,
  volume: 1,
})
