/*
 * Turns the app's errors into `fault` messages, which make the current test step fail. Exceptions
 * that React Native reports arrive with their frames already parsed, while rejected promises go
 * through `tellFault` with whatever value they carry.
 */
import { tell } from './line'

interface Frame {
  readonly file?: string
  readonly lineNumber?: number
  readonly methodName?: string
}

const DEPTH = 12

/**
 * Anything can be thrown or rejected with, so a value that isn't an `Error` is sent as its string.
 */
export const tellFault = (error: unknown) =>
  tell('fault', error instanceof Error ? (error.stack ?? error.message) : String(error))

interface Exception {
  readonly componentStack?: string | null
  readonly message: string
  readonly originalMessage?: string | null
  readonly stack: readonly Frame[]
}

/** React Native calls this for each uncaught error and each `console.error`. */
export const reportException = (exception: Exception) => {
  const { componentStack, message, originalMessage, stack } = exception
  const lines = stack.map(
    ({ file, lineNumber, methodName }) => `    at ${methodName} (${file}:${lineNumber})`,
  )
  // Splitting an empty stack gives one empty line, which the filter drops.
  const drawn = (componentStack ?? '').split('\n').filter(Boolean)
  tell(
    'fault',
    [originalMessage ?? message, ...lines.slice(0, DEPTH), ...drawn.slice(0, DEPTH)].join('\n'),
  )
}

declare const HermesInternal: {
  enablePromiseRejectionTracker(options: {
    readonly allRejections: boolean
    readonly onUnhandled: (id: number, reason: unknown) => void
  }): void
}

/** Reports rejected promises that nothing handles. */
export const watchPromises = () =>
  HermesInternal.enablePromiseRejectionTracker({
    allRejections: true,
    onUnhandled: (_id, reason) => tellFault(reason),
  })
