/** A session in which the ad service learns that a person watches a live stream. */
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

/** Our builds come without the service. */
export const createAdNonces = (): AdNonces | undefined => undefined
