/*
 * Keeps values as JSON in the browser's `sessionStorage`. Each access runs inside `attempt`, which
 * turns a thrown error into a returned `SessionFailure`.
 */
import type { SessionAnswer, SessionFailure } from './sessionStorage'

/** Browsers throw if the storage is full or forbidden. */
const attempt = <Value>(use: () => Value): SessionFailure | Value => {
  try {
    return use()
  } catch (failure) {
    const message = failure instanceof Error ? failure.message : String(failure)
    return { error: true, message, status: 'failure' }
  }
}

const SUCCESS = { status: 'success' } as const

export const SessionStorage = {
  get: (key: string): unknown =>
    attempt(() => {
      // An empty key or a missing text gives `undefined`. Text that isn't JSON makes `JSON.parse`
      // throw, so `get` returns a failure.
      const text = key && window.sessionStorage.getItem(key)
      return text ? JSON.parse(text) : undefined
    }),
  remove: (key: string): SessionAnswer =>
    attempt(() => {
      window.sessionStorage.removeItem(key)
      return SUCCESS
    }),
  set: (key: string, value: object = {}): SessionAnswer =>
    attempt(() => {
      window.sessionStorage.setItem(key, JSON.stringify(value))
      return SUCCESS
    }),
}
