import { lockAsync, OrientationLock } from 'expo-screen-orientation'

const LOCKS = {
  landscape: OrientationLock.LANDSCAPE,
  // Our "left" means that the top of the device points left. In the library, the bottom does.
  landscapeLeft: OrientationLock.LANDSCAPE_RIGHT,
  landscapeRight: OrientationLock.LANDSCAPE_LEFT,
  portrait: OrientationLock.PORTRAIT_UP,
}

export type LockedOrientation = keyof typeof LOCKS

/** Does nothing if the device refuses. */
export const lockOrientation = (orientation: LockedOrientation): Promise<void> =>
  lockAsync(LOCKS[orientation]).catch(() => undefined)
