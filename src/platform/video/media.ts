import type { CaptionLook } from './captionLook'

/** Texts that belong to a video, one for each language. */
export interface MediaCaptions {
  readonly id: string
  readonly label: string
  readonly language: string
}

/** What a player is to play, and how; times are in seconds, rates of data in bits a second. */
export interface MediaSource {
  readonly address: string
  readonly autoplay: boolean
  /** For the device's own media controls. */
  readonly artwork?: string | undefined
  /** How much is held ready of what comes. */
  readonly bufferAhead?: number | undefined
  /** How much is kept of what has been shown, where the platform can choose. */
  readonly bufferBehind?: number | undefined
  readonly subtitle?: string | undefined
  readonly title?: string | undefined
  /** A short film begins in its best quality, since it is over before it could get better. */
  readonly isShort?: boolean | undefined
  /** How far behind the moment a live stream is shown. */
  readonly liveOffset?: number | undefined
  /** No quality beyond it, where the platform can choose. */
  readonly maxBitrate?: number | undefined
  /** Goes on while the user has another app before him, as a radio does. */
  readonly playsInBackground?: boolean | undefined
  /** Is about to play, although it doesn't yet. */
  readonly readsAhead?: boolean | undefined
  readonly startsAt?: number | undefined
}

/** Why a video can't be played, by the codes that the app has texts for. */
export const MEDIA_ERRORS = {
  /** The stream has ended for good. */
  over: '105',
  /** The address holds nothing that can be played. */
  source: '3000',
  /** The picture or the sound itself is damaged. */
  media: '5000',
  network: '6000',
} as const

/** What a stream turns out to be; its duration is 0 while it is live. */
export interface LoadedMedia {
  readonly captions: readonly MediaCaptions[]
  readonly duration: number
  readonly isLive: boolean
}

/** Whether the picture is in a small window over other apps. */
export interface PictureInPicture {
  readonly isOn: boolean
  /** It has come back to its own place, and the viewer with it. */
  readonly isRestored: boolean
}

/** Why a video can't go on. */
export interface MediaFailure {
  /** One of `MEDIA_ERRORS`. */
  readonly code: string
  readonly message: string
}

/** Hears what truly happens to a video; times are in seconds. */
export interface MediaObserver {
  /** An address has been taken up; everything before it is over. */
  onLoading: () => void
  onLoaded: (media: LoadedMedia) => void
  /** The length is known better than before. */
  onDuration: (duration: number) => void
  /** The picture moves, for the first time or after a pause. */
  onPlaying: () => void
  onPaused: () => void
  onEnded: () => void
  /** The picture stands still until more of it has come. */
  onBuffering: (isBuffering: boolean) => void
  onSeeking: (isSeeking: boolean) => void
  onTime: (currentTime: number, duration: number) => void
  onRate: (rate: number) => void
  onVolume: (volume: number, isMuted: boolean) => void
  /** A live stream has come to what it says itself, or what its playlist names by `EXT-X-DATERANGE`. */
  onDateRange: (attributes: Readonly<Record<string, string>>) => void
  onPictureInPicture: (window: PictureInPicture) => void
  onFailed: (failure: MediaFailure) => void
}

/** Plays one video after the other and tells its observer; `MediaView` shows its picture. */
export interface Media {
  readonly rate: number
  load(source: MediaSource): void
  /** Takes a live stream up at its edge. */
  play(): void
  pause(): void
  /** An infinite time is the edge of a live stream. */
  seek(seconds: number): void
  setMuted(isMuted: boolean): void
  /** Rejects when the device refuses the window; the video plays on where it is. */
  setPictureInPicture(isOn: boolean): Promise<void>
  setRate(rate: number): void
  setVolume(volume: number): void
  /** Shows these captions, or none. */
  showCaptions(id: string | undefined): void
  /** From now on, in every video. */
  styleCaptions(look: CaptionLook): void
  /** Ends it for good. */
  release(): void
}
