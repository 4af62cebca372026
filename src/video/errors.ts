/**
 * Holds the texts shown when playback fails: some fixed sentences and button labels, and a table
 * of categories that gives an engine's error codes a headline and a body. `TheoEngine` searches
 * the table in order and takes the first category that lists its code, so a code belongs in one
 * category only.
 */
export const DEFAULT_ERROR_UNIVERSAL = 'Fumble! Looks like there was a problem.'
export const DEFAULT_ERROR_MESSAGE = 'Fumble! Looks like there was a problem with the video.'
export const DEFAULT_ERROR_MESSAGE_AUDIO = 'Fumble! Looks like there was a problem with the audio.'
export const NOT_AVAILABLE = 'This video is no longer available.'
export const DEFAULT_ERROR_BUTTON_TEXT = 'Close'
export const RELOAD_ERROR_BUTTON_TEXT = 'Reload'

interface ErrorCategory {
  /**
   * `null` where the headline stands alone, as for an unsupported platform.
   */
  readonly body: string | null
  /**
   * Codes are strings and have to match exactly; the number 6000 wouldn't find "6000".
   */
  readonly errorCodes: readonly string[]
  readonly headline: string
}

/**
 * The second part of the codes is counted up from 7000: 13 entries, from "7000" to "7012".
 */
const GENERIC: ErrorCategory = {
  body: 'Looks like this video cannot be played at this time.',
  errorCodes: [
    ...['1000', '2000', '2001', '2002', '2003', '2004', '4000', '4001', '4002'],
    ...Array.from({ length: 13 }, (_, index) => String(7000 + index)),
  ],
  headline: 'Sorry! Something has gone wrong.',
}

/**
 * Shared by `media` and `source`, which differ only in their codes.
 */
const ANOTHER_VIDEO = {
  body: 'Please select a different video or live stream.',
  headline: 'Sorry! Something has gone wrong with the video.',
}

/** The texts for an engine's error codes. */
export const ERROR_MESSAGES: Readonly<Record<string, ErrorCategory>> = {
  inactive: {
    body: 'Please select a different video or live stream.',
    errorCodes: ['105'],
    headline: 'Sorry! The live stream for this event is over.',
  },
  device: {
    body: 'Please try again.',
    errorCodes: ['5003'],
    headline: 'Sorry! Something has gone wrong with your video.',
  },
  generic: GENERIC,
  media: { ...ANOTHER_VIDEO, errorCodes: ['5000', '5001', '5002', '5004'] },
  network: {
    body: 'Please check your connection and try again.',
    errorCodes: ['6000', '6001'],
    headline: 'Sorry! A network error has been detected.',
  },
  platform: {
    body: null,
    errorCodes: ['9000', '9001', '9002'],
    headline: "Sorry! We don't support this platform.",
  },
  source: { ...ANOTHER_VIDEO, errorCodes: ['3000', '3001'] },
}

/** Errors after which reloading the same video may help. */
export const reloadErrorCodes = ERROR_MESSAGES.network?.errorCodes ?? []
