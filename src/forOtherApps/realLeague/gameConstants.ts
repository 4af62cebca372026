import { selfNamed } from '@/config/constants/selfNamed'

export const GAME_PHASES = selfNamed([
  'FINAL',
  'FINAL_OVERTIME',
  'HALFTIME',
  'INGAME',
  'PREGAME',
  'SUSPENDED',
  'CANCELLED',
])

/** PRO is the week of the all-star game, SB the week of the final. */
export const WEEK_TYPES = selfNamed([
  'COMBINE',
  'CONF',
  'DIV',
  'DRAFT',
  'HOF',
  'POST',
  'PRE',
  'REG',
  'WC',
  'PRO',
  'SB',
])

// Descriptions of the play after a touchdown.
export const XP_IS_GOOD_RESULT_TEXT = 'Extra Point Good'
export const XP_IS_NO_GOOD_RESULT_TEXT = 'Extra Point No Good'
export const TWO_POINT_CONVERSION_SUCCESS_TEXT = '2PT Conversion Success'
export const TWO_POINT_CONVERSION_FAIL_TEXT = '2PT Conversion Fails'

// In ms.
export const TIME_BEFORE_GAME_TO_SHOW_GAMES = 60 * 60 * 1000
export const TIME_AFTER_GAMEDAY_TO_SHOW_MATCHUPS = 0
/** This app has its own pauses between loads: see `src/loading/useRepeatedLoad.ts`. */
export const DEFAULT_REFETCH_INTERVAL = 30 * 1000
