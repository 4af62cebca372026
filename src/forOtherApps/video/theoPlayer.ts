import { DEFAULT_ERROR_BUTTON_TEXT } from '@/video/errors'

/** How much of a video has loaded, by name and by number. */
export const READY_STATE = {
  HAVE_NOTHING: 1,
  HAVE_METADATA: 2,
  HAVE_CURRENT_DATA: 3,
  HAVE_FUTURE_DATA: 4,
  HAVE_ENOUGH_DATA: 5,
  1: 'HAVE_NOTHING',
  2: 'HAVE_METADATA',
  3: 'HAVE_CURRENT_DATA',
  4: 'HAVE_FUTURE_DATA',
  5: 'HAVE_ENOUGH_DATA',
} as const

/** After this many failed requests for the same part of a stream, the player reports an error. */
export const RETRY_CONFIGURATION_MAX_RETRIES = 6

/** Errors after which a video can go on. */
export const NON_FATAL_ERROR_CODES = ['2004', '5004', '6001', '1005'] as const

export const DEFAULT_ERROR_BUTTON_TEXT_AUDIO = DEFAULT_ERROR_BUTTON_TEXT
