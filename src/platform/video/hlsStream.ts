import type Hls from 'hls.js'
import type { ErrorData, HlsConfig, LoadPolicy } from 'hls.js'
import type { DateRange } from './dateRanges'
import { createLoader } from './hlsLoader'
import { MEDIA_ERRORS, type MediaCaptions, type MediaFailure, type MediaSource } from './media'
import { VideoFailures } from './VideoFailures'

/** Default sizes of the buffer, in seconds. */
export const BUFFER = { ahead: 20, behind: 30 }

/**
 * In bits per second: enough for a picture of 720 lines. This is the assumed speed of the connection
 * until it has been measured.
 */
export const BITRATE_720 = 3_600_000

/** In segments: the delay of a live stream, and the largest delay before the player catches up. */
const BEHIND_LIVE = { liveMaxLatencyDurationCount: 7, liveSyncDurationCount: 3 }

/** After this many failures in a row, the library tries another quality. */
const TRIES = 2

/** Keeps asking for lost data. */
const persistent = (usual: LoadPolicy): LoadPolicy => {
  const retry = {
    maxNumRetry: Number.POSITIVE_INFINITY,
    maxRetryDelayMs: 4000,
    retryDelayMs: 1000,
    shouldRetry: (_config: unknown, failures: number) => failures < TRIES,
  }
  return { default: { ...usual.default, errorRetry: retry, timeoutRetry: retry } }
}

const configurationOf = (
  { DefaultConfig: usual }: typeof Hls,
  { liveOffset, startsAt, ...source }: MediaSource,
): Partial<HlsConfig> => ({
  abrEwmaDefaultEstimate: BITRATE_720,
  backBufferLength: source.bufferBehind ?? BUFFER.behind,
  fragLoadPolicy: persistent(usual.fragLoadPolicy),
  loader: createLoader(usual.loader),
  maxBufferLength: source.bufferAhead ?? BUFFER.ahead,
  playlistLoadPolicy: persistent(usual.playlistLoadPolicy),
  startPosition: startsAt || -1,
  // By default, the library first loads a segment only to measure the connection.
  testBandwidth: false,
  ...(liveOffset
    ? { liveMaxLatencyDuration: liveOffset * 2, liveSyncDuration: liveOffset }
    : BEHIND_LIVE),
})

/** Plays the stream of a playlist in a video element. */
export class HlsStream {
  private readonly hls: Hls
  private isClosed = false
  private isHalted = false
  private readonly failures = new VideoFailures()

  constructor(
    private readonly library: typeof Hls,
    source: MediaSource,
    private readonly onFailed: (failure: MediaFailure) => void,
  ) {
    const { address, isShort, maxBitrate } = source
    const { Events } = library
    this.hls = new library(configurationOf(library, source))
    this.hls.on(Events.MANIFEST_PARSED, (_, { levels }) => {
      this.failures.hasLoaded = true
      const last = levels.findLastIndex(({ bitrate }) => !maxBitrate || bitrate <= maxBitrate)
      // The lowest quality always stays.
      const best = Math.max(0, last)
      if (maxBitrate) this.hls.autoLevelCapping = best
      if (isShort) this.hls.startLevel = best
    })
    this.hls.on(Events.ERROR, (_, error) => {
      if (error.fatal) this.recover(error, address)
    })
    this.hls.subtitleDisplay = false
    this.hls.loadSource(address)
  }

  get captions(): readonly MediaCaptions[] {
    return this.hls.subtitleTracks.map(({ id, lang = '', name }) => ({
      id: String(id),
      label: name,
      language: lang,
    }))
  }

  /** A live stream's date ranges, and the date of the current picture. */
  get dateRanges(): { readonly now: number; readonly ranges: readonly DateRange[] } | undefined {
    const { latestLevelDetails: details, playingDate } = this.hls
    if (!details?.live || !playingDate) return undefined
    const ranges = Object.values(details.dateRanges).flatMap((range) =>
      range ? { attributes: { ...range.attr }, id: range.id, start: +range.startDate } : [],
    )
    return { now: +playingDate, ranges }
  }

  /**
   * The newest time of a live stream from which it can play without interruption; null until the
   * stream has loaded.
   */
  get edge(): number | null {
    return this.hls.liveSyncPosition
  }

  get isLive(): boolean {
    return this.hls.latestLevelDetails?.live ?? false
  }

  feed(element: HTMLVideoElement, onFed: () => void): void {
    this.hls.once(this.library.Events.MEDIA_ATTACHED, onFed)
    this.hls.attachMedia(element)
  }

  showCaptions(id: string | undefined): void {
    this.hls.subtitleTrack = id === undefined ? -1 : Number(id)
  }

  /** Stops loading while a live stream is paused. Otherwise the picture would move on. */
  halt(): void {
    if (!this.isLive) return
    this.isHalted = true
    this.hls.stopLoad()
  }

  /** Continues at the live position after `halt`. */
  takeUp(onMoved: () => void): void {
    if (!this.isHalted) return
    this.isHalted = false
    this.hls.once(this.library.Events.LEVEL_UPDATED, onMoved)
    this.hls.startLoad()
  }

  /**
   * Loads the data again after it couldn't be decoded. Returns false if that didn't help before.
   */
  repair(): boolean {
    if (this.failures.judgeDamage(this.hls.media?.currentTime ?? 0)) return false
    this.hls.recoverMediaError()
    return true
  }

  close(): undefined {
    this.isClosed = true
    this.hls.destroy()
  }

  private async recover(error: ErrorData, address: string): Promise<void> {
    const { details: message, response, type } = error
    const { MEDIA_ERROR, NETWORK_ERROR } = this.library.ErrorTypes
    if (type === MEDIA_ERROR && this.repair()) return
    const code =
      type === NETWORK_ERROR
        ? await this.failures.judgeRequest(response?.code ?? 0)
        : MEDIA_ERRORS.media
    if (this.isClosed) return
    if (code) this.onFailed({ code, message })
    else if (!this.failures.hasLoaded) this.hls.loadSource(address)
    else if (!this.isHalted) this.hls.startLoad()
  }
}
