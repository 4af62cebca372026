import { lockAsync, OrientationLock } from 'expo-screen-orientation'

const LOCKS = {
  landscape: OrientationLock.LANDSCAPE,
  // Our left is where the top of the device points, the library's where its foot does.
  landscapeLeft: OrientationLock.LANDSCAPE_RIGHT,
  landscapeRight: OrientationLock.LANDSCAPE_LEFT,
  portrait: OrientationLock.PORTRAIT_UP,
}

export type LockedOrientation = keyof typeof LOCKS

/** Some devices refuse; the app then stays as they hold it. */
export const lockOrientation = (orientation: LockedOrientation): Promise<void> =>
  lockAsync(LOCKS[orientation]).catch(() => undefined)
