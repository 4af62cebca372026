import type { Listeners, Messages } from '../messages'

declare const print: (text: string) => void

type Tell = <Kind extends keyof Messages>(kind: Kind, ...values: Messages[Kind]) => void

/** Sends a message to the test's process, which reads what the engine prints. */
export const tellTest: Tell = (kind, ...values) =>
  print(`phone ${JSON.stringify({ kind, values })}`)

let listeners: Listeners = {}

/** Has the phone itself receive these kinds of messages, instead of the test's process. */
export const receive = (kinds: Listeners) => {
  listeners = kinds
}

export const tell: Tell = (kind, ...values) => {
  const listener = listeners[kind]
  if (listener) listener(...values)
  else tellTest(kind, ...values)
}
