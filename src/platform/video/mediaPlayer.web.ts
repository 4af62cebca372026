/*
 * Plays a file or stream in one `<video>` element that lives as long as the player. A load first
 * lets go of the previous source, then either sets the element's `src` or fetches a streaming
 * library, chosen by file extension, and has it feed the element. What the observer hears comes
 * mostly from the element's events, filtered so that waiting, hiding and ending don't look like
 * pauses. `isWanted` keeps the app's wish while no source is ready or the page is hidden.
 */
import { whenIdle } from '../system/idle'
import type { CaptionLook } from './captionLook'
import { createCaptionsBox } from './captionsBox'
import { DashStream } from './dashStream'
import { DateRangeFollower } from './dateRanges'
import { HlsStream } from './hlsStream'
import {
  MEDIA_ERRORS,
  type Media,
  type MediaFailure,
  type MediaObserver,
  type MediaSource,
} from './media'
import { getMediaFileExtension } from './mediaFile'
import { followStreamMetadata } from './streamMetadata'
import { findStatus, VideoFailures } from './VideoFailures'

/**
 * Lets `loadStream` open both kinds of stream alike. The opener for playlists takes no
 * `onMetadata`.
 */
type OpenStream = (
  source: MediaSource,
  onFailed: (failure: MediaFailure) => void,
  onMetadata: MediaObserver['onDateRange'],
) => DashStream | HlsStream

/**
 * A repeated import resolves to the module that is already loaded, so calling this for each stream
 * costs little.
 */
const readHls = async (): Promise<OpenStream> => {
  const { default: library } = await import('hls.js')
  return (source, onFailed) => new HlsStream(library, source, onFailed)
}

const readDash = async (): Promise<OpenStream> => {
  const { default: library } = await import('shaka-player/dist/shaka-player.dash-es2021')
  return (...opening) => new DashStream(library, ...opening)
}

/** File extensions of streams, and what loads their library. */
const LIBRARIES = new Map([
  ['m3u8', readHls],
  ['mpd', readDash],
])

// Most streams need this library. It loads early, so that the first film doesn't wait for it.
whenIdle()
  .then(readHls)
  .catch(() => undefined)

/**
 * Replaces all the metadata, so a source without a title or artwork also clears what the last one
 * showed.
 */
const nameForDevice = ({ artwork, subtitle = '', title = '' }: MediaSource) => {
  navigator.mediaSession.metadata = new MediaMetadata({
    artist: subtitle,
    artwork: artwork ? [{ src: artwork }] : [],
    title,
  })
}

/** Plays files with the browser's player, and streams with a library. */
export class MediaPlayer implements Media {
  /** Contains the video and its captions. */
  readonly picture = document.createElement('div')
  private readonly element = document.createElement('video')
  /**
   * Undefined for plain files, and while a stream's library is still loading.
   */
  private stream: DashStream | HlsStream | undefined
  /** Pending while the last stream's library still uses the element. */
  private leaving: Promise<void> | undefined
  /** Whether the video counts as playing, even while it waits for data. */
  private isPlaying = false
  /** Whether the app wants the video to play. */
  private isWanted = false
  /**
   * Renewed by `load`, but kept when a failed file is opened again, so one object judges all
   * failures of a source.
   */
  private failures = new VideoFailures()
  /**
   * Grows whenever a source is left. Asynchronous steps remember it and stop if it has changed: if
   * a load starts at 1 and the next one makes it 2, the first finds 1 !== 2 after its wait and
   * touches nothing.
   */
  private loads = 0
  private playsInBackground = false
  private readonly listening = new AbortController()
  private readonly captions = createCaptionsBox(this.element, this.listening.signal)
  private readonly dateRanges = new DateRangeFollower(({ attributes }) =>
    this.observer.onDateRange(attributes),
  )

  constructor(private readonly observer: MediaObserver) {
    const { signal } = this.listening
    this.element.playsInline = true
    // The fit is inherited from `picture`, where the view sets it.
    Object.assign(this.element.style, { height: '100%', objectFit: 'inherit', width: '100%' })
    Object.assign(this.picture.style, { containerType: 'size', height: '100%', width: '100%' })
    this.picture.append(this.element, this.captions.element)
    followStreamMetadata(this.element, (said) => this.observer.onDateRange(said), signal)
    for (const [name, listen] of this.listeners()) {
      this.element.addEventListener(name, listen, { signal })
    }
    document.addEventListener('visibilitychange', () => this.followPage(), { signal })
  }

  get rate(): number {
    return this.element.playbackRate
  }

  load(source: MediaSource): void {
    this.leaveSource()
    this.failures = new VideoFailures()
    this.isWanted = source.autoplay
    this.playsInBackground = source.playsInBackground ?? false
    this.observer.onLoading()
    nameForDevice(source)
    // The lookup ignores case: `M3U8` finds `readHls`. Other extensions go straight to the
    // element.
    const readLibrary = LIBRARIES.get(getMediaFileExtension(source.address).toLowerCase())
    if (readLibrary) this.loadStream(source, readLibrary)
    else {
      this.element.preload = source.readsAhead ? 'auto' : 'metadata'
      this.openFile(source.address, source.startsAt)
    }
  }

  /**
   * Notes the wish even if it can't start yet. `openFile`, `loadStream` and `followPage` call this
   * again once there is a source or the page is visible.
   */
  play(): void {
    this.isWanted = true
    const { element } = this
    if (!this.hasSource || this.isHidden()) return
    this.stream?.takeUp(() => this.seek(Number.POSITIVE_INFINITY))
    element.play().catch((refusal: DOMException) => {
      if (refusal.name !== 'NotAllowedError') return
      // Before the user's first tap, browsers only play muted videos.
      if (element.muted) this.observer.onPaused()
      else {
        // The second attempt can't loop: if it is refused too, the element is already muted and a
        // pause is reported.
        element.muted = true
        this.play()
      }
    })
  }

  pause(): void {
    this.isWanted = false
    this.halt()
  }

  /**
   * An infinite time means the live position. Plain files have no `edge`, so for them nothing
   * happens.
   */
  seek(seconds: number): void {
    const time = Number.isFinite(seconds) ? seconds : this.stream?.edge
    if (typeof time === 'number') this.element.currentTime = time
  }

  setMuted(isMuted: boolean): void {
    this.element.muted = isMuted
  }

  /**
   * Does nothing if the state is already right. Turning it off thus leaves another video's small
   * window open.
   */
  async setPictureInPicture(isOn: boolean): Promise<void> {
    const isShown = document.pictureInPictureElement === this.element
    if (isOn === isShown || !document.pictureInPictureEnabled) return
    await (isOn ? this.element.requestPictureInPicture() : document.exitPictureInPicture())
  }

  setRate(rate: number): void {
    // New sources start with `defaultPlaybackRate`.
    this.element.defaultPlaybackRate = rate
    // The default alone wouldn't change the video that is already loaded.
    this.element.playbackRate = rate
  }

  setVolume(volume: number): void {
    this.element.volume = volume
  }

  showCaptions(id: string | undefined): void {
    this.stream?.showCaptions(id)
  }

  styleCaptions(look: CaptionLook): void {
    this.captions.dress(look)
  }

  /**
   * The listeners go first, so that emptying the element reports nothing more to the observer.
   */
  release(): void {
    this.listening.abort()
    this.setPictureInPicture(false).catch(() => undefined)
    this.leaveSource()
  }

  private listeners(): readonly (readonly [keyof HTMLVideoElementEventMap, () => void])[] {
    const { element, observer } = this
    return [
      ['canplay', () => observer.onBuffering(false)],
      ['durationchange', () => this.duration && observer.onDuration(this.duration)],
      ['ended', () => this.end()],
      // Closing the small window pauses the video. Returning to the page from it doesn't.
      [
        'leavepictureinpicture',
        () => observer.onPictureInPicture({ isOn: false, isRestored: !element.paused }),
      ],
      [
        'enterpictureinpicture',
        () => observer.onPictureInPicture({ isOn: true, isRestored: false }),
      ],
      ['error', () => this.findOwnFault()],
      ['loadedmetadata', () => this.tellLoaded()],
      ['pause', () => this.followPause()],
      ['playing', () => this.followPlaying()],
      ['ratechange', () => observer.onRate(element.playbackRate)],
      ['seeked', () => observer.onSeeking(false)],
      ['seeking', () => observer.onSeeking(true)],
      ['timeupdate', () => this.followTime()],
      ['volumechange', () => observer.onVolume(element.volume, element.muted)],
      ['waiting', () => observer.onBuffering(true)],
    ]
  }

  /**
   * In browsers with `ManagedMediaSource`, such as those on iPhones, the library for playlists adds
   * a `<source>` instead of setting `src`.
   */
  private get hasSource(): boolean {
    return this.element.hasAttribute('src') || this.element.querySelector('source') !== null
  }

  /**
   * Gives 0 if the length is unknown (`NaN` before the metadata arrives), infinite or that of a
   * live stream.
   */
  private get duration(): number {
    const { duration } = this.element
    return Number.isFinite(duration) && !this.stream?.isLive ? duration : 0
  }

  private leaveSource(): void {
    this.loads += 1
    this.isPlaying = false
    this.dateRanges.forget()
    // Without a stream, the earlier promise stays. If two files follow a stream quickly, the
    // second still waits for the stream to close.
    this.leaving = this.stream?.close() ?? this.leaving
    this.stream = undefined
    if (!this.hasSource) return
    // This makes the browser free the loaded data.
    this.element.removeAttribute('src')
    this.element.load()
  }

  private async openFile(address: string, startsAt = 0): Promise<void> {
    const load = this.loads
    if (this.leaving) await this.leaving
    if (load !== this.loads) return
    this.element.src = address
    // Before the metadata has loaded, the browser keeps this as the position to start from.
    if (startsAt) this.element.currentTime = startsAt
    if (this.isWanted) this.play()
  }

  private async loadStream(source: MediaSource, readLibrary: typeof readHls): Promise<void> {
    const load = this.loads
    const open = await readLibrary().catch(() => undefined)
    await this.leaving
    // Comes before the check for a missing library, so that an outdated load can't report a
    // failure over the current source.
    if (load !== this.loads) return
    if (!open) {
      this.fail({ code: MEDIA_ERRORS.network, message: 'The player for streams is missing' })
      return
    }
    this.stream = open(
      source,
      (failure) => this.fail(failure),
      (attributes) => this.observer.onDateRange(attributes),
    )
    // `stream` must be set by now, since `play` uses it. The wish is read when the callback runs,
    // so a pause in the meantime counts.
    this.stream.feed(this.element, () => this.isWanted && this.play())
  }

  private tellLoaded(): void {
    this.failures.hasLoaded = true
    const { captions = [], isLive = false } = this.stream ?? {}
    this.observer.onLoaded({ captions, duration: this.duration, isLive })
  }

  /**
   * Browsers also send `playing` after each wait for data. Only the first one after a pause, an
   * end or a new source is reported.
   */
  private followPlaying(): void {
    if (this.isPlaying) return
    this.isPlaying = true
    this.observer.onPlaying()
  }

  /** A stop at the end or on a hidden page doesn't count as a pause. */
  private followPause(): void {
    // `isPlaying` stays true on a hidden page, so going on after the return isn't reported as a
    // new start.
    if (this.element.ended || this.isHidden()) return
    this.isPlaying = false
    // The event comes late, and the video may have been started again.
    if (this.element.paused) this.observer.onPaused()
  }

  /**
   * Without clearing the wish, returning to the page would start a finished video again.
   */
  private end(): void {
    this.isPlaying = false
    this.isWanted = false
    this.observer.onEnded()
  }

  private followTime(): void {
    // Emptying the element can still send a `timeupdate`, whose time belongs to no source.
    if (!this.hasSource) return
    this.observer.onTime(this.element.currentTime, this.duration)
    const { now, ranges } = this.stream?.dateRanges ?? {}
    if (now && ranges) this.dateRanges.follow(ranges, now)
  }

  /**
   * Only a plain file that couldn't be fetched is judged by its request and may be opened again.
   * Damaged data, and stream errors that `repair` doesn't take on, fail at once.
   */
  private async findOwnFault(): Promise<void> {
    const { error } = this.element
    if (!error) return
    // The library for playlists doesn't notice when the browser can't decode its data.
    if (error.code === error.MEDIA_ERR_DECODE && this.stream?.repair()) return
    const { src } = this.element
    const load = this.loads
    const isLost = !this.stream && error.code !== error.MEDIA_ERR_DECODE
    if (isLost) this.observer.onBuffering(true)
    const code = isLost
      ? await this.failures.judgeRequest(await findStatus(src))
      : MEDIA_ERRORS.media
    if (load !== this.loads) return
    if (code) this.fail({ code, message: error.message })
    else this.openFile(src, this.element.currentTime)
  }

  /**
   * Leaves the source before reporting, so that a new `load` from within `onFailed` isn't torn
   * down afterwards.
   */
  private fail(failure: MediaFailure): void {
    this.leaveSource()
    this.observer.onFailed(failure)
  }

  /**
   * Leaves `isWanted` alone, unlike `pause`, so that `followPage` can resume the video.
   */
  private halt(): void {
    this.element.pause()
    this.stream?.halt()
  }

  private isHidden(): boolean {
    return document.hidden && !this.playsInBackground && !document.pictureInPictureElement
  }

  /** Pauses the video while the page is hidden, as the Android app does in the background. */
  private followPage(): void {
    if (this.isHidden()) this.halt()
    else if (this.isWanted && this.element.paused) this.play()
  }
}
