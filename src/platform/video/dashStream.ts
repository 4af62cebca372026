import type shaka from 'shaka-player/dist/shaka-player.dash-es2021'
import { pause } from '@/util/coordination'
import { valueAt } from '@/util/shapeRecord'
import { DashCaptions, leaveOutLost, TRIES } from './dashCaptions'
import { BITRATE_720, BUFFER } from './hlsStream'
import type { MediaCaptions, MediaFailure, MediaObserver, MediaSource } from './media'
import { textOf } from './streamMetadata'
import { findStatus, VideoFailures } from './VideoFailures'

/** In seconds. Between two requests for lost data. */
const PAUSE = 1

/** In ms. The library needs much less time to leave a video element. */
const LONGEST_LEAVING = 2000

const configurationOf = ({ liveOffset, ...source }: MediaSource) => ({
  abr: {
    defaultBandwidthEstimate: source.isShort ? Number.POSITIVE_INFINITY : BITRATE_720,
    restrictions: { maxBandwidth: source.maxBitrate ?? Number.POSITIVE_INFINITY },
    useNetworkInformation: false,
  },
  manifest: {
    dash: { ignoreSuggestedPresentationDelay: Boolean(liveOffset) },
    defaultPresentationDelay: liveOffset ?? 0,
  },
  mediaSource: { useSourceElements: false },
  streaming: {
    // The library's own repair leaves the video paused.
    allowMediaSourceRecoveries: false,
    bufferBehind: source.bufferBehind ?? BUFFER.behind,
    bufferingGoal: source.bufferAhead ?? BUFFER.ahead,
    // Without this, the video would wait for captions that can't be read.
    ignoreTextStreamFailures: true,
    retryParameters: { backoffFactor: 1, maxAttempts: TRIES },
    returnToEndOfLiveWindowWhenOutside: true,
  },
  textDisplayFactory: (player: shaka.Player) => new DashCaptions(player.getMediaElement()),
})

/** Plays the stream of a DASH manifest in a video element. */
export class DashStream {
  /** Only playlists have date ranges. The metadata of DASH is inside the stream. */
  readonly dateRanges = undefined
  private readonly player: shaka.Player
  private isClosed = false
  private isHalted = false
  private readonly failures = new VideoFailures()
  private open: (startsAt: number | undefined) => void = () => undefined

  constructor(
    { net, Player }: typeof shaka,
    private readonly source: MediaSource,
    private readonly onFailed: (failure: MediaFailure) => void,
    onMetadata: MediaObserver['onDateRange'],
  ) {
    // `leaveOutLost` needs such addresses.
    net.NetworkingEngine.registerScheme('data', net.HttpFetchPlugin.parse)
    this.player = new Player()
    this.player.configure(configurationOf(source))
    // A video that has loaded keeps asking for lost data.
    this.player.configure('streaming.failureCallback', (_: unknown) =>
      this.player.retryStreaming(PAUSE),
    )
    this.player.getNetworkingEngine()?.registerRequestFilter(leaveOutLost)
    const hear = (event: Event) => {
      const data = valueAt(event, 'detail', 'messageData') ?? valueAt(event, 'payload', 'data')
      const text = textOf(data)
      if (text) onMetadata({ [event.type]: text })
    }
    this.player.addEventListener('emsg', hear)
    this.player.addEventListener('metadata', hear)
  }

  get captions(): readonly MediaCaptions[] {
    return this.player.getTextTracks().map(({ id, label, language }) => ({
      id: String(id),
      label: label ?? language,
      language,
    }))
  }

  /** The newest time of a live stream from which it can play without interruption. */
  get edge(): number {
    return this.player.seekRange().end
  }

  get isLive(): boolean {
    return this.player.isLive()
  }

  feed(element: HTMLVideoElement, onFed: () => void): void {
    this.open = (startsAt) => this.load(element, startsAt).then(onFed, () => this.retry(startsAt))
    this.open(this.source.startsAt)
  }

  showCaptions(id: string | undefined): void {
    const track = this.player.getTextTracks().find((one) => String(one.id) === id)
    this.player.selectTextTrack(track ?? null)
  }

  /** Call this when the video pauses. The library itself loads no more than fits its buffer. */
  halt(): void {
    this.isHalted = this.isLive
  }

  /** Continues a live stream at the live position after `halt`. */
  takeUp(onMoved: () => void): void {
    if (this.isHalted) onMoved()
    this.isHalted = false
  }

  /** Loads the data again after it couldn't be decoded. Returns false if that didn't help before. */
  repair(): boolean {
    const { currentTime = 0 } = this.player.getMediaElement() ?? {}
    if (this.failures.judgeDamage(currentTime)) return false
    this.open(currentTime)
    return true
  }

  /** Resolves when the library no longer uses the video element. */
  close(): Promise<void> {
    this.isClosed = true
    return Promise.race([this.player.destroy(), pause(LONGEST_LEAVING)]).catch(() => undefined)
  }

  private async load(element: HTMLVideoElement, startsAt: number | undefined): Promise<void> {
    await this.player.attach(element)
    await this.player.load(this.source.address, startsAt || null)
    this.failures.hasLoaded = true
  }

  private async retry(startsAt: number | undefined): Promise<void> {
    if (this.isClosed) return
    const code = await this.failures.judgeRequest(await findStatus(this.source.address))
    if (this.isClosed) return
    if (code) this.onFailed({ code, message: 'The stream doesn’t load' })
    else this.open(startsAt)
  }
}
