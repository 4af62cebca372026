/** A value that no component owns. Those that draw it read it by `useSyncExternalStore`. */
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
