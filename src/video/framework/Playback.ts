import { shallowEqual } from 'react-redux'
import { currentAppState, onAppStateChange } from '@/platform/system/appState'
import { doesExist } from '@/util/values'
import { translateStyles } from '../controls/captions/captionLook'
import type { CaptionStyles } from '../controls/captions/captionStyles'
import type { ErrorReport, LoadRequest, VideoPlayerEngine } from '../engines/engine'
import type { VideoState } from '../nowPlaying/NowPlayingStore'
import { BackgroundPause } from './BackgroundPause'
import { ControlsStore } from './ControlsStore'
import { CONTROLS_LISTENERS } from './controlsListeners'
import { displayTimeToCurrentTime, slotsOf, toDisplayCurrentTime } from './displayTime'
import { EventEmitter } from './EventEmitter'
import { EVENTS } from './events'
import { followDeviceVolume } from './followDeviceVolume'
import { followDrawer } from './followDrawer'
import type { ControlsHandle, PlaybackHost } from './playbackHost'
import { PLAYER_LISTENERS } from './playerListeners'
import { getInitialPlayerState, type PlayerState } from './playerState'
import { Reloads } from './Reloads'

type Change = Partial<PlayerState> | ((state: PlayerState) => Partial<PlayerState>)

const isActive = (appState: string) => appState === 'active'

const nothing = () => undefined

/**
 * Plays one video after another. Each change of `state` takes effect and is reported at once, so
 * that the next step sees the current values.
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
  /** The television that played the last video; "" for this device. */
  private castTo = ''
  private readonly backgroundPause = new BackgroundPause(this)
  private readonly reloads = new Reloads(this)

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
   * Starts listening for events after loading the user's settings. Also called when a hidden screen
   * becomes visible again with its video.
   */
  async begin(): Promise<void> {
    this.hasEnded = false
    if (!this.state.ready) {
      this.updateControlsState()
      await this.applyControlsState()
    }
    if (this.hasEnded) return
    const { eventEmitter, host } = this
    const readiness = { callback: this.onReady, e: EVENTS.COMPONENT.COMPONENT_READY }
    this.endings.push(
      ...[...CONTROLS_LISTENERS, ...PLAYER_LISTENERS].map((listen) => listen(this)),
      onAppStateChange((appState) => this.backgroundPause.followApp(appState)),
      host.nowPlayingStore?.subscribe(() => this.backgroundPause.followWindow()) ?? nothing,
      followDrawer(this),
      followDeviceVolume(this),
      () => eventEmitter.off(readiness),
    )
    // The engine was usually ready before this, so saved events count, too.
    if (this.state.ready) eventEmitter.on(readiness)
    else eventEmitter.onWithSavedEventsEmit(readiness)
    this.reloads.takeUp()
  }

  end(): void {
    this.hasEnded = true
    this.reloads.hold()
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
    const { currentVideo: last, didCastLastVideo, errorRetries, playing, started } = this.state
    const { casting: isCasting = false, castingTo: castTo = '' } = this.videoState()
    const isSameVideo = last !== undefined && request.currentVideo.title === last.title
    const hasChangedScreens =
      isSameVideo && (isCasting !== Boolean(didCastLastVideo) || castTo !== this.castTo)
    // A video that was paused on a television stays paused when it returns to this device.
    const staysPaused = hasChangedScreens && !isCasting && started && !playing
    this.castTo = castTo
    const currentVideo = hasChangedScreens
      ? { ...request.currentVideo, startFromInSec: this.findPlaceIn(request) }
      : request.currentVideo
    this.reloads.drop()
    this.backgroundPause.forget()
    this.change({
      currentTime: 0,
      currentVideo,
      currentVideoIndex: request.currentVideoIndex,
      didCastLastVideo: isCasting,
      duration: currentVideo.durationSecs ?? 0,
      ended: false,
      errorRetries: isSameVideo ? errorRetries : {},
      live: request.live,
      midrollSlots: undefined,
      playlist: request.playlist,
      previewMatrices: undefined,
      started: false,
      vod: undefined,
    })
    this.engine.load({ ...request, currentVideo, forceLoad: this.host.forceLoad })
    if (staysPaused) {
      this.engine.pause()
      this.eventEmitter.emit({ type: EVENTS.CONTROLS.SHOW_CONTROLS })
    }
  }

  /** Called when a video has ended or can't be played: plays the next, or closes the player. */
  next(): void {
    const { currentVideoIndex, playlist } = this.state
    const { loop, onPlaylistFinished } = this.host
    if (currentVideoIndex === undefined || !playlist) return
    const next = currentVideoIndex + 1
    const isLast = next >= playlist.length
    if (isLast && !loop) {
      if (onPlaylistFinished?.() ?? true) this.backgroundPause.closePlayer()
      return
    }
    this.host.setAutoPlayNext()
    if (playlist.length > 1) this.host.load({ currentVideoIndex: isLast ? 0 : next })
    else this.host.replay(true)
  }

  skip(forward: boolean): void {
    // While a video loads, only the store has its index.
    const { currentVideoIndex, playlist } = this.videoState().videoData ?? this.state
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
    // While the length is unknown, any time is allowed.
    const latest = duration ? duration - 1 : Number.POSITIVE_INFINITY
    this.change({ currentTime: Math.max(0, Math.min(seconds, latest)) })
    this.engine.seek(this.state.currentTime)
  }

  /** `distance` is in seconds without the ads in the stream. */
  seekBy(distance: number): void {
    const { currentTime, midrollSlots } = this.state
    const displayTime = toDisplayCurrentTime({ currentTime, midrollSlots }) + distance
    this.seek(displayTimeToCurrentTime({ displayTime, midrollSlots }))
  }

  pause(): void {
    const { adShowing, isPiPEnabled } = this.videoState()
    if (!adShowing) this.halt()
    if (isPiPEnabled) this.backgroundPause.wasPaused = true
  }

  /** Like `pause`, but also pauses ads. */
  halt(): void {
    if (!this.engine || this.state.appState === 'inactive' || !this.state.playing) return
    this.engine.pause()
    this.change({ playing: false })
    this.host.nowPlayingStore?.updateVideoState({ playing: false })
  }

  resume(): void {
    this.engine?.resume()
    this.change({ playing: true })
    this.host.nowPlayingStore?.updateVideoState({ playing: true })
    if (this.videoState().isPiPEnabled) this.backgroundPause.wasPaused = false
  }

  onResumed(): void {
    // After a film's end, the button in picture-in-picture plays it again without loading it.
    const started = this.state.started || this.state.ended
    this.change({ ended: false, loading: false, playing: true, started })
    this.backgroundPause.forget()
  }

  setFullscreen(isFullscreen: boolean): void {
    const { appState, fullscreen } = this.state
    if (isFullscreen !== fullscreen && isActive(appState)) this.applyFullscreen(isFullscreen)
  }

  /** Like `setFullscreen`, but also works while the app is in the background. */
  applyFullscreen(fullscreen: boolean): void {
    this.host.setFullscreen(fullscreen)
    this.change({ fullscreen })
  }

  setPlaybackRate(rate: number): void {
    this.engine?.setPlaybackRate?.(rate || 1)
  }

  setCaptionsVisibility(isVisible: boolean): void {
    this.change({ closedCaptionVisible: isVisible })
    this.engine?.setCaptionsVisibility(isVisible)
  }

  setClosedCaptionStyles(closedCaptionStyles: CaptionStyles): void {
    this.change({ closedCaptionStyles })
    this.engine?.setClosedCaptionStyles?.(closedCaptionStyles)
  }

  close(): void {
    this.eventEmitter.emit({ type: EVENTS.CONTROLS.CLOSE })
  }

  onError(report: ErrorReport): void {
    this.reloads.follow(report)
  }

  /** Called before a press on "Play", "Pause" or "Replay" takes effect. */
  tellPress(): void {
    this.host.onPlayPauseStopButtonClick?.(!this.state.playing)
  }

  /**
   * Values set in `host` are saved like the user's own choice. The speed is this player's own, so
   * that a film watched faster doesn't speed up the next one.
   */
  updateControlsState(): void {
    if (this.host.enableMultipleInstancesSupport) return
    const { closedCaptionEnabled, muted, volume } = this.host
    const { playbackRate = this.state.playbackRate } = this.host
    const store = this.controlsStore
    const changes = [
      doesExist(volume) && store.setVolume(volume),
      doesExist(muted) && store.setMuted(muted),
      doesExist(closedCaptionEnabled) && store.setCcVisible(closedCaptionEnabled),
      store.setPlaybackRate(playbackRate),
    ]
    // If saving fails, the values last until the app closes.
    Promise.all(changes).catch(() => undefined)
  }

  /** With several players open, only the active one has sound. */
  followActivity(isActive: boolean): void {
    if (!this.host.enableMultipleInstancesSupport) return
    if (isActive) this.engine?.unmute()
    else this.engine?.mute()
  }

  /** The same position in another stream of the video, which can have other ads or none. */
  private findPlaceIn({ currentVideo }: LoadRequest): number {
    const displayTime = toDisplayCurrentTime(this.state)
    const midrollSlots = slotsOf(currentVideo.interstitialAdPositions)
    return displayTime && displayTimeToCurrentTime({ displayTime, midrollSlots })
  }

  private async applyControlsState(): Promise<void> {
    if (this.host.enableMultipleInstancesSupport) return
    const chosen = await this.controlsStore.getControlsState()
    const { closedCaptionStyles: styles } = chosen
    const { defaultClosedCaptionEnabled, defaultMuted, enableTheoPlayer } = this.host
    this.change((state) => ({
      closedCaptionStyles: styles && translateStyles(styles, enableTheoPlayer),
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

  /** Live streams and ads always play at normal speed. */
  hasOwnSpeed(): boolean {
    return Boolean(this.host.live) || this.state.adShowing
  }

  private keepPlaybackRate(): void {
    const { playbackRate, playing } = this.state
    const rate = this.hasOwnSpeed() ? 1 : playbackRate
    if (playing && (this.engine?.getPlaybackRate?.() ?? rate) !== rate) this.setPlaybackRate(rate)
  }
}
