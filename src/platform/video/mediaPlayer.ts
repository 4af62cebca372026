import { createVideoPlayer, type SubtitleTrack, type VideoSource, type VideoView } from 'expo-video'
import { observed } from '@/util/observed'
import { httpRequest } from '../network/http'
import { isAppInFront, onForegroundChange } from '../system/appState'
import { CaptionReader } from './CaptionReader'
import { capStream } from './capStream'
import { type CaptionLook, USUAL_LOOK } from './captionLook'
import { type DateRange, DateRangeFollower, findStream, readDateRanges } from './dateRanges'
import type { Media, MediaObserver, MediaSource } from './media'
import { isPlaylist } from './mediaFile'
import { findStatus, VideoFailures } from './VideoFailures'
import { Visibility } from './visibility'

const SECONDS_BETWEEN_REPORTS = 0.25

/** Default delay of a live stream after a jump to its live position, in seconds. */
const LIVE_OFFSET = 10

/** Pause between reads of a live playlist's date ranges, in ms. */
const PLAYLIST_READS = 10000

/** In ms. Android stops a video slightly before it reports that the user has left the app. */
const LEAVING = 250

/** The player's message if it couldn't load something. After others, data couldn't be decoded. */
const LOST = 'Source error'

const toSource = (source: MediaSource, uri = source.address): VideoSource => {
  const { address, artwork, subtitle, title } = source
  return {
    contentType: isPlaylist(address) ? 'hls' : 'auto',
    metadata: {
      ...(artwork && { artwork }),
      ...(subtitle && { artist: subtitle }),
      ...(title && { title }),
    },
    uri,
  }
}

const readPlaylist = async (address: string) => {
  const reply = await httpRequest(address)
  return reply.text()
}

/** Plays videos with Android's own player, which chooses the quality by itself. */
export class MediaPlayer implements Media {
  readonly player = createVideoPlayer(null)
  readonly captionLook = observed(USUAL_LOOK)
  /** Current text of the captions that the app draws itself. */
  readonly captionWords = observed('')
  /** The view that shows the picture. */
  view: VideoView | null = null
  private failures = new VideoFailures()
  private loads = 0
  /** Whether a video has loaded. A new player reports the end of a video before it has one. */
  private isLoaded = false
  private isPlaying = false
  /** Whether the app wants the video to play. */
  private isWanted = false
  private unexplainedPause: ReturnType<typeof setTimeout> | undefined
  private source: MediaSource | undefined
  private ranges: readonly DateRange[] = []
  private reading: ReturnType<typeof setInterval> | undefined
  /** The caption track that the app draws itself. */
  private track: SubtitleTrack | null = null
  private readonly captionReader = new CaptionReader((words) => {
    if (words !== this.captionWords.get()) this.captionWords.set(words)
  })
  private readonly listeners: readonly { readonly remove: () => void }[]
  private readonly dateRanges = new DateRangeFollower(({ attributes }) =>
    this.observer.onDateRange(attributes),
  )
  private readonly visibility = new Visibility({
    onHidden: () => !this.source?.playsInBackground && this.player.pause(),
    onPictureInPicture: (window) => this.observer.onPictureInPicture(window),
  })

  constructor(private readonly observer: MediaObserver) {
    this.player.preservesPitch = true
    this.player.timeUpdateEventInterval = SECONDS_BETWEEN_REPORTS
    this.listeners = this.listen()
  }

  get rate(): number {
    return this.player.playbackRate
  }

  load(source: MediaSource): void {
    const { player } = this
    clearInterval(this.reading)
    clearTimeout(this.unexplainedPause)
    this.loads += 1
    this.failures = new VideoFailures()
    this.isPlaying = false
    this.isWanted = source.autoplay
    this.ranges = []
    this.dateRanges.forget()
    this.leaveCaptions()
    player.staysActiveInBackground = source.playsInBackground ?? false
    // Without the notification, Android may end background playback, and the user can't pause it.
    player.showNowPlayingNotification = source.playsInBackground ?? false
    const { bufferAhead } = source
    if (bufferAhead) player.bufferOptions = { preferredForwardBufferDuration: bufferAhead }
    this.observer.onLoading()
    this.open(source)
  }

  play(): void {
    this.isWanted = true
    if (this.player.isLive && !this.player.playing) this.seek(Number.POSITIVE_INFINITY)
    this.player.play()
  }

  pause(): void {
    this.isWanted = false
    this.player.pause()
    // The player reports no pause if it has already stopped, for example to load more.
    if (this.isPlaying && !this.player.playing) this.tellPaused()
  }

  seek(seconds: number): void {
    const { player } = this
    if (Number.isFinite(seconds)) {
      player.currentTime = seconds
      // A video that is opened again starts at the new time.
      if (this.source && !this.isLoaded) this.source = { ...this.source, startsAt: seconds }
    } else {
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
    // `CaptionReader` only supports films with a playlist. The device draws other captions.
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
    clearTimeout(this.unexplainedPause)
    for (const listener of this.listeners) listener.remove()
    this.player.release()
  }

  private listen() {
    const { player } = this
    return [
      player.addListener('sourceLoad', ({ availableSubtitleTracks }) => {
        this.isLoaded = true
        this.failures.hasLoaded = true
        if (player.isLive) {
          this.keepLiveOffset()
          this.readDateRanges()
        } else if (this.source?.startsAt) player.currentTime = this.source.startsAt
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
        if (!this.isLoaded) return
        this.isPlaying = false
        this.observer.onEnded()
      }),
      player.addListener('timeUpdate', ({ currentLiveTimestamp, currentTime }) => {
        this.visibility.check()
        // `timeUpdate` also comes while a video loads. Reported, it would hide the loading sign.
        if (this.isLoaded && player.status === 'readyToPlay') {
          this.observer.onTime(currentTime, this.duration)
        }
        this.captionReader.follow(currentTime)
        if (currentLiveTimestamp) this.dateRanges.follow(this.ranges, currentLiveTimestamp)
      }),
      player.addListener('playbackRateChange', ({ playbackRate }) =>
        this.observer.onRate(playbackRate),
      ),
      player.addListener('volumeChange', () => this.tellVolume()),
      player.addListener('mutedChange', () => this.tellVolume()),
      {
        remove: onForegroundChange((isInFront) => {
          clearTimeout(this.unexplainedPause)
          this.visibility.followApp(isInFront)
        }),
      },
    ]
  }

  private open(source: MediaSource): void {
    const { player } = this
    this.source = source
    this.isLoaded = false
    if (source.maxBitrate) this.loadCapped(source, source.maxBitrate)
    else player.replace(toSource(source), true)
    if (this.isWanted) player.play()
    else player.pause()
  }

  private async loadCapped(source: MediaSource, maxBitrate: number): Promise<void> {
    const load = this.loads
    const { address } = source
    this.player.replace(null, true)
    const playlist = await readPlaylist(address).catch(() => '')
    if (load !== this.loads) return
    this.player.replace(toSource(source, capStream(playlist, address, maxBitrate)), true)
  }

  /** Moves a live stream to the wanted offset. The device's player starts it at another one. */
  private keepLiveOffset(): void {
    const { currentOffsetFromLive, currentTime } = this.player
    const { liveOffset } = this.source ?? {}
    if (!liveOffset || currentOffsetFromLive === null) return
    this.player.seekBy(Math.max(-currentTime, currentOffsetFromLive - liveOffset))
  }

  private get duration(): number {
    const { duration, isLive } = this.player
    return isLive || !Number.isFinite(duration) ? 0 : Math.max(0, duration)
  }

  /** Call this when the small window over other apps opens or closes. */
  followPictureInPicture(isOn: boolean): void {
    // The small window shows only the device's own captions.
    if (this.track) this.player.subtitleTrack = isOn ? this.track : null
    this.visibility.followWindow(isOn)
  }

  private leaveCaptions(): void {
    this.track = null
    this.player.subtitleTrack = null
    this.captionReader.close()
  }

  /**
   * Reports plays and pauses. The player also stops while it loads more, at the end, and when the
   * user leaves the app: these stops aren't pauses. If the video plays on in the background, a stop
   * there is a pause, since it comes from the device's controls.
   */
  private followPlaying(isPlaying: boolean): void {
    clearTimeout(this.unexplainedPause)
    if (isPlaying === this.isPlaying) return
    if (isPlaying) {
      this.isPlaying = true
      this.observer.onPlaying()
      return
    }
    if (this.player.status !== 'readyToPlay') return
    const goesOnBehindApps = this.source?.playsInBackground || this.visibility.isInWindow
    if (!this.isWanted || goesOnBehindApps) this.tellPaused()
    else if (isAppInFront()) {
      this.unexplainedPause = setTimeout(() => this.tellPaused(), LEAVING)
    }
  }

  private tellPaused(): void {
    this.isPlaying = false
    this.observer.onPaused()
  }

  private tellVolume(): void {
    const { muted, volume } = this.player
    this.observer.onVolume(volume, muted)
  }

  /** Opens a failed video again where it stopped, unless that can't help. */
  private async fail(message: string): Promise<void> {
    const { failures, loads: load, player, source } = this
    if (!source) return
    this.observer.onBuffering(true)
    const code = message.includes(LOST)
      ? await failures.judgeRequest(await findStatus(source.address))
      : failures.judgeDamage(player.currentTime)
    if (load !== this.loads) return
    // The player forgets its time when the video is opened again.
    const startsAt = this.isLoaded ? player.currentTime : this.source?.startsAt
    if (code) this.observer.onFailed({ code, message })
    else this.open({ ...source, startsAt })
  }

  /** Reads the playlist's date ranges, which Android's player doesn't provide. */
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
