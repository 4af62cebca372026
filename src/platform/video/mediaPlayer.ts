import { createVideoPlayer, type SubtitleTrack, type VideoSource, type VideoView } from 'expo-video'
import { observed } from '@/util/observed'
import { httpRequest } from '../network/http'
import { isAppInFront } from '../system/appState'
import { CaptionReader } from './CaptionReader'
import { type CaptionLook, USUAL_LOOK } from './captionLook'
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
  readonly captionLook = observed(USUAL_LOOK)
  /** What we draw ourselves of a film's captions. */
  readonly captionWords = observed('')
  /** Where its picture is shown. */
  view: VideoView | null = null
  private loads = 0
  private isPlaying = false
  private source: MediaSource | undefined
  private ranges: readonly DateRange[] = []
  private reading: ReturnType<typeof setInterval> | undefined
  /** Of the captions that are read here, in place of the device's own. */
  private track: SubtitleTrack | null = null
  private readonly captionReader = new CaptionReader((words) => {
    if (words !== this.captionWords.get()) this.captionWords.set(words)
  })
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
    this.leaveCaptions()
    player.staysActiveInBackground = source.playsInBackground ?? false
    const { bufferAhead } = source
    if (bufferAhead) player.bufferOptions = { preferredForwardBufferDuration: bufferAhead }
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

  async setPictureInPicture(isOn: boolean): Promise<void> {
    await (isOn ? this.view?.startPictureInPicture() : this.view?.stopPictureInPicture())
  }

  setRate(rate: number): void {
    this.player.playbackRate = rate
  }

  setVolume(volume: number): void {
    this.player.volume = volume
  }

  showCaptions(id: string | undefined): void {
    const { availableSubtitleTracks, isLive } = this.player
    const track = id === undefined ? null : (availableSubtitleTracks[Number(id)] ?? null)
    const { address = '' } = this.source ?? {}
    this.leaveCaptions()
    // Only of a film is it known which of its seconds the words belong to.
    if (!track || isLive || !isPlaylist(address)) {
      this.player.subtitleTrack = track
      return
    }
    this.track = track
    this.captionReader.open(address, track, () => {
      this.track = null
      this.player.subtitleTrack = track
    })
  }

  styleCaptions(look: CaptionLook): void {
    this.captionLook.set(look)
  }

  release(): void {
    this.loads += 1
    this.captionReader.close()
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
        this.captionReader.follow(currentTime)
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
    // Nothing that we draw goes along into it.
    if (this.track) this.player.subtitleTrack = isOn ? this.track : null
    this.observer.onPictureInPicture({ isOn, isRestored: !isOn && isAppInFront() })
  }

  private leaveCaptions(): void {
    this.track = null
    this.player.subtitleTrack = null
    this.captionReader.close()
  }

  /**
   * It also stands still while it waits for more, at the end, and in the background, unless it goes
   * on there and somebody has stopped it by the device's own controls.
   */
  private followPlaying(isPlaying: boolean): void {
    if (isPlaying === this.isPlaying) return
    const isHalted = !isAppInFront() && !this.source?.playsInBackground
    if (!isPlaying && (this.player.status !== 'readyToPlay' || isHalted)) return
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
