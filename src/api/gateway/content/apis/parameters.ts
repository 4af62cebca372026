// Parameters that many requests share.
export const PAGE = 'limit offset sort'
export const SEASON = 'season seasonType=PRE|REG|PRO|POST'
export const VIDEO_SEARCH =
  `clipType gameId mcpobjectid personId playId ${SEASON} tag teamId videoChannel week ${PAGE}` as const
