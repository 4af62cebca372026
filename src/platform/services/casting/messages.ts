import { isSet, isTrue, textOrEmpty, wholeNumber } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'

// What the app and a receiver say to each other. The league's televisions read it here, too.

/** The path of their line at the league's server. */
export const CASTING_LINE = '/league-site/television/line'

type Data = Readonly<Record<string, unknown>>

const PLAYER_STATES = [
  'Buffering',
  'Ended',
  'Error',
  'Idle',
  'Loading',
  'Paused',
  'Playing',
  'Started',
  'Stopped',
  'Stopped_On_Disconnect',
] as const

/** While an ad plays, a receiver says that it has paused. */
export type CastPlayerState = (typeof PLAYER_STATES)[number]

/** Captions that a receiver can show. */
export interface CastTrack {
  readonly identifier: string
  readonly languageCode?: string | undefined
  readonly name?: string | undefined
}

/** How a receiver stands; times are in milliseconds. */
export interface CastStatus {
  readonly adDuration: number
  readonly adPosition: number
  readonly availableTracks: readonly CastTrack[]
  readonly currentTrack?: CastTrack | undefined
  /** What it plays. */
  readonly guid?: string | undefined
  readonly isAdPlaying: boolean
  readonly isStreamLive: boolean
  readonly playerState: CastPlayerState
  readonly streamDuration: number
  readonly streamPosition: number
}

export interface CastVolume {
  readonly isMute: boolean
  /** From 0 to 1. */
  readonly volume: number
}

/** What a receiver needs to find and play a video by itself. */
export interface CastVideo {
  /** With the user's tokens, which are for the receiver's requests alone. */
  readonly customProperties: Data
  readonly guid?: string | undefined
  readonly imageUrl: string
  readonly isLive?: boolean | undefined
  readonly startPositionInSeconds: number
  /** Of a video that the play service doesn't know. */
  readonly streamUrl: string
  readonly subtitle: string
  readonly title: string
  readonly tracks: Data
}

const nothing = (): undefined => undefined

const amount = (sent: unknown) => wholeNumber(sent) || 0

const readTrack = (sent: unknown): CastTrack => {
  const { identifier, languageCode, name } = recordAt(sent)
  return {
    identifier: textOrEmpty(identifier),
    languageCode: textOrEmpty(languageCode) || undefined,
    name: textOrEmpty(name) || undefined,
  }
}

const readVideo = (sent: unknown): CastVideo => {
  const video = recordAt(sent)
  return {
    customProperties: recordAt(video, 'customProperties'),
    guid: textOrEmpty(video.guid) || undefined,
    imageUrl: textOrEmpty(video.imageUrl),
    isLive: isTrue(video.isLive),
    startPositionInSeconds: amount(video.startPositionInSeconds),
    streamUrl: textOrEmpty(video.streamUrl),
    subtitle: textOrEmpty(video.subtitle),
    title: textOrEmpty(video.title),
    tracks: recordAt(video, 'tracks'),
  }
}

const readStatus = (sent: unknown): CastStatus => {
  const status = recordAt(sent)
  const { availableTracks, currentTrack, playerState } = status
  return {
    adDuration: amount(status.adDuration),
    adPosition: amount(status.adPosition),
    availableTracks: Array.isArray(availableTracks) ? availableTracks.map(readTrack) : [],
    currentTrack: isRecord(currentTrack) ? readTrack(currentTrack) : undefined,
    guid: textOrEmpty(status.guid) || undefined,
    isAdPlaying: isSet(status.isAdPlaying),
    isStreamLive: isSet(status.isStreamLive),
    playerState: PLAYER_STATES.find((state) => state === playerState) ?? 'Idle',
    streamDuration: amount(status.streamDuration),
    streamPosition: amount(status.streamPosition),
  }
}

const readVolume = (sent: unknown): CastVolume => {
  const { isMute, volume } = recordAt(sent)
  return { isMute: isSet(isMute), volume: amount(volume) }
}

/** What the app asks of a receiver, and how the receiver reads what comes with it. */
export const COMMANDS = {
  mute: nothing,
  pause: nothing,
  play: nothing,
  resetActiveTrack: nothing,
  /** In milliseconds. */
  seek: amount,
  setActiveTrack: readTrack,
  /** What the user's account service needs to know him there. */
  signIn: (sent: unknown) => recordAt(sent),
  smartPlay: readVideo,
  unmute: nothing,
} as const

/** What a receiver reports, and how the app reads it. */
export const REPORTS = {
  VZB_MEDIA_STATUS: readStatus,
  VZB_VOLUME_STATUS: readVolume,
} as const

type Read<Table extends Readonly<Record<string, (sent: unknown) => unknown>>> = {
  readonly [Name in keyof Table]: ReturnType<Table[Name]>
}

export type CastCommands = Read<typeof COMMANDS>
export type CastReports = Read<typeof REPORTS>

/** A screen that can play what is sent to it. */
export interface CastDevice {
  readonly id: string
  readonly name: string
}

/** Each word on a line; the league passes on what isn't for itself. */
export type CastFrame =
  // From who sends.
  | { readonly op: 'sender'; readonly app: string; readonly token: string }
  | { readonly op: 'connect'; readonly call: number; readonly device: string }
  | { readonly op: 'leave' }
  | CommandFrame
  // From a television; its key proves that it is the one that was there before.
  | { readonly op: 'television'; readonly key?: string | undefined }
  | { readonly op: 'off' }
  | { readonly op: 'report'; readonly name: keyof CastReports; readonly data: unknown }
  // To both.
  | { readonly op: 'answer'; readonly call: number; readonly failure?: string | undefined }
  | { readonly op: 'beat' }
  | { readonly op: 'refused'; readonly message: string }
  // To who sends.
  | { readonly op: 'devices'; readonly devices: readonly CastDevice[] }
  | { readonly op: 'ended'; readonly message: string }
  // To a television.
  | { readonly op: 'on'; readonly key: string; readonly name: string }
  | { readonly op: 'connected' }
  | { readonly op: 'left' }
  /** Who has sent the video is gone without a word. */
  | { readonly op: 'alone' }

export interface CommandFrame {
  readonly op: 'command'
  /** Wants an answer. */
  readonly call?: number | undefined
  readonly data: unknown
  readonly name: keyof CastCommands
}
