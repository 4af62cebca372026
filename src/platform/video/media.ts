import type { CaptionLook } from './captionLook'

/** A caption track. */
export interface MediaCaptions {
  readonly id: string
  readonly label: string
  readonly language: string
}

/** A video with its settings. Times are in seconds, bitrates in bits per second. */
export interface MediaSource {
  readonly address: string
  readonly autoplay: boolean
  /** Address of a picture for the device's own media controls. */
  readonly artwork?: string | undefined
  /** How much to load in advance. */
  readonly bufferAhead?: number | undefined
  /** How much to keep of what has been played, if the platform supports it. */
  readonly bufferBehind?: number | undefined
  readonly subtitle?: string | undefined
  readonly title?: string | undefined
  /** In browsers, short films start in the best quality, since they are too short to switch. */
  readonly isShort?: boolean | undefined
  /** Delay of a live stream. */
  readonly liveOffset?: number | undefined
  /** The highest bitrate to use. The lowest quality is always available. */
  readonly maxBitrate?: number | undefined
  /** Continues in the background, like a radio. */
  readonly playsInBackground?: boolean | undefined
  /** Loads in advance, although it doesn't play yet. */
  readonly readsAhead?: boolean | undefined
  readonly startsAt?: number | undefined
}

/** Error codes of videos. The app has a text for each. */
export const MEDIA_ERRORS = {
  /** The address has no playable video. */
  source: '3000',
  /** The address has no video, but may have one later. */
  missing: '3001',
  /** The video's data is damaged. */
  media: '5000',
  network: '6000',
} as const

/** Facts about a loaded video. The duration of live streams is 0. */
export interface LoadedMedia {
  readonly captions: readonly MediaCaptions[]
  readonly duration: number
  readonly isLive: boolean
}

/** State of the small window over other apps. */
export interface PictureInPicture {
  readonly isOn: boolean
  /** The user has returned from the small window to the app. */
  readonly isRestored: boolean
}

export interface MediaFailure {
  /** One of `MEDIA_ERRORS`. */
  readonly code: string
  readonly message: string
}

/** Gets the events of a player. Times are in seconds. */
export interface MediaObserver {
  /** A new video is loading. */
  onLoading: () => void
  onLoaded: (media: LoadedMedia) => void
  /** The duration is known, or known more exactly than before. */
  onDuration: (duration: number) => void
  /** Playback has started or continued. */
  onPlaying: () => void
  onPaused: () => void
  onEnded: () => void
  /** Whether playback waits for more data. */
  onBuffering: (isBuffering: boolean) => void
  onSeeking: (isSeeking: boolean) => void
  onTime: (currentTime: number, duration: number) => void
  onRate: (rate: number) => void
  onVolume: (volume: number, isMuted: boolean) => void
  /** Playback has reached metadata in the stream, or a date range of the playlist. */
  onDateRange: (attributes: Readonly<Record<string, string>>) => void
  onPictureInPicture: (window: PictureInPicture) => void
  onFailed: (failure: MediaFailure) => void
}

/** Plays videos and reports to its observer. `MediaView` shows the picture. */
export interface Media {
  readonly rate: number
  load(source: MediaSource): void
  /** Live streams continue at the live position. */
  play(): void
  pause(): void
  /** `Infinity` is the live position. */
  seek(seconds: number): void
  setMuted(isMuted: boolean): void
  /** Rejects if the device refuses the small window. The video continues anyway. */
  setPictureInPicture(isOn: boolean): Promise<void>
  setRate(rate: number): void
  setVolume(volume: number): void
  /** `undefined` switches captions off. */
  showCaptions(id: string | undefined): void
  /** Also applies to later videos. */
  styleCaptions(look: CaptionLook): void
  /** The player can't be used after this. */
  release(): void
}
