import { isSet, isTrue, textOrEmpty, wholeNumber } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'

// The messages between the app and receivers. The local league's televisions use this file, too.

/** Path of the web socket on the league's server. */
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

/** During an ad, a receiver reports that it is paused. */
export type CastPlayerState = (typeof PLAYER_STATES)[number]

/** A caption track. */
export interface CastTrack {
  readonly identifier: string
  readonly languageCode?: string | undefined
  readonly name?: string | undefined
}

/** A receiver's state. Times are in ms. */
export interface CastStatus {
  readonly adDuration: number
  readonly adPosition: number
  readonly availableTracks: readonly CastTrack[]
  readonly currentTrack?: CastTrack | undefined
  /** Why the video has failed: one of `MEDIA_ERRORS`, if the receiver knows it. */
  readonly errorCode?: string | undefined
  /** Id of the playing video. */
  readonly guid?: string | undefined
  readonly isAdPlaying: boolean
  readonly isStreamLive: boolean
  readonly playerState: CastPlayerState
  readonly streamDuration: number
  readonly streamPosition: number
}

export interface CastVolume {
  readonly isMute: boolean
  /** 0 to 1. */
  readonly volume: number
}

/** The data that a receiver needs to play a video. */
export interface CastVideo {
  /** Includes the user's tokens, for the receiver's own requests. */
  readonly customProperties: Data
  readonly guid?: string | undefined
  readonly imageUrl: string
  readonly isLive?: boolean | undefined
  readonly startPositionInSeconds: number
  /** The address of a video without `guid`, otherwise "". */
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
    errorCode: textOrEmpty(status.errorCode) || undefined,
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

/** Commands to a receiver, with the functions that read their data. */
export const COMMANDS = {
  mute: nothing,
  pause: nothing,
  play: nothing,
  resetActiveTrack: nothing,
  /** In ms. */
  seek: amount,
  setActiveTrack: readTrack,
  /** The user's data for the account service. */
  signIn: (sent: unknown) => recordAt(sent),
  smartPlay: readVideo,
  stop: nothing,
  unmute: nothing,
} as const

/** Reports of a receiver, with the functions that read their data. */
export const REPORTS = {
  VZB_MEDIA_STATUS: readStatus,
  VZB_VOLUME_STATUS: readVolume,
} as const

type Read<Table extends Readonly<Record<string, (sent: unknown) => unknown>>> = {
  readonly [Name in keyof Table]: ReturnType<Table[Name]>
}

export type CastCommands = Read<typeof COMMANDS>
export type CastReports = Read<typeof REPORTS>

/** A receiver. */
export interface CastDevice {
  readonly id: string
  readonly name: string
}

/** The receiver that the user has chosen. */
export interface CastReceiver extends CastDevice {
  /** Secret id of the session. Whoever knows it can end the session without a sign-in. */
  readonly session: string
}

/** The server's answer to a device that returns to a session which has ended. */
export const SESSION_OVER = 'Another device has used your TV since then.'

/** All messages on the web socket. The server forwards those between sender and television. */
export type CastFrame =
  // From the sender, the device that casts.
  | {
      readonly op: 'sender'
      readonly app: string
      /** The same after a lost connection, but not after a restart of the app. */
      readonly client: string
      readonly token: string
    }
  | {
      readonly op: 'connect'
      readonly call: number
      readonly device: string
      /**
       * After a lost connection or a restart of the app: refused if the session has ended, or if
       * another device or tab continues it.
       */
      readonly isReturn?: boolean | undefined
      readonly session: string
    }
  | CommandFrame
  // From a device that has cast, on a connection of its own. The server answers with "left".
  | { readonly op: 'leave'; readonly session: string }
  // From a television. With `key`, a reconnecting television continues its session.
  | { readonly op: 'television'; readonly key?: string | undefined }
  | { readonly op: 'off' }
  | { readonly op: 'report'; readonly name: keyof CastReports; readonly data: unknown }
  // To the sender, from the server or a television.
  | { readonly op: 'answer'; readonly call: number; readonly failure?: string | undefined }
  // To the sender or the television.
  | { readonly op: 'beat' }
  | { readonly op: 'refused'; readonly message: string }
  // To the sender.
  | { readonly op: 'devices'; readonly devices: readonly CastDevice[] }
  | { readonly op: 'ended'; readonly message: string }
  // To a television.
  | { readonly op: 'on'; readonly key: string; readonly name: string }
  | { readonly op: 'connected' }
  | { readonly op: 'left'; readonly session?: string | undefined }
  /** The sender has disappeared without leaving. */
  | { readonly op: 'alone' }

export interface CommandFrame {
  readonly op: 'command'
  /** If set, the television answers with this number. */
  readonly call?: number | undefined
  readonly data: unknown
  readonly name: keyof CastCommands
}
