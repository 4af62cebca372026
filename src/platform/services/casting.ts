/** What lets a receiver sign the user in by itself. */
export class CastingSignInInfo {
  userId?: string
  userLogin?: string
  userFullName?: string
  accessToken?: string
  refreshToken?: string
  customData: Readonly<Record<string, unknown>> = {}
}

/** Answers the casting service when a receiver wants to know its user. */
export abstract class CastingSignInDelegate {
  abstract getSignInInfo(): CastingSignInInfo
}

export interface CastTrack {
  readonly identifier: string
  readonly languageCode?: string | undefined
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

/** While an ad plays, a receiver says that it has paused. */
export type CastPlayerState =
  | 'Buffering'
  | 'Ended'
  | 'Error'
  | 'Idle'
  | 'Loading'
  | 'Paused'
  | 'Playing'
  | 'Started'
  | 'Stopped'
  | 'Stopped_On_Disconnect'

export interface CastVolume {
  readonly isMute: boolean
  /** From 0 to 1. */
  readonly volume: number
}

type Subscribe<Told> = (listener: (told: Told) => void) => () => void

/** The casting service: whom it is connected to, and the commands for that receiver. */
export interface Caster {
  readonly getConnectedDevice: () => Promise<string>
  /** "NO_DEVICES_AVAILABLE", "CONNECTING", "CONNECTED" and others. */
  readonly getSessionState: () => Promise<string>
  readonly getVolume: () => Promise<CastVolume>
  /** Rejects when the receiver can't play the video. */
  readonly smartPlay: (video: Readonly<Record<string, unknown>>) => Promise<void>
  readonly play: () => void
  readonly pause: () => void
  readonly seek: (milliseconds: number) => void
  readonly mute: () => void
  readonly unmute: () => void
  readonly setActiveTrack: (track: CastTrack) => void
  readonly resetActiveTrack: () => void
  /** Asks the user whether he would rather watch on a television. */
  readonly showSmartPrompt: () => void
  readonly onMediaStatus: Subscribe<CastStatus>
  readonly onSessionState: Subscribe<string>
  readonly onVolume: Subscribe<CastVolume>
}

/** Without a casting service there is never a screen to cast to, and none to sign in. */
export const casting = {
  setup: async (_appId: string): Promise<void> => undefined,
  isAvailable: async (): Promise<boolean> => false,
  setSignInDelegate: (_delegate: CastingSignInDelegate): void => undefined,
  caster: (): Caster | undefined => undefined,
}
