import type { LockedOrientation } from './orientation'

/** Does nothing. Browsers let pages lock the orientation only in full screen, if at all. */
export const lockOrientation = async (_orientation: LockedOrientation): Promise<void> => undefined
