/** Whether all loads have worked. Use `true` for a load that isn't needed. */
export const allWorked = async (loads: readonly (Promise<boolean> | true)[]): Promise<boolean> =>
  (await Promise.all(loads)).every(Boolean)
