import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen'

/** Keeps the system's launch picture until `hideLaunchScreen`. */
export const keepLaunchScreen = (): void => {
  // This only fails if the app is already visible.
  preventAutoHideAsync().catch(() => undefined)
}

export const hideLaunchScreen = (): Promise<void> => hideAsync()

/** Whether the launch picture stays in view, so that the splash screen needs none of its own. */
export const isPictureKept = false
