import type { LockedOrientation } from './orientation'

/** Browser windows can't be rotated. */
export const lockOrientation = async (_orientation: LockedOrientation): Promise<void> => undefined
