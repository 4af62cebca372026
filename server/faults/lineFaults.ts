/** An open web socket. */
interface Line {
  readonly path: string
  readonly cut: () => void
  /** Stops all messages without closing, as when a network disappears. */
  readonly silence: () => void
}

/** Faults that strike connections that are already open. */
const FAULTS = {
  cut: (line: Line) => line.cut(),
  silent: (line: Line) => line.silence(),
}

type Blow = keyof typeof FAULTS
export const isBlow = (kind: string): kind is Blow => Object.hasOwn(FAULTS, kind)
export const BLOW_NAMES = Object.keys(FAULTS)

export const createLineFaults = () => {
  const lines = new Set<Line>()
  return {
    /** Lets faults strike the connection, until the returned function is called. */
    watch: (line: Line) => {
      lines.add(line)
      return () => {
        lines.delete(line)
      }
    },
    strike: (blow: Blow, isStruck: (path: string) => boolean) => {
      for (const line of [...lines]) if (isStruck(line.path)) FAULTS[blow](line)
    },
  }
}

export type LineFaults = Pick<ReturnType<typeof createLineFaults>, 'watch'>
