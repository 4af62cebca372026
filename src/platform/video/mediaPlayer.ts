import { createVideoPlayer, type VideoSource, type VideoView } from 'expo-video'
import { httpRequest } from '../network/http'
import { isAppInFront } from '../system/appState'
import { type DateRange, DateRangeFollower, findStream, readDateRanges } from './dateRanges'
import { findFault } from './findFault'
import type { Media, MediaObserver, MediaSource } from './media'
import { isPlaylist } from './mediaFile'

const SECONDS_BETWEEN_REPORTS = 0.25

/** How far behind the moment a live stream is shown, in seconds. */
const LIVE_OFFSET = 10

/** How often a live playlist is read for what it names, in milliseconds. */
const PLAYLIST_READS = 10000

const toSource = ({ address, artwork, subtitle, title }: MediaSource): VideoSource => ({
  contentType: isPlaylist(address) ? 'hls' : 'auto',
  metadata: {
    ...(artwork && { artwork }),
    ...(subtitle && { artist: subtitle }),
    ...(title && { title }),
  },
  uri: address,
})

const readPlaylist = async (address: string) => {
  const reply = await httpRequest(address)
  return reply.text()
}

/** The device's own player. It chooses the quality by itself. */
export class MediaPlayer implements Media {
  readonly player = createVideoPlayer(null)
  /** Where its picture is shown. */
  view: VideoView | null = null
  private loads = 0
  private isPlaying = false
  private source: MediaSource | undefined
  private ranges: readonly DateRange[] = []
  private reading: ReturnType<typeof setInterval> | undefined
  private readonly listeners: readonly { readonly remove: () => void }[]
  private readonly dateRanges = new DateRangeFollower(({ attributes }) =>
    this.observer.onDateRange(attributes),
  )

  constructor(private readonly observer: MediaObserver) {
    this.player.timeUpdateEventInterval = SECONDS_BETWEEN_REPORTS
    this.listeners = this.listen()
  }

  get rate(): number {
    return this.player.playbackRate
  }

  load(source: MediaSource): void {
    const { player } = this
    clearInterval(this.reading)
    this.loads += 1
    this.source = source
    this.isPlaying = false
    this.ranges = []
    this.dateRanges.forget()
    player.staysActiveInBackground = source.playsInBackground ?? false
    this.observer.onLoading()
    player.replace(toSource(source), true)
    if (source.autoplay) player.play()
    else player.pause()
  }

  play(): void {
    if (this.player.isLive && !this.player.playing) this.seek(Number.POSITIVE_INFINITY)
    this.player.play()
  }

  pause(): void {
    this.player.pause()
  }

  seek(seconds: number): void {
    const { player } = this
    if (Number.isFinite(seconds)) player.currentTime = seconds
    else {
      const { liveOffset = LIVE_OFFSET } = this.source ?? {}
      player.seekBy(Math.max(0, (player.currentOffsetFromLive ?? 0) - liveOffset))
    }
  }

  setMuted(isMuted: boolean): void {
    this.player.muted = isMuted
  }

  setPictureInPicture(isOn: boolean): void {
    const change = isOn ? this.view?.startPictureInPicture() : this.view?.stopPictureInPicture()
    // The device has the last word on its windows; the video plays on where it is.
    change?.catch(() => undefined)
  }

  setRate(rate: number): void {
    this.player.playbackRate = rate
  }

  setVolume(volume: number): void {
    this.player.volume = volume
  }

  showCaptions(id: string | undefined): void {
    const { availableSubtitleTracks } = this.player
    this.player.subtitleTrack =
      id === undefined ? null : (availableSubtitleTracks[Number(id)] ?? null)
  }

  release(): void {
    this.loads += 1
    clearInterval(this.reading)
    for (const listener of this.listeners) listener.remove()
    this.player.release()
  }

  private listen() {
    const { player } = this
    return [
      player.addListener('sourceLoad', ({ availableSubtitleTracks }) => {
        if (this.source?.startsAt) player.currentTime = this.source.startsAt
        if (player.isLive) this.readDateRanges()
        this.observer.onLoaded({
          captions: availableSubtitleTracks.map(({ label, language }, index) => ({
            id: String(index),
            label,
            language,
          })),
          duration: this.duration,
          isLive: player.isLive,
        })
      }),
      player.addListener('statusChange', ({ error, status }) => {
        if (status === 'error') this.fail(error?.message ?? '')
        if (status === 'loading') this.observer.onBuffering(true)
        if (status !== 'readyToPlay') return
        if (this.duration) this.observer.onDuration(this.duration)
        this.observer.onBuffering(false)
      }),
      player.addListener('playingChange', ({ isPlaying }) => this.followPlaying(isPlaying)),
      player.addListener('playToEnd', () => {
        this.isPlaying = false
        this.observer.onEnded()
      }),
      player.addListener('timeUpdate', ({ currentLiveTimestamp, currentTime }) => {
        this.observer.onTime(currentTime, this.duration)
        if (currentLiveTimestamp) this.dateRanges.follow(this.ranges, currentLiveTimestamp)
      }),
      player.addListener('playbackRateChange', ({ playbackRate }) =>
        this.observer.onRate(playbackRate),
      ),
      player.addListener('volumeChange', () => this.tellVolume()),
      player.addListener('mutedChange', () => this.tellVolume()),
    ]
  }

  private get duration(): number {
    const { duration, isLive } = this.player
    return isLive || !Number.isFinite(duration) ? 0 : Math.max(0, duration)
  }

  /** Who closes the small window leaves the video; who opens the app from it watches on. */
  followPictureInPicture(isOn: boolean): void {
    this.observer.onPictureInPicture({ isOn, isRestored: !isOn && isAppInFront() })
  }

  /** It also stands still while it waits for more, at the end, and in the background. */
  private followPlaying(isPlaying: boolean): void {
    if (isPlaying === this.isPlaying) return
    if (!isPlaying && (this.player.status !== 'readyToPlay' || !isAppInFront())) return
    this.isPlaying = isPlaying
    if (isPlaying) this.observer.onPlaying()
    else this.observer.onPaused()
  }

  private tellVolume(): void {
    const { muted, volume } = this.player
    this.observer.onVolume(volume, muted)
  }

  private async fail(message: string): Promise<void> {
    const load = this.loads
    this.isPlaying = false
    const code = await findFault(this.source?.address ?? '')
    if (load === this.loads) this.observer.onFailed({ code, message })
  }

  /** The device's player keeps to itself what a playlist names, so it is read once more here. */
  private async readDateRanges(): Promise<void> {
    const load = this.loads
    const { address = '' } = this.source ?? {}
    const whole = await readPlaylist(address).catch(() => '')
    const stream = findStream(whole, address) ?? address
    const read = async () => {
      const playlist = await readPlaylist(stream).catch(() => undefined)
      if (playlist && load === this.loads) this.ranges = readDateRanges(playlist)
    }
    if (load !== this.loads) return
    clearInterval(this.reading)
    this.reading = setInterval(read, PLAYLIST_READS)
    read()
  }
}
