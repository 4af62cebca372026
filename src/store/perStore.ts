/** A map for each store, found by its state reader: what runs in one mustn't reach another. */
export const perStore = <Value>() => {
  const maps = new WeakMap<object, Map<string, Value>>()
  return (getState: object): Map<string, Value> => {
    const held = maps.get(getState) ?? new Map<string, Value>()
    maps.set(getState, held)
    return held
  }
}
