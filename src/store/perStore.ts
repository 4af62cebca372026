/** A separate map for each store. `getState` identifies the store. */
export const perStore = <Value>() => {
  const maps = new WeakMap<object, Map<string, Value>>()
  return (getState: object): Map<string, Value> => {
    const held = maps.get(getState) ?? new Map<string, Value>()
    maps.set(getState, held)
    return held
  }
}
