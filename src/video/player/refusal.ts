import type { EngineError } from '../engines/engine'
import {
  DEFAULT_ERROR_MESSAGE,
  DEFAULT_ERROR_MESSAGE_AUDIO,
  ERROR_MESSAGES,
  NOT_AVAILABLE,
  RELOAD_ERROR_BUTTON_TEXT,
} from '../errors'

/** The play service's answer if it refuses a stream. */
export interface Refusal {
  readonly message?: string | null | undefined
  readonly reason?: string | null | undefined
  readonly status: number
}

export const FORBIDDEN = 403
const GONE = 404

/** The service's message, unless it is technical or the video is gone. */
const getMessage = ({ message, status }: Refusal, isAudio = false): string => {
  if (status === GONE) return NOT_AVAILABLE
  if (message && !/error in/i.test(message)) return message
  return isAudio ? DEFAULT_ERROR_MESSAGE_AUDIO : DEFAULT_ERROR_MESSAGE
}

/** The message for the user. There is no "Reload" if the video is forbidden or deleted. */
export const explainRefusal = (refusal: Refusal, isAudio?: boolean): EngineError => ({
  message: getMessage(refusal, isAudio),
  ...(![FORBIDDEN, GONE].includes(refusal.status) && { buttonText: RELOAD_ERROR_BUTTON_TEXT }),
})

const { body, errorCodes: [errorCode] = [], headline } = ERROR_MESSAGES.network ?? {}

/** Shown if the play service is unreachable. */
export const OUT_OF_REACH: EngineError = { body, errorCode, headline }
