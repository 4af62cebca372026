/** An event with listeners. */
export const signal = <Told>() => {
  const listeners = new Set<(told: Told) => void>()
  return {
    hasListeners: () => listeners.size > 0,
    subscribe: (listener: (told: Told) => void) => {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
    tell: (told: Told) => {
      // Iterates over a copy, so a listener added by another listener during this call first hears
      // the next event.
      for (const listener of [...listeners]) listener(told)
    },
  }
}
