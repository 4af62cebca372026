import { Analytics } from '@/config/analytics/Analytics'
import type { BifParser } from '@/platform/video/bif'
import { keepUnchanged } from '@/util/deepMerge'
import { resetContentFirstShown } from '../ads/adFrequency'
import { VizbeeCastSessionMonitor } from '../cast/VizbeeCastSessionMonitor'
import type { EngineError, PlayerConfig } from '../engines/engine'
import { DEFAULT_ERROR_MESSAGE } from '../errors'
import { EVENTS } from '../framework/events'
import { listenTo } from '../framework/listenTo'
import type { Playback } from '../framework/Playback'
import type { PlaybackHost } from '../framework/playbackHost'
import { heroes } from '../hero/heroes'
import type { DockCommand } from '../nowPlaying/NowPlayingStore'
import type { ResolvedVideo, VideoItem } from '../videoItem'
import { DOCK_COMMANDS } from './dockCommands'
import { FailureReloads, mayReloadHelp } from './FailureReloads'
import { FullScreen } from './FullScreen'
import type { TrackedError } from './hostCallbacks'
import { logPlayer } from './logPlayer'
import { getNeighbour, getSafeVideoIndex, isOnAir, isPlayable } from './playlist'
import { type StateChange, tellHost, tellStore } from './tellHost'
import { trackWindow } from './trackWindow'
import { VideoLoader } from './VideoLoader'
import type { VideoPlayerProps } from './videoPlayerProps'
import { HISTORY_STEP, keepHistory } from './watchHistory'

const { FRAMEWORK, PLAYER } = EVENTS

export interface ShellState {
  readonly bifParser?: BifParser | undefined
  readonly currentVideo?: ResolvedVideo | undefined
  readonly errorMessage?: EngineError | undefined
  /** An error is shown in place of the player. */
  readonly isErrorState: boolean
  readonly playerConfig?: PlayerConfig | undefined
}

interface Wanted {
  readonly currentVideoIndex?: number | undefined
  readonly forceReload?: boolean | undefined
  readonly playlist?: readonly VideoItem[] | undefined
  readonly retry?: boolean | undefined
}

const trackFumble = (error: TrackedError) => {
  Analytics.shared.trackAction(error)
}

/**
 * Takes a player through its playlist, reloads videos after errors, and saves how far the user has
 * watched.
 */
export class PlayerShell {
  state: ShellState = { isErrorState: false }
  playback: Playback | null = null
  /** The player moved on to this video without a tap. */
  hasMovedOn = false
  private isMovingOn = false
  readonly loader: VideoLoader
  readonly reloads = new FailureReloads(this)
  private readonly listeners = new Set<() => void>()
  private endListening: (() => void) | undefined
  private readonly castMonitor: VizbeeCastSessionMonitor
  private readonly fullScreen = new FullScreen(this)
  /** The playlist and the index of the current video. */
  private place: Pick<VideoPlayerProps, 'currentVideoIndex' | 'playlist'>
  /** The speed of a failed player, for the one that replaces it. */
  private playbackRate = 1
  /** Number of unplayable videos skipped since the last one that played. */
  private passedOver = 0

  constructor(public props: VideoPlayerProps) {
    const { currentVideoIndex, playlist } = props
    this.place = { currentVideoIndex, playlist }
    this.castMonitor = new VizbeeCastSessionMonitor(props.nowPlayingStore)
    this.loader = new VideoLoader(this)
  }

  /** The callbacks that the player uses. */
  readonly host = {
    close: () => this.close(),
    load: (wanted: Wanted) => this.load(wanted),
    mute: () => this.playback?.engine?.mute(),
    onError: ({ errorMessage }) => this.fail(errorMessage),
    pause: () => this.playback?.pause(),
    ready: () => {
      const { lockedLandscape, nowPlayingStore } = this.props
      // The store still has the previous player's values.
      const { loading = false, muted = false } = this.playback?.state ?? {}
      nowPlayingStore.updateVideoState({ loading, muted })
      if (lockedLandscape || this.fullScreen.isInterrupted) this.fullScreen.ask(true)
      this.load({ ...this.place, forceReload: true })
    },
    replay: (forceReload, retry) => this.replay(forceReload, retry),
    resume: () => this.playback?.resume(),
    setAutoPlayNext: () => {
      this.isMovingOn = true
    },
    setFullscreen: (isFullscreen) => this.fullScreen.set(isFullscreen),
    start: (index) => this.props.onVideoStart?.(index ?? 0),
    unmute: () => this.playback?.engine?.unmute(),
  } satisfies Partial<PlaybackHost>

  readonly getState = () => this.state

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener)
    return () => {
      this.listeners.delete(listener)
    }
  }

  readonly attach = (playback: Playback | null) => {
    this.endListening?.()
    this.playback = playback
    if (!playback) return
    if (!playback.state.ready) playback.change({ playbackRate: this.playbackRate })
    // If the screen was hidden before the stream was found, the search starts again.
    if (this.loader.isFinding && playback.state.ready) this.replay(true)
    const { programs } = this.loader
    const endings = [
      listenTo(FRAMEWORK.STATE_CHANGE, (_, change) => this.follow(change)),
      listenTo(PLAYER.ERROR, (_, { errorMessage }) => this.trackError(errorMessage)),
      listenTo(PLAYER.NEW_BEACON, (_, beacon) => programs.followBeacon(beacon)),
      listenTo(PLAYER.NEW_PROGRAM, (_, { event }) => event && programs.followProgram(event)),
      // The permission to play the stream may have expired while the user is still watching.
      listenTo(PLAYER.PLAYBACK_STOPPED, () => {
        if (this.isLive() && this.props.enableReAuth !== false) this.replay(true)
      }),
      listenTo(PLAYER.READY, ({ engine, state }) =>
        state.muted ? engine?.mute() : engine?.unmute(),
      ),
      ...(this.props.enableExtendedVideoLogging ? [logPlayer] : []),
    ].map((listen) => listen(playback))
    this.endListening = () => {
      for (const end of endings) end()
    }
  }

  update(props: VideoPlayerProps): void {
    const { currentVideoIndex, playlist } = this.props
    const wanted = { ...props, playlist: keepUnchanged(playlist, props.playlist) }
    const hadProvider = this.props.hasProvider
    this.props = wanted
    const isMoved =
      wanted.currentVideoIndex !== currentVideoIndex &&
      wanted.currentVideoIndex !== this.place.currentVideoIndex
    if (wanted.playlist !== playlist || isMoved) {
      if (!this.goOn(wanted)) this.load(wanted)
    } else if (this.isAskedAgain) this.replay(true)
    else if (hadProvider && !wanted.hasProvider) this.loader.confirm()
  }

  /** The user has pressed the failed video in the playlist, which changes only the store. */
  private get isAskedAgain(): boolean {
    const { inline, nowPlayingStore } = this.props
    return (
      !inline && this.state.isErrorState && nowPlayingStore.getVideoState().videoData !== this.place
    )
  }

  /** Keeps the open stream if the next video is part of it, such as a channel's next show. */
  private goOn({ currentVideoIndex: index, playlist }: typeof this.place): boolean {
    const currentVideoIndex = getSafeVideoIndex(playlist, index)
    const next = playlist[currentVideoIndex]
    const { currentVideo: last, ended } = this.playback?.state ?? {}
    const hasStream = last && !ended && !this.loader.isFinding && !this.state.isErrorState
    if (!next || !hasStream || !this.loader.hasStreamOf(next)) return false
    const currentVideo = { ...last, ...next }
    this.place = { currentVideoIndex, playlist }
    this.props.nowPlayingStore.updateVideoState({ videoData: this.place })
    this.change({ currentVideo })
    this.playback?.change({ ...this.place, currentVideo })
    return true
  }

  /** Returns a function that ends the player. */
  begin(): () => void {
    const { enableTheoPlayer, inline, nowPlayingStore } = this.props
    const endTurns = this.fullScreen.followTurns()
    const endTracking = inline || enableTheoPlayer ? undefined : trackWindow()
    if (!inline) nowPlayingStore.updateVideoState({ onDockedScreenListener: this.obeyDock })
    if (this.props.enableChromecast) this.castMonitor.start()
    const endReloads = this.reloads.followConnection()
    this.loader.begin()
    return () => {
      endTurns()
      endTracking?.()
      endReloads()
      this.castMonitor.stop()
      this.loader.end()
      this.keepHistory()
      this.fullScreen.leave()
      resetContentFirstShown()
      this.props.nowPlayingStore.updateVideoState({
        adShowing: false,
        failure: undefined,
        isPiPEnabled: false,
        playing: false,
      })
    }
  }

  /** After an error, any command but `CLOSE` undocks the player to show the whole error. */
  private readonly obeyDock = (command: DockCommand, { distance } = { distance: 0 }): void => {
    if (command === EVENTS.CONTROLS.CLOSE) this.close()
    else if (this.state.isErrorState) heroes.undock()
    else if (this.playback) DOCK_COMMANDS[command](this.playback, distance)
  }

  close(): void {
    this.props.onClose?.()
  }

  /** Whether there is a video to skip to, or `onPlaylistFinished` decides what comes next. */
  canSkip(forward: boolean): boolean {
    const hasHost = forward && this.props.onPlaylistFinished !== undefined
    return hasHost || this.findNeighbour(forward) !== undefined
  }

  skip(forward: boolean): void {
    const currentVideoIndex = this.findNeighbour(forward)
    if (currentVideoIndex !== undefined) this.load({ currentVideoIndex })
    else if (this.props.onPlaylistFinished?.() ?? true) this.close()
  }

  isLive(video: VideoItem | undefined = this.state.currentVideo): boolean {
    return this.props.live || isOnAir(video)
  }

  change(change: Partial<ShellState>): void {
    this.state = { ...this.state, ...change }
    for (const listener of this.listeners) listener()
  }

  replay(forceReload = false, retry = false): void {
    if (retry) this.loader.markTime()
    this.load({ ...this.place, forceReload, retry })
  }

  report(errorMessage: EngineError): void {
    this.playback?.eventEmitter.emit({ data: { errorMessage }, type: PLAYER.ERROR })
  }

  private findNeighbour(forward: boolean): number | undefined {
    return getNeighbour(this.place, { forward, loop: this.props.loop ?? true })
  }

  private load({ playlist = this.place.playlist, ...wanted }: Wanted) {
    if (!wanted.retry) this.hasMovedOn = this.isMovingOn
    this.isMovingOn = false
    const currentVideoIndex = getSafeVideoIndex(playlist, wanted.currentVideoIndex)
    const currentVideo = playlist[currentVideoIndex]
    if (!currentVideo) return
    this.keepHistory()
    this.place = { currentVideoIndex, playlist }
    this.props.nowPlayingStore.updateVideoState({ failure: undefined, videoData: this.place })
    const { forceReload, retry } = wanted
    // The player is created again, and loads the video when it is ready.
    if (this.state.isErrorState) {
      // Only the same video returns to full screen, not one that the user chooses instead.
      if (!forceReload) this.fullScreen.isInterrupted = false
      return this.change({ errorMessage: undefined, isErrorState: false })
    }
    if (!this.playback?.state.ready) return
    if (isPlayable(currentVideo) || this.isLive()) {
      this.loader.load({ ...this.place, currentVideo }, { forceReload, retry })
    } else this.report({ message: 'Video must have a url or mcpID' })
  }

  private trackError({ message }: EngineError = {}): void {
    if (this.state.isErrorState) return
    const track = this.props.onTrackError ?? trackFumble
    track({
      linkModule: message || 'video player event',
      linkName: this.state.currentVideo?.id || 'unknown video',
      linkType: 'video fumble',
    })
  }

  private fail(errorMessage: EngineError | undefined): void {
    // Only the first error counts; the player has already been removed.
    if (this.state.isErrorState) return
    if (this.isBroken(errorMessage) && this.skipUnplayable()) return
    const { playbackRate = 1, playing, started = false } = this.playback?.state ?? {}
    this.playbackRate = playbackRate
    this.reloads.wasPaused = this.loader.hasWantedVideo && started && !playing
    this.loader.markTime()
    this.fullScreen.leave()
    const { headline, message } = errorMessage ?? {}
    const failure = headline || message || DEFAULT_ERROR_MESSAGE
    this.props.nowPlayingStore.updateVideoState({
      ...(!this.props.inline && { failure }),
      loading: false,
      playing: false,
    })
    this.change({ errorMessage, isErrorState: true })
    this.props.onError?.(true)
  }

  /** Whether the video itself is at fault, so that another one may play instead. */
  private isBroken(error: EngineError | undefined): boolean {
    const { started } = this.playback?.state ?? {}
    // The user was watching it until they signed out of their TV provider.
    const hasLostProvider = error?.needsProvider && started
    if (!this.reloads.isConnected || hasLostProvider) return false
    return !mayReloadHelp(error) || (this.isDocked && !started)
  }

  private get isDocked(): boolean {
    return !this.props.inline && heroes.getSize() === 'docked'
  }

  /**
   * Skips an unplayable video if the player moved on to it by itself. Returns whether it did. A
   * video that the user chose stays, with its error.
   */
  private skipUnplayable(): boolean {
    const { place, playback } = this
    if (!playback || !this.hasMovedOn || this.passedOver >= place.playlist.length) return false
    this.passedOver += 1
    playback.change({ ...place, started: false })
    playback.next()
    return true
  }

  private follow(change: StateChange): void {
    const { prevState, state } = change
    tellHost(change, this.props)
    tellStore(change, this.props.nowPlayingStore)
    // Preview pictures load only after the start, so that they don't delay the film on a slow
    // connection.
    if (state.started && !prevState.started) this.loadPreviews()
    if (state.currentTime === prevState.currentTime) return
    this.reloads.forget()
    if (state.currentTime > 0) {
      this.loader.forgetTime()
      this.passedOver = 0
    }
    if (state.currentTime % HISTORY_STEP !== 0) return
    this.keepHistory()
    // The preview pictures may have got lost before.
    if (state.started) this.loadPreviews()
  }

  private async loadPreviews(): Promise<void> {
    // The user may already be holding the scrubber, which then shows the picture.
    if (await this.state.bifParser?.init()) this.change({})
  }

  private keepHistory(): void {
    const { getClientInfo } = this.props
    if (this.playback && !this.isLive()) keepHistory(this.playback.state, getClientInfo?.().uid)
  }
}
