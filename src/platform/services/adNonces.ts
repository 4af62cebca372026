import { isRecord } from '@/util/values'
import { httpRequest } from '../network/http'
import { addressOf, isMeasuring, outboxes } from './measurements'

/** What a session learns of the viewer. The apps share this name, with its misspelling. */
export const PALManangerEvent = { END: 'end', START: 'start', TOUCH: 'touch' } as const

type SessionEvent = (typeof PALManangerEvent)[keyof typeof PALManangerEvent]

/** A session that proves to the ad service that a person is watching a stream. */
export interface AdNonces {
  /** Missing until the session has begun. */
  readonly nonceManager?: unknown
  readonly init: (request: Readonly<Record<string, unknown>>) => Promise<void>
  readonly requestNonce: () => Promise<string>
  readonly sendAdTouch: () => void
  readonly sendPlaybackEnd: () => void
  readonly sendPlaybackStart: () => void
  readonly destroy: () => void
}

const openSession = async (request: Readonly<Record<string, unknown>>): Promise<string> => {
  const reply = await httpRequest(`${addressOf('adNonces')}/sessions`, {
    body: JSON.stringify(request),
    headers: { 'Content-Type': 'application/json' },
    method: 'POST',
  })
  const answer = await reply.json()
  if (isRecord(answer) && typeof answer.nonce === 'string') return answer.nonce
  throw new Error('The ad service has given no nonce')
}

class AdNonceSession implements AdNonces {
  /** The session's nonce. */
  nonceManager: string | undefined

  async init(request: Readonly<Record<string, unknown>>): Promise<void> {
    this.nonceManager = await openSession(request)
  }

  async requestNonce(): Promise<string> {
    if (this.nonceManager) return this.nonceManager
    throw new Error('The session has not begun')
  }

  readonly sendAdTouch = () => this.tell(PALManangerEvent.TOUCH)
  readonly sendPlaybackEnd = () => this.tell(PALManangerEvent.END)
  readonly sendPlaybackStart = () => this.tell(PALManangerEvent.START)

  destroy(): void {
    this.nonceManager = undefined
  }

  private tell(event: SessionEvent): void {
    if (this.nonceManager) outboxes.adNonces.tell({ event, nonce: this.nonceManager })
  }
}

/** `undefined` without the user's consent. */
export const createAdNonces = (): AdNonces | undefined =>
  isMeasuring('adNonces') ? new AdNonceSession() : undefined
