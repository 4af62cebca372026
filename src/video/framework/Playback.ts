import { shallowEqual } from 'react-redux'
import { currentAppState, onAppStateChange } from '@/platform/system/appState'
import { doesExist } from '@/util/values'
import type { ErrorReport, LoadRequest, VideoPlayerEngine } from '../engines/engine'
import type { NowPlayingStoreInstance, VideoState } from '../nowPlaying/NowPlayingStore'
import { Absence } from './Absence'
import { ControlsStore } from './ControlsStore'
import { CONTROLS_LISTENERS } from './controlsListeners'
import { displayTimeToCurrentTime, toDisplayCurrentTime } from './displayTime'
import { EventEmitter } from './EventEmitter'
import { EVENTS, MAX_ERROR_RETRIES } from './events'
import { PLAYER_LISTENERS } from './playerListeners'
import { getInitialPlayerState, type PlayerState } from './playerState'

/** What the player's shell sets, and what it does when it is asked. */
export interface PlaybackHost {
  readonly audio?: boolean | undefined
  readonly autoplay?: boolean | undefined
  /** These four are imposed on the viewer's own choice. */
  readonly closedCaptionEnabled?: boolean | undefined
  readonly muted?: boolean | undefined
  readonly playbackRate?: number | undefined
  readonly volume?: number | undefined
  readonly casting?: boolean | undefined
  readonly defaultClosedCaptionEnabled?: boolean | undefined
  readonly defaultMuted?: boolean | undefined
  /** Lets a live stream pause when the user comes back to the app. */
  readonly enableLiveStop?: boolean | undefined
  readonly enableTheoPlayer?: boolean | undefined
  readonly forceLoad?: boolean | undefined
  /** An audio player of full size, whose controls always show. */
  readonly largeAudio?: boolean | undefined
  readonly live?: boolean | undefined
  readonly loop?: boolean | undefined
  readonly nowPlayingStore?: NowPlayingStoreInstance | undefined

  readonly close: () => void
  readonly load: (wanted: { readonly currentVideoIndex: number }) => void
  readonly mute: () => void
  readonly onError: (report: ErrorReport) => void
  readonly pause: () => void
  readonly ready: () => void
  readonly replay: (forceReload?: boolean, retry?: boolean) => void
  readonly resume: () => void
  readonly setAutoPlayNext: () => void
  readonly setFullscreen: (isFullscreen: boolean) => void
  readonly start: (index: number | undefined) => void
  readonly unmute: () => void
  readonly onAdEvent?: ((type: string) => void) | undefined
  readonly onClosedCaptionEnabledChanged?: ((isEnabled: boolean) => void) | undefined
  readonly onMutedChanged?: ((isMuted: boolean) => void) | undefined
  readonly onPlayPauseStopButtonClick?: ((willPlay: boolean) => void) | undefined
  /** Whether the player closes after the last video; without it, it does. */
  readonly onPlaylistFinished?: (() => boolean) | undefined
  readonly onVolumeChanged?: ((volume: number) => void) | undefined
}

/** The controls of a player, as it speaks to them. */
export interface ControlsHandle {
  readonly focus: () => void
  readonly scheduleHideControls: () => void
}

type Change = Partial<PlayerState> | ((state: PlayerState) => Partial<PlayerState>)

const isActive = (appState: string) => appState === 'active'

const nothing = () => undefined

/**
 * Plays one video after the other. Its state changes at once and is told to everybody before the
 * next step, so that whatever the engine is asked to do rests on what is true by then.
 */
export class Playback {
  readonly eventEmitter = new EventEmitter()
  readonly controlsStore = new ControlsStore(this.eventEmitter)
  engine: VideoPlayerEngine | null = null
  controls: ControlsHandle | null = null
  state: PlayerState

  private readonly listeners = new Set<() => void>()
  private readonly endings: (() => void)[] = []
  private hasEnded = false
  private retryTimer: ReturnType<typeof setTimeout> | undefined
  private readonly absence = new Absence(this)

  constructor(public host: PlaybackHost) {
    this.state = { ...getInitialPlayerState(host), appState: currentAppState() }
  }

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener)
    return () => {
      this.listeners.delete(listener)
    }
  }

  readonly getState = () => this.state

  readonly attachControls = (controls: ControlsHandle | null) => {
    this.controls = controls
  }

  readonly attachEngine = (engine: VideoPlayerEngine | null) => {
    this.engine = engine
  }

  /**
   * Begins to listen, once what the viewer has chosen before is known. A screen that was hidden and
   * comes back begins again, and finds its video where it was.
   */
  async begin(): Promise<void> {
    this.hasEnded = false
    if (!this.state.ready) await this.applyControlsState()
    if (this.hasEnded) return
    const { eventEmitter, host } = this
    const readiness = { callback: this.onReady, e: EVENTS.COMPONENT.COMPONENT_READY }
    this.endings.push(
      ...[...CONTROLS_LISTENERS, ...PLAYER_LISTENERS].map((listen) => listen(this)),
      onAppStateChange((appState) => this.absence.followApp(appState)),
      host.nowPlayingStore?.subscribe(() => this.absence.followWindow()) ?? nothing,
      () => eventEmitter.off(readiness),
    )
    // The engine has mostly announced itself before anybody could listen.
    if (this.state.ready) eventEmitter.on(readiness)
    else eventEmitter.onWithSavedEventsEmit(readiness)
    // A reload was due when the screen was hidden.
    if (this.retryTimer !== undefined) this.retry()
  }

  end(): void {
    this.hasEnded = true
    clearTimeout(this.retryTimer)
    for (const ending of this.endings.splice(0)) ending()
  }

  change(change: Change): void {
    const prevState = this.state
    const changed = typeof change === 'function' ? change(prevState) : change
    const state = { ...prevState, ...changed }
    if (shallowEqual(prevState, state)) return
    this.state = state
    for (const listener of this.listeners) listener()
    this.eventEmitter.emit({ data: { prevState, state }, type: EVENTS.FRAMEWORK.STATE_CHANGE })
    this.afterChange(prevState, state)
  }

  load(request: LoadRequest): void {
    if (!this.engine) return
    const { currentVideo: last, currentTime, didCastLastVideo, errorRetries } = this.state
    const isCasting = this.videoState().casting ?? false
    const isSameVideo = last !== undefined && request.currentVideo.title === last.title
    const hasChangedScreens = isSameVideo && isCasting !== Boolean(didCastLastVideo)
    const currentVideo = hasChangedScreens
      ? { ...request.currentVideo, startFromInSec: currentTime }
      : request.currentVideo
    this.dropRetry()
    this.absence.wasPaused = false
    this.change({
      currentTime: 0,
      currentVideo,
      currentVideoIndex: request.currentVideoIndex,
      didCastLastVideo: isCasting,
      duration: currentVideo.durationSecs ?? 0,
      ended: false,
      errorRetries: isSameVideo ? errorRetries : {},
      live: request.live,
      playlist: request.playlist,
      started: false,
      vod: undefined,
    })
    this.engine.load({ ...request, currentVideo, forceLoad: this.host.forceLoad })
  }

  /** Moves on after a video has ended. */
  next(): void {
    const { currentVideoIndex, playlist } = this.state
    const { loop, onPlaylistFinished } = this.host
    if (currentVideoIndex === undefined || !playlist) return
    const next = currentVideoIndex + 1
    const isLast = next >= playlist.length
    if (isLast && !loop) {
      if (onPlaylistFinished?.() ?? true) this.close()
      return
    }
    this.host.setAutoPlayNext()
    if (playlist.length > 1) this.host.load({ currentVideoIndex: isLast ? 0 : next })
    else this.host.replay(true)
  }

  skip(forward: boolean): void {
    const { currentVideoIndex, playlist } = this.state
    if (currentVideoIndex === undefined || !playlist) return
    const last = playlist.length - 1
    const isAtEnd = currentVideoIndex === (forward ? last : 0)
    if (isAtEnd && !this.host.loop) {
      if (forward) this.close()
      else this.host.replay()
      return
    }
    const neighbour = currentVideoIndex + (forward ? 1 : -1)
    this.host.load({ currentVideoIndex: isAtEnd ? last - currentVideoIndex : neighbour })
  }

  seek(seconds: number): void {
    if (!this.engine) return
    const { duration } = this.state
    // Until the length is known, nothing lies beyond the end.
    const latest = duration ? duration - 1 : Number.POSITIVE_INFINITY
    this.change({ currentTime: Math.max(0, Math.min(seconds, latest)) })
    this.engine.seek(this.state.currentTime)
  }

  /** Jumps by seconds as the viewer counts them, without the ads. */
  seekBy(distance: number): void {
    const { currentTime, midrollSlots } = this.state
    const displayTime = toDisplayCurrentTime({ currentTime, midrollSlots }) + distance
    this.seek(displayTimeToCurrentTime({ displayTime, midrollSlots }))
  }

  pause(): void {
    const { adShowing, isPiPEnabled } = this.videoState()
    if (this.engine && this.state.appState !== 'inactive' && this.state.playing && !adShowing) {
      this.engine.pause()
      this.change({ playing: false })
      this.host.nowPlayingStore?.updateVideoState({ playing: false })
    }
    if (isPiPEnabled) this.absence.wasPaused = true
  }

  resume(): void {
    this.engine?.resume()
    this.change({ playing: true })
    this.host.nowPlayingStore?.updateVideoState({ playing: true })
    if (this.videoState().isPiPEnabled) this.absence.wasPaused = false
  }

  onResumed(): void {
    this.change({ loading: false, playing: true })
    this.absence.wasPaused = false
  }

  setFullscreen(isFullscreen: boolean): void {
    const { appState, fullscreen } = this.state
    if (isFullscreen !== fullscreen && isActive(appState)) this.applyFullscreen(isFullscreen)
  }

  /** Also while the app is away. */
  applyFullscreen(fullscreen: boolean): void {
    this.host.setFullscreen(fullscreen)
    this.change({ fullscreen })
    this.host.nowPlayingStore?.updateVideoState({ fullscreen })
  }

  setPlaybackRate(rate: number): void {
    this.engine?.setPlaybackRate?.(rate || 1)
  }

  setCaptionsVisibility(isVisible: boolean): void {
    this.change({ closedCaptionVisible: isVisible })
    this.engine?.setCaptionsVisibility(isVisible)
  }

  close(): void {
    this.eventEmitter.emit({ type: EVENTS.CONTROLS.CLOSE })
  }

  /** Some failures pass when the video is loaded again, each time a little later. */
  onError({ errorMessage, toRetry }: ErrorReport): void {
    const key = errorMessage?.message ?? ''
    const retries = this.state.errorRetries[key] ?? 0
    if (!toRetry || retries >= MAX_ERROR_RETRIES) {
      this.host.onError({ errorMessage })
      return
    }
    this.change(({ errorRetries }) => ({ errorRetries: { ...errorRetries, [key]: retries + 1 } }))
    clearTimeout(this.retryTimer)
    this.retryTimer = setTimeout(
      () => this.retry(),
      retries * 1000 + Math.round(Math.random() * 1000),
    )
  }

  private retry(): void {
    this.dropRetry()
    this.host.replay(true, true)
  }

  private dropRetry(): void {
    clearTimeout(this.retryTimer)
    this.retryTimer = undefined
  }

  /** Told before a press takes effect, of what it asks for. */
  tellPress(): void {
    this.host.onPlayPauseStopButtonClick?.(!this.state.playing)
  }

  /** The values that the host imposes count as chosen by the viewer. */
  updateControlsState(): void {
    const { closedCaptionEnabled, muted, playbackRate, volume } = this.host
    const store = this.controlsStore
    const changes = [
      doesExist(volume) && store.setVolume(volume),
      doesExist(muted) && store.setMuted(muted),
      doesExist(closedCaptionEnabled) && store.setCcVisible(closedCaptionEnabled),
      store.setPlaybackRate(playbackRate ?? this.state.playbackRate),
    ]
    // What the device doesn't keep holds until the app closes.
    Promise.all(changes).catch(() => undefined)
  }

  private async applyControlsState(): Promise<void> {
    const chosen = await this.controlsStore.getControlsState()
    const { defaultClosedCaptionEnabled, defaultMuted } = this.host
    this.change((state) => ({
      closedCaptionVisible:
        defaultClosedCaptionEnabled ?? chosen.ccVisible ?? state.closedCaptionVisible,
      muted: defaultMuted ?? chosen.muted ?? state.muted,
      playbackRate: chosen.playbackRate ?? state.playbackRate,
      volume: chosen.volume ?? state.volume,
    }))
  }

  private readonly onReady = (): void => {
    this.change({ ready: true })
    this.host.ready()
  }

  videoState(): VideoState {
    return this.host.nowPlayingStore?.getVideoState() ?? {}
  }

  private afterChange(before: PlayerState, now: PlayerState): void {
    const { host } = this
    if (host.largeAudio) this.change({ controlsVisible: true })
    if (before.ended !== now.ended) {
      const { currentVideoIndex = 0, playlist } = now
      this.change({ endOfPlaylist: now.ended && currentVideoIndex + 1 === playlist?.length })
    }
    if (before.volume !== now.volume) host.onVolumeChanged?.(now.volume)
    if (before.muted !== now.muted) host.onMutedChanged?.(now.muted)
    if (before.closedCaptionVisible !== now.closedCaptionVisible) {
      host.onClosedCaptionEnabledChanged?.(now.closedCaptionVisible)
    }
    this.keepPlaybackRate()
  }

  /** Live pictures and ads always run at their own speed. */
  private keepPlaybackRate(): void {
    const { adShowing, playbackRate, playing } = this.state
    const rate = this.host.live || adShowing ? 1 : playbackRate
    if (playing && (this.engine?.getPlaybackRate?.() ?? rate) !== rate) this.setPlaybackRate(rate)
  }
}
