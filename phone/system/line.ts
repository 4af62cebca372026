import type { Messages } from '../messages'

declare const print: (text: string) => void

/** Sends a message to the test's process, which reads what the engine prints. */
export const tell = <Kind extends keyof Messages>(kind: Kind, ...values: Messages[Kind]) =>
  print(`phone ${JSON.stringify({ kind, values })}`)
