import type { LockedOrientation } from './orientation'

/** A browser window has the shape that its user gives it. */
export const lockOrientation = async (_orientation: LockedOrientation): Promise<void> => undefined
