/** Whether loads that run side by side have all worked; true stands for one that isn't needed. */
export const allWorked = async (loads: readonly (Promise<boolean> | true)[]): Promise<boolean> =>
  (await Promise.all(loads)).every(Boolean)
