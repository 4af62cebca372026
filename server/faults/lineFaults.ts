/** An open connection that can break. */
interface Line {
  readonly path: string
  readonly cut: () => void
  /** As when a network goes away: neither end hears of it. */
  readonly silence: () => void
}

/** What happens at once to the connections that are open. */
const BLOWS = {
  cut: (line: Line) => line.cut(),
  silent: (line: Line) => line.silence(),
}

type Blow = keyof typeof BLOWS
export const isBlow = (kind: string): kind is Blow => Object.hasOwn(BLOWS, kind)
export const BLOW_NAMES = Object.keys(BLOWS)

export const createLineFaults = () => {
  const lines = new Set<Line>()
  return {
    /** Gives what ends the watch. */
    watch: (line: Line) => {
      lines.add(line)
      return () => {
        lines.delete(line)
      }
    },
    strike: (blow: Blow, isStruck: (path: string) => boolean) => {
      for (const line of [...lines]) if (isStruck(line.path)) BLOWS[blow](line)
    },
  }
}

export type LineFaults = Pick<ReturnType<typeof createLineFaults>, 'watch'>
