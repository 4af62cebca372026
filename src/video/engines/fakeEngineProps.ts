import type { EventEmitter } from '../framework/EventEmitter'
import type { EngineProps } from './engine'

/** For tests: what an engine is told before its first video. */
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
