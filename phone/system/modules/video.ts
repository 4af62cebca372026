import { timerFunctions } from '../timers'
import { queueTask } from '../turns'
import { SharedObject } from './expoCore'

type Status = 'idle' | 'loading' | 'readyToPlay'

interface Source {
  readonly contentType?: string
}

/** Length of every video, in seconds. */
const LENGTH = 5

// In milliseconds. Videos are playlists, ads are files. Ads load faster, because the app leaves out
// an ad that isn't ready soon after its video.
const LOADING = { file: 50, playlist: 10_000 }

/** Members that throw once the player is released. */
const MEMBERS = [
  'bufferOptions',
  'currentTime',
  'duration',
  'isLive',
  'muted',
  'pause',
  'play',
  'playbackRate',
  'playing',
  'replace',
  'seekBy',
  'showNowPlayingNotification',
  'status',
  'staysActiveInBackground',
  'subtitleTrack',
  'volume',
]

const refuse = () => {
  throw new Error('Cannot use shared object that was already released')
}

/**
 * Sends its events in the same order as Android's player, which starts loading as soon as it is
 * created and, without a source, reports its end at once.
 */
class VideoPlayer extends SharedObject<Record<string, (event?: object) => void>> {
  availableSubtitleTracks = []
  currentTime = 0
  duration = 0
  isLive = false
  muted = false
  playbackRate = 1
  playing = false
  status: Status = 'idle'
  subtitleTrack = null
  volume = 1
  private clock: number | undefined
  private isReleased = false
  private isWanted = false
  private source: Source | null = null

  constructor(source: Source | null) {
    super()
    this.soon(() => this.prepare(source))
  }

  /** Starts the clock, which also ticks while nothing plays. */
  set timeUpdateEventInterval(seconds: number) {
    timerFunctions.clearInterval(this.clock)
    this.clock = timerFunctions.setInterval(() => this.pass(seconds), seconds * 1000)
  }

  replace(source: Source | null) {
    this.soon(() => this.prepare(source))
  }

  play() {
    this.isWanted = true
    this.soon(() => this.follow())
  }

  pause() {
    this.isWanted = false
    this.soon(() => this.follow())
  }

  seekBy(seconds: number) {
    this.currentTime += seconds
  }

  override release() {
    this.isReleased = true
    timerFunctions.clearInterval(this.clock)
    for (const name of MEMBERS) Object.defineProperty(this, name, { get: refuse, set: refuse })
  }

  private soon(task: () => void) {
    queueTask(() => {
      if (!this.isReleased) task()
    })
  }

  private report(event: string, value?: object) {
    this.soon(() => this.emit(event, value))
  }

  private prepare(source: Source | null) {
    this.source = source
    this.currentTime = 0
    this.duration = 0
    if (!source) return this.end()
    this.changeStatus('loading')
    this.report('sourceChange', { source })
    this.follow()
    const load = () => {
      if (source === this.source) this.soon(() => this.load())
    }
    const isPlaylist = source.contentType === 'hls'
    timerFunctions.setTimeout(load, isPlaylist ? LOADING.playlist : LOADING.file)
  }

  private load() {
    this.duration = LENGTH
    this.report('sourceLoad', { availableSubtitleTracks: [], duration: LENGTH })
    this.changeStatus('readyToPlay')
    this.follow()
  }

  private end() {
    this.report('playToEnd')
    this.changeStatus('idle')
    this.follow()
  }

  private changeStatus(status: Status) {
    const oldStatus = this.status
    this.status = status
    if (status !== oldStatus) this.report('statusChange', { oldStatus, status })
  }

  private follow() {
    const isPlaying = this.isWanted && this.status === 'readyToPlay'
    if (isPlaying === this.playing) return
    this.playing = isPlaying
    this.report('playingChange', { isPlaying })
  }

  private pass(seconds: number) {
    if (this.playing) {
      this.currentTime = Math.min(LENGTH, this.currentTime + seconds * this.playbackRate)
    }
    this.report('timeUpdate', { currentTime: this.currentTime })
    if (this.playing && this.currentTime === LENGTH) this.end()
  }
}

export const expoVideo = {
  VideoPlayer,
  VideoThumbnail: SharedObject,
  isPictureInPictureSupported: () => true,
}
