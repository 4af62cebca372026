import type { AuthToken } from '@/auth/authToken'
import { Analytics } from '@/config/analytics/Analytics'
import { BifParser } from '@/platform/video/bif'
import { keepUnchanged } from '@/util/deepMerge'
import { resetContentFirstShown } from '../ads/adFrequency'
import { prepHeartbeat } from '../analytics/heartbeat'
import { openMeasurement } from '../analytics/openMeasurement'
import { VizbeeCastSessionMonitor } from '../cast/VizbeeCastSessionMonitor'
import { VizbeeSmartPrompt } from '../cast/VizbeeSmartPrompt'
import type { EngineError, PlayerConfig, ProgramMetadata } from '../engines/engine'
import { RELOAD_ERROR_BUTTON_TEXT, reloadErrorCodes } from '../errors'
import type { PlayerEvent } from '../framework/eventData'
import { EVENTS } from '../framework/events'
import { listenTo } from '../framework/listenTo'
import type { Playback, PlaybackHost } from '../framework/Playback'
import type { ResolvedVideo, VideoItem } from '../videoItem'
import { FullScreen } from './FullScreen'
import { LivePrograms } from './LivePrograms'
import { readFeatures } from './playerFeatures'
import { getSafeVideoIndex, isOnAir, isPlayable } from './playlist'
import { explainRefusal, OUT_OF_REACH, type Refusal } from './refusal'
import { StreamFinder } from './StreamFinder'
import type { VideoPlayerProps } from './videoPlayerProps'
import { HISTORY_STEP, keepHistory } from './watchHistory'

const { CONTROLS, FRAMEWORK, PLAYER } = EVENTS

export interface ShellState {
  readonly bifParser?: BifParser | undefined
  readonly currentVideo?: ResolvedVideo | undefined
  readonly errorMessage?: EngineError | undefined
  /** The error view stands in the player's place. */
  readonly isErrorState: boolean
  readonly playerConfig?: PlayerConfig | undefined
}

interface Wanted {
  readonly currentVideoIndex?: number | undefined
  readonly forceReload?: boolean | undefined
  readonly playlist?: readonly VideoItem[] | undefined
  readonly retry?: boolean | undefined
}

type Place = Pick<VideoPlayerProps, 'currentVideoIndex' | 'playlist'>

/** A video in its playlist. */
interface Entry extends Place {
  readonly currentVideo: VideoItem
}

/** What others may want to know of a player that they don't hold. */
const TOLD = ['adShowing', 'currentTime', 'duration', 'fullscreen', 'muted', 'playing'] as const

type StateChange = PlayerEvent<typeof FRAMEWORK.STATE_CHANGE>['data']

const GAME_OVER: EngineError = { message: 'This game has ended.' }

const nameOf = (video: VideoItem | undefined) =>
  video?.id || video?.mcpID || video?.url || undefined

/**
 * Leads a player through its playlist: finds the stream of each video, takes up again what broke
 * off, and keeps how far the viewer has come.
 */
export class PlayerShell {
  state: ShellState = { isErrorState: false }
  private playback: Playback | null = null
  readonly finder = new StreamFinder()
  private readonly listeners = new Set<() => void>()
  private endListening: (() => void) | undefined
  private readonly castMonitor: VizbeeCastSessionMonitor
  private readonly smartPrompt: VizbeeSmartPrompt
  private readonly fullScreen = new FullScreen((isFull) =>
    this.playback?.eventEmitter.emit({
      type: CONTROLS[isFull ? 'ENTER_FULLSCREEN' : 'EXIT_FULLSCREEN'],
    }),
  )
  private readonly programs = new LivePrograms({
    onGameOver: () => this.report(GAME_OVER),
    onMetadata: (metadata, derived) => {
      this.metadata = metadata
      this.measurement.changeProgram(derived)
    },
    onOtherStream: () => this.replay(true),
    onTitle: (title) => this.props.onProgramBoundary?.(title),
  })
  private readonly measurement: ReturnType<typeof openMeasurement>
  private metadata: ProgramMetadata | undefined
  /** Where it stands in its playlist. */
  private place: Place
  /** Counts what has been asked for: only the last of it plays. */
  private turn = 0
  private isFinding = false
  /** The viewer has reloaded the video, which hasn't moved since. */
  private hasRetried = false
  /** The player has gone on to this video by itself. */
  private hasMovedOn = false
  /** Where a video stood when it failed. */
  private brokenOff: { readonly name: string | undefined; readonly time: number } | undefined

  constructor(public props: VideoPlayerProps) {
    this.place = props
    this.castMonitor = new VizbeeCastSessionMonitor(props.nowPlayingStore)
    this.measurement = openMeasurement(props)
    this.smartPrompt = new VizbeeSmartPrompt(props.nowPlayingStore)
  }

  /** What the player asks of its shell. */
  readonly host = {
    close: () => this.close(),
    load: (wanted: Wanted) => this.load(wanted),
    mute: () => this.playback?.engine?.mute(),
    onError: ({ errorMessage }) => this.fail(errorMessage),
    pause: () => this.playback?.pause(),
    ready: () => this.load({ ...this.place, forceReload: true }),
    replay: (forceReload, retry) => this.replay(forceReload, retry),
    resume: () => this.playback?.resume(),
    setAutoPlayNext: () => {
      this.hasMovedOn = true
    },
    setFullscreen: (isFullscreen) => this.setFullscreen(isFullscreen),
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
    // The screen was hidden before the stream was found.
    if (this.isFinding && playback.state.ready) this.load({ ...this.place, forceReload: true })
    const endings = [
      listenTo(FRAMEWORK.STATE_CHANGE, (_, change) => this.follow(change)),
      listenTo(PLAYER.ERROR, (_, { errorMessage }) => this.trackError(errorMessage)),
      listenTo(PLAYER.NEW_BEACON, (_, beacon) => this.programs.followBeacon(beacon)),
      listenTo(PLAYER.NEW_PROGRAM, (_, { event }) => event && this.programs.followProgram(event)),
      listenTo(PLAYER.PLAYBACK_STOPPED, () => this.isLive() && this.reAuthorize()),
      listenTo(PLAYER.READY, ({ engine, state }) =>
        state.muted ? engine?.mute() : engine?.unmute(),
      ),
    ].map((listen) => listen(playback))
    this.endListening = () => {
      for (const end of endings) end()
    }
  }

  /** Takes over what the host of the player wants by now. */
  update(props: VideoPlayerProps): void {
    const { currentVideoIndex, playlist } = this.props
    const wanted = { ...props, playlist: keepUnchanged(playlist, props.playlist) }
    this.props = wanted
    const isMoved =
      wanted.currentVideoIndex !== currentVideoIndex &&
      wanted.currentVideoIndex !== this.place.currentVideoIndex
    if (wanted.playlist !== playlist || isMoved) this.load(wanted)
  }

  /** Returns how to end it. */
  begin(): () => void {
    const { hideFullScreenControl, isVertical } = this.props
    const endTurns = hideFullScreenControl || isVertical ? undefined : this.fullScreen.followTurns()
    this.castMonitor.start()
    return () => {
      endTurns?.()
      this.castMonitor.stop()
      this.measurement.end()
      this.keepHistory()
      this.leaveFullscreen()
      resetContentFirstShown()
      this.props.nowPlayingStore.updateVideoState({ isPiPEnabled: false, playing: false })
    }
  }

  close(): void {
    this.props.onClose?.()
  }

  /** Whether a failure may have passed by the time that the viewer tries again. */
  get canReload(): boolean {
    const { buttonText, errorCode = '' } = this.state.errorMessage ?? {}
    const mayPass = buttonText === RELOAD_ERROR_BUTTON_TEXT || reloadErrorCodes.includes(errorCode)
    return mayPass && !this.hasRetried
  }

  reload(): void {
    this.hasRetried = true
    this.replay(true)
  }

  /** Loads anew what plays or has failed, such as a live stream whose viewer has signed in. */
  reAuthorize(): void {
    if (this.state.isErrorState || this.playback?.state.currentVideo) this.replay(true)
  }

  isLive(video: VideoItem | undefined = this.state.currentVideo): boolean {
    return this.props.live || isOnAir(video)
  }

  private change(change: Partial<ShellState>): void {
    this.state = { ...this.state, ...change }
    for (const listener of this.listeners) listener()
  }

  private replay(forceReload = false, retry = false): void {
    if (retry) this.markTime()
    this.load({ ...this.place, forceReload, retry })
  }

  private load({ playlist = this.place.playlist, ...wanted }: Wanted) {
    const currentVideoIndex = getSafeVideoIndex(playlist, wanted.currentVideoIndex)
    const currentVideo = playlist[currentVideoIndex]
    if (!currentVideo) return
    this.keepHistory()
    this.place = { currentVideoIndex, playlist }
    this.props.nowPlayingStore.updateVideoState({ videoData: this.place })
    // The player is built anew, and loads as soon as it is ready.
    if (this.state.isErrorState)
      return this.change({ errorMessage: undefined, isErrorState: false })
    if (!this.playback?.state.ready) return
    const entry = { ...this.place, currentVideo }
    if (isPlayable(currentVideo) || this.isLive()) this.play(entry, wanted)
    else this.report({ message: 'Video must have a url or mcpID' })
  }

  private async play(entry: Entry, { forceReload, retry }: Wanted): Promise<void> {
    const { playback } = this
    const turn = ++this.turn
    // Whoever has chosen another video meanwhile, or has left, doesn't want this one.
    const isWanted = () => turn === this.turn && playback === this.playback
    this.isFinding = true
    this.leaveLastVideo(entry)
    const isMuted = playback?.state.muted ?? false
    const viewer = { ...this.props, isMuted }
    const found = await this.finder.find(entry.currentVideo, viewer).catch(() => null)
    if (!isWanted()) return
    this.isFinding = false
    if (!found) return this.report(OUT_OF_REACH)
    if ('refusal' in found) return this.refuse(found.refusal, entry)

    const { authToken, metadata, playerConfig, previews } = found
    const live = this.isLive(found.currentVideo)
    const currentVideo = { ...found.currentVideo, startFromInSec: this.findTime(entry, live) }
    this.metadata = metadata
    const bifParser = previews ? new BifParser(previews) : undefined
    bifParser?.init()
    this.change({ bifParser, currentVideo, playerConfig })
    const heartbeatAnalytics = await this.getHeartbeat(entry.currentVideoIndex, authToken)
    if (!isWanted()) return
    const { deviceId, getClientInfo } = this.props
    const request = {
      ...entry,
      authToken,
      currentVideo,
      deviceId,
      eventMetadata: metadata,
      forceReload,
      getClientInfo,
      heartbeatAnalytics,
      live,
      playerConfig,
      retry,
      userStateMvpd: getClientInfo?.().mvpd,
    }
    playback?.load(request)
    this.measurement.begin(request)
    this.smartPrompt.show({
      enable: this.props.enableSmartPrompt,
      frequency: readFeatures(playerConfig).smartPromptFrequency,
    })
  }

  /** Whoever has chosen another video sees at once that it is on its way. */
  private leaveLastVideo({ currentVideo }: Entry): void {
    const { playback } = this
    const last = playback?.state.currentVideo
    if (!last || nameOf(last) === nameOf(currentVideo)) return
    playback.engine?.pause()
    playback.change({ loading: true })
  }

  private refuse(refusal: Refusal, { currentVideo, playlist }: Entry) {
    const { audio, onAuthError } = this.props
    const explained = explainRefusal(refusal, audio)
    if (!onAuthError) return this.report(explained)
    onAuthError({
      errorCode: refusal.status,
      errorMessage: `${refusal.reason ?? ''}: ${explained.message}`,
      videoData: { currentVideo, playlist },
    })
    // Once the host has signed its user in, the video may well play.
    this.report({ ...explained, buttonText: RELOAD_ERROR_BUTTON_TEXT })
  }

  /** Where a video goes on that broke off; missing when it begins at its beginning. */
  private findTime({ currentVideo }: Entry, live: boolean): number | undefined {
    const { brokenOff } = this
    this.brokenOff = undefined
    return !live && brokenOff?.name === nameOf(currentVideo) ? brokenOff?.time : undefined
  }

  private markTime(): void {
    const { currentTime = 0, currentVideo } = this.playback?.state ?? {}
    if (currentVideo) this.brokenOff = { name: nameOf(currentVideo), time: currentTime }
  }

  /** What the measuring services are told; a video plays without them, too. */
  private getHeartbeat(currentVideoIndex: number, authToken: AuthToken | undefined) {
    const { analytics, audio, getClientInfo } = this.props
    const { currentVideo = {} } = this.state
    const autoPlayAnalytics = this.hasMovedOn
    this.hasMovedOn = false
    return prepHeartbeat({
      analytics,
      audio,
      authToken,
      autoPlayAnalytics,
      currentMetadata: this.metadata,
      currentVideo,
      currentVideoIndex,
      live: this.isLive(),
      programBoundaryEvent: this.programs.program,
      userStateMvpd: getClientInfo?.().mvpd,
    }).catch(() => undefined)
  }

  private report(errorMessage: EngineError): void {
    this.playback?.eventEmitter.emit({ data: { errorMessage }, type: PLAYER.ERROR })
  }

  private trackError({ message }: EngineError = {}): void {
    if (this.state.isErrorState) return
    Analytics.shared.trackAction({
      linkModule: message || 'video player event',
      linkName: this.state.currentVideo?.id || 'unknown video',
      linkType: 'video fumble',
    })
  }

  private fail(errorMessage: EngineError | undefined): void {
    // The first failure is the one that counts; its player is gone.
    if (this.state.isErrorState) return
    this.markTime()
    this.leaveFullscreen()
    this.props.nowPlayingStore.updateVideoState({ playing: false })
    this.change({ errorMessage, isErrorState: true })
  }

  /** Only a player can lead out of the full screen, so it doesn't leave without doing so. */
  private leaveFullscreen(): void {
    if (this.playback?.state.fullscreen) this.setFullscreen(false)
  }

  private setFullscreen(isFullscreen: boolean): void {
    this.fullScreen.set(isFullscreen)
    this.props.onFullscreenChanged?.(isFullscreen)
    this.playback?.engine?.setFullscreen(isFullscreen)
  }

  private follow({ prevState, state }: StateChange): void {
    const changed = TOLD.filter((field) => state[field] !== prevState[field])
    if (changed.length) {
      this.props.nowPlayingStore.updateVideoState(
        Object.fromEntries(changed.map((field) => [field, state[field]])),
      )
    }
    if (state.currentTime === prevState.currentTime) return
    this.hasRetried = false
    if (state.currentTime % HISTORY_STEP === 0) this.keepHistory()
  }

  private keepHistory(): void {
    if (this.playback && !this.isLive()) keepHistory(this.playback.state)
  }
}
