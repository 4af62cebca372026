export interface SessionFailure {
  readonly error: true
  readonly message: string
  readonly status: 'failure'
}

/** Null outside of a browser. */
export type SessionAnswer = { readonly status: 'success' } | SessionFailure | null

interface Session {
  /** Null outside of a browser; `undefined` if the key is missing; can be a `SessionFailure`. */
  get(key: string): unknown
  remove(key: string): SessionAnswer
  set(key: string, value?: object): SessionAnswer
}

/** Data that a browser keeps until the tab closes. Never throws. */
export const SessionStorage: Session = { get: () => null, remove: () => null, set: () => null }
