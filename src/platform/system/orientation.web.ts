/** A browser window has the shape that its user gives it. */
export const lockOrientation = async (_orientation: 'portrait' | 'landscape'): Promise<void> =>
  undefined
