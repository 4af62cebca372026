import { HostNetworkEnum } from '@/api/gateway/live/streamConstants'

/** Whether a program is live, shown again, or recorded. */
export const BroadcastAiringType = { LIVE: 'LIVE', REAIR: 'REAIR', VOD: 'VOD' } as const

/** Network codes of the league's own streams; "QORDR2" is the QOR Channel in staging. */
export const HostNetwork = { ...HostNetworkEnum, QORC: 'QORC', QORDR2: 'QORDR2' } as const

/** Channels that the app treats specially. `ABBR_NAME` is the network code. */
export const BROADCAST = {
  BRIVIO: { ABBR_NAME: HostNetwork.QORBX, NAME: 'Brivio' },
  MARIVON: { ABBR_NAME: 'QORQM' },
  QOR_DIGITAL: { ABBR_NAME: 'DERIRUVARA', NAME: 'QOR Digital' },
  QOR_NETWORK: { ABBR_NAME: HostNetwork.QORN, NAME: 'QOR Network' },
} as const

/** Possible values for a program within a live stream. */
export const PROGRAM_BOUNDARY_OPTIONS = {
  BROADCAST_AIRING_TYPE: {
    LIVE: BroadcastAiringType.LIVE,
    REAIR: BroadcastAiringType.REAIR,
  },
  /** The program that follows a game. */
  ENDGAME_MEDIA_OBJECT: { TITLE: 'ENDGAME' },
  GAME_CATEGORY: { TNF: 'TNF' },
} as const

export const STREAM_TYPE = { LINEAR: 'Linear', LIVE: 'Live', VOD: 'VOD' } as const

export const DISPLAY_MODE = {
  DOCKED: 'docked',
  HERO: 'hero',
  INLINE_JS: 'inline with JS rotation',
  VERTICAL: 'vertical',
} as const

export type DisplayMode = (typeof DISPLAY_MODE)[keyof typeof DISPLAY_MODE]

/** Audio players are either a strip in a page (small) or have a poster (large). */
export const PLAYER_TYPE = {
  AUDIO_LARGE: 'audio_large',
  AUDIO_SMALL: 'audio_small',
  VIDEO: 'video',
} as const

export type PlayerType = (typeof PLAYER_TYPE)[keyof typeof PLAYER_TYPE]

/** The `mcpID` of a placeholder, which has no video to pause. */
export const DUMMY_VIDEO_ID = 'dummyvideoconfig'
