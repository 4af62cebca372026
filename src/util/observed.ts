/** A value outside the store. Components read it with `useSyncExternalStore`. */
export const observed = <Value>(first: Value) => {
  let value = first
  const listeners = new Set<() => void>()
  return {
    get: (): Value => value,
    set(next: Value): void {
      value = next
      for (const listener of listeners) listener()
    },
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
  }
}
