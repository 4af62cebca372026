import type {
  CastPlayerState,
  CastStatus,
  CastTrack,
  CastVideo,
  CastVolume,
} from '@/platform/services/casting/messages'
import {
  type LoadedMedia,
  MEDIA_ERRORS,
  type MediaCaptions,
  type MediaFailure,
  type MediaObserver,
  type PictureInPicture,
} from '@/platform/video/media'
import { MediaPlayer } from '@/platform/video/mediaPlayer.web'
import { recordAt } from '@/util/shapeRecord'
import { clamp } from '@/util/values'
import { findStream } from './findStream'

const AD = '/league-site/television/ad.webm'

const toTrack = ({ id, label, language }: MediaCaptions): CastTrack => ({
  identifier: id,
  languageCode: language,
  name: label,
})

/** In seconds. */
const NOWHERE = { duration: 0, position: 0 }

const UNDER_WAY: readonly CastPlayerState[] = ['Buffering', 'Paused', 'Playing']

const inMilliseconds = (seconds: number) => Math.round(seconds * 1000)

interface Reports {
  readonly onStatus: (status: CastStatus) => void
  readonly onVolume: (volume: CastVolume) => void
}

/** Plays what the app casts, after an ad if the app asks for one. */
export class Receiver implements MediaObserver {
  private readonly media = new MediaPlayer(this)
  private state: CastPlayerState = 'Idle'
  private errorCode: string | undefined
  /** Only these fields are kept, since others contain the user's tokens. */
  private video: Pick<CastVideo, 'guid' | 'startPositionInSeconds' | 'title'> | undefined
  /** The video that follows the ad; undefined when no ad plays. */
  private film: { readonly address: string } | undefined
  private tracks: readonly CastTrack[] = []
  private isLive = false
  private time = NOWHERE
  /** Ends the search for the latest video's stream. */
  private search = new AbortController()
  /** Captions stay on for the next video. */
  private hasCaptions = false
  volume: CastVolume = { isMute: false, volume: 1 }

  constructor(private readonly reports: Reports) {
    this.media.setVolume(this.volume.volume)
  }

  get picture(): HTMLElement {
    return this.media.picture
  }

  get isPaused(): boolean {
    return this.state === 'Paused'
  }

  get title(): string {
    return this.video?.title ?? ''
  }

  get status(): CastStatus {
    const isAdPlaying = this.film !== undefined
    const start = { duration: 0, position: this.video?.startPositionInSeconds ?? 0 }
    const [ad, film] = isAdPlaying ? [this.time, start] : [NOWHERE, this.time]
    return {
      adDuration: inMilliseconds(ad.duration),
      adPosition: inMilliseconds(ad.position),
      availableTracks: this.tracks,
      currentTrack: this.hasCaptions ? this.tracks[0] : undefined,
      errorCode: this.errorCode,
      guid: this.video?.guid,
      isAdPlaying,
      isStreamLive: this.isLive,
      // The app expects "Paused" while an ad plays, together with `isAdPlaying`.
      playerState: isAdPlaying && this.state === 'Playing' ? 'Paused' : this.state,
      streamDuration: inMilliseconds(film.duration),
      streamPosition: inMilliseconds(film.position),
    }
  }

  /** Resolves when the stream has been looked for. The status tells whether there is one. */
  async smartPlay(video: CastVideo): Promise<void> {
    // The app sends a video again if the user reopens it while it plays.
    if (video.guid && video.guid === this.video?.guid && UNDER_WAY.includes(this.state)) {
      this.tell()
      return
    }
    this.search.abort()
    this.search = new AbortController()
    const { signal } = this.search
    const { guid, startPositionInSeconds, title } = video
    this.video = { guid, startPositionInSeconds, title }
    this.film = undefined
    this.errorCode = undefined
    this.tracks = []
    this.isLive = false
    this.time = { duration: 0, position: video.startPositionInSeconds }
    this.media.pause()
    this.enter('Loading')
    const address = await findStream(video, signal).catch(() => undefined)
    if (signal.aborted) return
    if (!address) {
      this.fail(MEDIA_ERRORS[address === '' ? 'missing' : 'network'])
      return
    }
    const { isActive } = recordAt(video.customProperties, 'adsInfo', 'config')
    if (isActive === true) {
      this.film = { address }
      this.open(AD)
    } else this.open(address, video.startPositionInSeconds)
  }

  readonly play = () => this.media.play()

  readonly pause = () => this.media.pause()

  readonly seek = (milliseconds: number) => {
    if (!this.film) this.media.seek(milliseconds / 1000)
  }

  readonly seekBy = (seconds: number) => {
    const { duration, position } = this.time
    if (duration) this.seek(clamp(position + seconds, { max: duration - 1, min: 0 }) * 1000)
  }

  readonly mute = () => this.media.setMuted(true)

  /** Browsers pause a video that is unmuted before the user has pressed anything on the page. */
  readonly unmute = () => {
    if (navigator.userActivation.hasBeenActive) this.media.setMuted(false)
  }

  readonly turnVolume = (difference: number) => {
    const volume = clamp(this.volume.volume + difference, { max: 1, min: 0 })
    this.media.setVolume(Math.round(volume * 10) / 10)
  }

  readonly togglePlaying = () => (this.isPaused ? this.play() : this.pause())

  readonly setActiveTrack = () => this.showCaptions(true)
  readonly resetActiveTrack = () => this.showCaptions(false)
  readonly toggleCaptions = () => this.showCaptions(!this.hasCaptions)

  readonly stop = () => {
    this.search.abort()
    this.film = undefined
    this.media.pause()
    if (!['Ended', 'Idle', 'Stopped'].includes(this.state)) this.enter('Stopped')
  }

  private showCaptions(areShown: boolean): void {
    this.hasCaptions = areShown
    this.media.showCaptions(areShown ? this.tracks[0]?.identifier : undefined)
    this.tell()
  }

  private open(address: string, startsAt = 0): void {
    this.media.load({
      address,
      autoplay: true,
      playsInBackground: true,
      startsAt,
      title: this.title,
    })
  }

  private enter(state: CastPlayerState): void {
    this.state = state
    this.tell()
  }

  private fail(errorCode: string): void {
    this.errorCode = errorCode
    this.enter('Error')
  }

  private tell(): void {
    this.reports.onStatus(this.status)
  }

  /** Plays the video after its ad, even if the ad failed. */
  private endAd(): boolean {
    const { film, video } = this
    if (!film) return false
    this.film = undefined
    this.time = { duration: 0, position: video?.startPositionInSeconds ?? 0 }
    this.open(film.address, video?.startPositionInSeconds)
    this.enter('Buffering')
    return true
  }

  // Calls from the media player.

  onLoaded({ captions, duration, isLive }: LoadedMedia): void {
    if (this.film) return
    this.tracks = captions.map(toTrack)
    this.isLive = isLive
    this.time = { ...this.time, duration }
    this.showCaptions(this.hasCaptions)
  }

  onTime(position: number, duration: number): void {
    this.time = { duration, position }
  }

  onDuration(duration: number): void {
    this.time = { ...this.time, duration }
  }

  onPlaying(): void {
    this.enter('Playing')
  }

  onPaused(): void {
    if (this.state === 'Playing' || this.state === 'Buffering') this.enter('Paused')
  }

  onBuffering(isBuffering: boolean): void {
    if (isBuffering && this.state === 'Playing') this.enter('Buffering')
    else if (!isBuffering && this.state === 'Buffering') this.enter('Playing')
  }

  onEnded(): void {
    if (!this.endAd()) this.enter('Ended')
  }

  onFailed({ code }: MediaFailure): void {
    if (!this.endAd()) this.fail(code)
  }

  onVolume(volume: number, isMute: boolean): void {
    this.volume = { isMute, volume }
    this.reports.onVolume(this.volume)
  }

  onSeeking(isSeeking: boolean): void {
    if (!isSeeking) this.tell()
  }

  onLoading(): void {
    // `smartPlay` has reported this already.
  }

  onRate(): void {
    // Televisions play at one speed only.
  }

  onDateRange(): void {
    // The messages to the app have no ad breaks or programs.
  }

  onPictureInPicture(_window: PictureInPicture): void {
    // Televisions have no picture-in-picture.
  }
}
