import { lockAsync, OrientationLock } from 'expo-screen-orientation'

const LOCKS = {
  landscape: OrientationLock.LANDSCAPE,
  portrait: OrientationLock.PORTRAIT_UP,
}

export const lockOrientation = (orientation: 'portrait' | 'landscape'): Promise<void> =>
  lockAsync(LOCKS[orientation])
