import type { AuthToken } from '@/auth/authToken'
import { BifParser } from '@/platform/video/bif'
import { isVideoReachable } from '@/platform/video/isVideoReachable'
import { VideoFailures } from '@/platform/video/VideoFailures'
import { ProgramTeller } from '../ads/tellProgram'
import { type Heartbeat, prepHeartbeat } from '../analytics/heartbeat'
import { PlaybackMeasurement } from '../analytics/PlaybackMeasurement'
import { offerReceivers } from '../cast/chooseReceiver'
import { VizbeeSmartPrompt } from '../cast/VizbeeSmartPrompt'
import type { EngineError, LoadRequest, ProgramMetadata } from '../engines/engine'
import { RELOAD_ERROR_BUTTON_TEXT } from '../errors'
import { displayTimeToCurrentTime, slotsOf, toDisplayCurrentTime } from '../framework/displayTime'
import type { VideoItem } from '../videoItem'
import { LivePrograms } from './LivePrograms'
import type { PlayerShell } from './PlayerShell'
import { readFeatures } from './playerFeatures'
import { nameOf, streamOf } from './playlist'
import { ResumeTime } from './ResumeTime'
import { explainRefusal, FORBIDDEN, OUT_OF_REACH, type Refusal } from './refusal'
import { StreamFinder, type Viewer } from './StreamFinder'
import { tvProviderOf } from './tvProvider'
import type { VideoPlayerProps } from './videoPlayerProps'

/** A video and its playlist. */
export interface Entry extends Pick<VideoPlayerProps, 'currentVideoIndex' | 'playlist'> {
  readonly currentVideo: VideoItem
}

type Reload = Pick<LoadRequest, 'forceReload' | 'retry'>

/** In seconds. After this time, a playing film doesn't jump to where the user left it. */
const BEGINNING = 3

const GAME_OVER: EngineError = { message: 'This game has ended.' }

/** Finds a video's stream, loads it into the player and starts measuring it. */
export class VideoLoader {
  readonly finder = new StreamFinder()
  readonly programs = new LivePrograms({
    onGameOver: () => this.shell.report(GAME_OVER),
    onMetadata: (metadata, derived) => {
      this.metadata = metadata
      this.shell.playback?.engine?.newProgramMetadataAvailable?.(metadata)
      this.measurement.changeProgram(derived)
    },
    onOtherStream: () => this.shell.replay(true),
    onProgram: (program) => {
      const { props, state } = this.shell
      const { currentVideo: video } = state
      if (video) this.teller.tell({ analytics: props.analytics, program, video })
    },
    onTitle: (title) => this.shell.props.onProgramBoundary?.(title),
  })
  /** True while a stream is being looked for. */
  isFinding = false
  private readonly measurement: PlaybackMeasurement
  private readonly smartPrompt: VizbeeSmartPrompt
  private readonly teller = new ProgramTeller()
  private metadata: ProgramMetadata | undefined
  /** Number of loads so far. Only the latest one plays. */
  private turn = 0
  private wanted: VideoItem | undefined
  /**
   * The time at which a video failed, without the ads in its stream: the next stream can have
   * others.
   */
  private brokenOff: { readonly name: string | undefined; readonly time: number } | undefined

  constructor(private readonly shell: PlayerShell) {
    this.measurement = new PlaybackMeasurement(shell)
    this.smartPrompt = new VizbeeSmartPrompt(shell.props.nowPlayingStore, () =>
      offerReceivers(shell.playback?.eventEmitter),
    )
  }

  async load(entry: Entry, reload: Reload): Promise<void> {
    const { shell } = this
    const { playback } = shell
    const turn = ++this.turn
    // False if the user has chosen another video or closed the player in the meantime.
    const isWanted = () => turn === this.turn && playback === shell.playback
    this.isFinding = true
    this.wanted = entry.currentVideo
    // A video that is already in the player doesn't need the time where the user left it.
    const left = this.hasWantedVideo ? undefined : new ResumeTime(entry.currentVideo)
    this.leaveLastVideo()
    this.measurement.leave()
    if (!reload.retry) playback?.engine?.prepareAd?.(entry.currentVideo)
    const isMuted = playback?.state.muted ?? false
    const viewer = { ...shell.props, isMuted }
    const found = await this.find(entry.currentVideo, viewer, isWanted)
    if (!isWanted()) return
    this.isFinding = false
    if (!found) return shell.report(OUT_OF_REACH)
    if ('refusal' in found) return this.refuse(found.refusal, entry)

    const { authToken, metadata, previews } = found
    // A video with its own address keeps the previous video's settings.
    const { playerConfig = shell.state.playerConfig } = found
    const live = shell.isLive(found.currentVideo)
    const { deviceId, enableSmartPrompt, getClientInfo, nowPlayingStore } = shell.props
    // A television finds its own stream, without ads in it.
    const isCasting = nowPlayingStore.getVideoState().casting
    const interstitialAdPositions = isCasting
      ? undefined
      : found.currentVideo.interstitialAdPositions
    const midrollSlots = slotsOf(interstitialAdPositions)
    const toStreamTime = (displayTime: number) =>
      displayTimeToCurrentTime({ displayTime, midrollSlots })
    const time = this.findTime(entry, live) ?? left?.time
    const startFromInSec = time && toStreamTime(time)
    const currentVideo = {
      ...found.currentVideo,
      interstitialAdPositions,
      startFromInSec,
      stream: streamOf(entry.currentVideo),
    }
    this.metadata = metadata
    const bifParser = previews ? new BifParser(previews) : undefined
    shell.change({ bifParser, currentVideo, playerConfig })
    this.programs.begin(live ? metadata : undefined)
    const measured = this.getHeartbeat({ ...entry, authToken, isCasting })
    // A television gets this data with the video. On this device, the video doesn't wait for it.
    const heartbeatAnalytics = await (isCasting ? measured : undefined)
    if (!isWanted()) return
    const request = {
      ...entry,
      ...reload,
      authToken,
      currentVideo,
      deviceId,
      eventMetadata: metadata,
      getClientInfo,
      heartbeatAnalytics,
      live,
      playerConfig,
      userStateMvpd: getClientInfo?.().mvpd,
    }
    playback?.load(request)
    if (startFromInSec === undefined) {
      left?.whenLate((time) => {
        const isAtBeginning = playback !== null && playback.state.currentTime < BEGINNING
        if (isAtBeginning && isWanted()) playback.seek(toStreamTime(time))
      })
    }
    const { smartPromptFrequency: frequency } = readFeatures(playerConfig)
    this.smartPrompt.show({ enable: enableSmartPrompt, frequency })
    const told = await measured
    if (playback && isWanted()) {
      this.measurement.begin({ ...request, heartbeatAnalytics: told }, playback)
    }
  }

  /** Stops the video if the play service no longer allows it, for example without a provider. */
  async confirm(): Promise<void> {
    const { turn, wanted } = this
    const found = await this.findAgain()
    // If the service can't be reached, the video plays on.
    if (turn !== this.turn || !wanted || !found || !('refusal' in found)) return
    this.refuse(found.refusal, { currentVideo: wanted, playlist: this.shell.props.playlist })
  }

  /** Whether a video that has failed could play now. */
  async isReachable(): Promise<boolean> {
    const found = await this.findAgain()
    const { url } = found && 'currentVideo' in found ? found.currentVideo : {}
    return url ? isVideoReachable(url) : false
  }

  /** False until the wanted video's stream is found: the player still has the last video. */
  get hasWantedVideo(): boolean {
    return this.hasStreamOf(this.wanted)
  }

  /** Whether the player has this video, or another show of its channel. */
  hasStreamOf(video: VideoItem | undefined): boolean {
    const stream = video && streamOf(video)
    return stream !== undefined && stream === this.shell.playback?.state.currentVideo?.stream
  }

  /** Saves the current time, where the video continues when it is reloaded after an error. */
  markTime(): void {
    const state = this.shell.playback?.state
    const time = state ? toDisplayCurrentTime(state) : 0
    if (time > 0 && this.hasWantedVideo) this.brokenOff = { name: nameOf(this.wanted), time }
  }

  /** Called when the video plays. A reload that fails before still knows the saved time. */
  forgetTime(): void {
    this.brokenOff = undefined
  }

  /** Called each time the screen appears. */
  begin(): void {
    const { playback } = this.shell
    if (playback) this.measurement.resume(playback)
  }

  end(): void {
    this.measurement.leave()
  }

  /** Asks the play service again if there was no answer. Its refusals are final. */
  private async find(video: VideoItem, viewer: Viewer, isWanted: () => boolean) {
    const failures = new VideoFailures()
    for (;;) {
      const found = await this.finder.find(video, viewer).catch(() => null)
      const status = found && 'refusal' in found ? found.refusal.status : 0
      const isAnswered = found !== null && status < 500
      if (isAnswered || !this.shell.reloads.isConnected) return found
      if ((await failures.judgeRequest(status)) || !isWanted()) return found
    }
  }

  /** Looks for the wanted video's stream without loading it. */
  private async findAgain() {
    const { shell, wanted } = this
    const viewer = { ...shell.props, isMuted: false }
    return wanted ? new StreamFinder().find(wanted, viewer).catch(() => null) : null
  }

  /** Pauses the last video, so that the user sees at once that another one is loading. */
  private leaveLastVideo(): void {
    const { playback } = this.shell
    if (!playback?.state.currentVideo || this.hasWantedVideo) return
    playback.engine?.pause()
    playback.change({ loading: true })
  }

  private refuse(refusal: Refusal, { currentVideo, playlist }: Omit<Entry, 'currentVideoIndex'>) {
    const { audio, getClientInfo, onAuthError } = this.shell.props
    const explained = explainRefusal(refusal, audio)
    if (!onAuthError) {
      const needsProvider = refusal.status === FORBIDDEN && !tvProviderOf(getClientInfo)
      return this.shell.report({ ...explained, needsProvider })
    }
    onAuthError({
      errorCode: refusal.status,
      errorMessage: `${refusal.reason ?? ''}: ${explained.message}`,
      errors: [],
      videoData: { currentVideo, playlist },
    })
    // `onAuthError` can offer a sign-in, after which a reload may work.
    this.shell.report({ ...explained, buttonText: RELOAD_ERROR_BUTTON_TEXT })
  }

  /** The time at which the video failed before; `undefined` if it didn't fail or is live. */
  private findTime({ currentVideo }: Entry, live: boolean): number | undefined {
    if (this.brokenOff?.name !== nameOf(currentVideo)) this.brokenOff = undefined
    return live ? undefined : this.brokenOff?.time
  }

  /** Data for the measuring services. The video also plays without it. */
  private getHeartbeat(playing: {
    readonly authToken: AuthToken | undefined
    readonly currentVideoIndex: number
    readonly isCasting: boolean | undefined
  }): Promise<Heartbeat | undefined> {
    const { hasMovedOn, props, state } = this.shell
    const { analytics, audio, connectionType, getClientInfo, pinned } = props
    return prepHeartbeat({
      ...playing,
      analytics,
      audio,
      autoPlayAnalytics: hasMovedOn || analytics.autoplay,
      currentMetadata: this.metadata,
      currentVideo: { connectionType, ...state.currentVideo },
      live: this.shell.isLive(),
      pinned,
      programBoundaryEvent: this.programs.program,
      userStateMvpd: getClientInfo?.().mvpd,
    }).catch(() => undefined)
  }
}
