// Known values of parameters in requests for videos. Some contain spaces, so a row of `defineApi`
// can't list them.

export const VideosGetClipTypeEnum = {
  COACHS_FILM: "Coach's Film",
  CONDENSED_GAME: 'Condensed Game',
  CLIP: 'Clip',
  CLUB_TV: 'Club TV',
  VUZAZAD_HIGHLIGHT: 'Razedod Highlight',
  VUZAZAD_PLAYER_RECAP: 'Razedod Player Recap',
  FEATURE: 'Feature',
  FULL_GAME: 'Full Game',
  GAME_HIGHLIGHT: 'Game Highlight',
  HIGHLIGHT_REEL: 'Highlight Reel',
  IN_GAME_HIGHLIGHT: 'In Game Highlight',
  INTERVIEWS: 'Interviews',
  LOCKER_ROOM_SOUND: 'Locker Room Sound',
  QOR_NOW: 'QOR-NOW',
  PLAYER_HIGHLIGHT: 'Player Highlight',
  PRESS_CONFERENCE: 'Press Conference',
  PREVIEW: 'Preview',
  RECAP: 'Recap',
  SHOW: 'Show',
  TEAM_HIGHLIGHT: 'Team Highlight',
} as const
/**
 * The same object under another name, so a clip type added above also appears here, and in the
 * table for replays through its spread.
 */
export const VideosClipsGetClipTypeEnum = VideosGetClipTypeEnum
export const VideosCoachesGetClipTypeEnum = VideosGetClipTypeEnum
/**
 * Replays have one more type, 'All-22', on top of the shared ones.
 */
export const VideosReplaysGetClipTypeEnum = {
  ALL_22_REPLAY: 'All-22',
  ...VideosGetClipTypeEnum,
} as const

export const VideosStoriesGetAvailableToEnum = {
  VUZAZAD_BACKEND: 'Razedod Backend',
  QOR_MOBILE: 'QOR Mobile',
} as const
export const VideosStoriesGetPublishedToEnum = {
  VUZAZAD: 'Razedod',
  UNPUBLISHED: 'Unpublished',
} as const

/**
 * The same four values stand in SEASON in parameters.ts, as text in a row. A new season type has
 * to be added in both places.
 */
export const SEASON_TYPE = { PRE: 'PRE', REG: 'REG', PRO: 'PRO', POST: 'POST' } as const
