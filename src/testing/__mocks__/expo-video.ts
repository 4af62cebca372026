/**
 * Stands in for a video player: the playback methods are mocks that change nothing, and listeners
 * hear only what a test passes to `emit`.
 */
type Hear = (event: unknown) => void

/** A player that shows nothing. Tests report its events with `emit`. */
class VideoPlayer {
  readonly availableSubtitleTracks = []
  currentTime = 0
  readonly currentOffsetFromLive = 0
  readonly duration = 0
  readonly isLive = false
  muted = false
  playbackRate = 1
  readonly status = 'idle'
  volume = 1
  readonly pause = jest.fn()
  readonly play = jest.fn()
  readonly release = jest.fn()
  readonly replace = jest.fn()
  readonly seekBy = jest.fn()
  private readonly listeners = new Map<string, Hear>()

  addListener(name: string, hear: Hear) {
    // Each name has one listener: a second one replaces the first, and either one's `remove` then
    // drops whichever is current.
    this.listeners.set(name, hear)
    return { remove: () => this.listeners.delete(name) }
  }

  emit(name: string, event?: unknown) {
    this.listeners.get(name)?.(event)
  }
}

export const createVideoPlayer = () => new VideoPlayer()
export const VideoView = () => null
