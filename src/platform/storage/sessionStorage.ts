export interface SessionFailure {
  readonly error: true
  readonly message: string
  readonly status: 'failure'
}

/** Null where there is no browser whose session could keep anything. */
export type SessionAnswer = { readonly status: 'success' } | SessionFailure | null

interface Session {
  /** What was kept; undefined when there is nothing under this key. */
  get(key: string): unknown
  remove(key: string): SessionAnswer
  set(key: string, value?: object): SessionAnswer
}

/** What a browser keeps until its window closes, and never a reason to fail. */
export const SessionStorage: Session = { get: () => null, remove: () => null, set: () => null }
