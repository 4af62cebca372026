import { NavigationBar } from 'expo-navigation-bar'
import { StatusBar } from 'react-native'
import { type LockedOrientation, lockOrientation } from '../system/orientation'

export type Side = Extract<LockedOrientation, `landscape${string}`>

/** Shows a video on the whole screen. Rotates the screen if the app is in portrait. */
export const fullWindow = {
  enter(isUpright: boolean, side: Side) {
    if (isUpright) lockOrientation(side)
    StatusBar.setHidden(true, 'fade')
    NavigationBar.setHidden(true)
  },

  leave(isUpright: boolean) {
    if (isUpright) lockOrientation('portrait')
    StatusBar.setHidden(false, 'fade')
    NavigationBar.setHidden(false)
  },

  /** Reports that the browser has left full screen, such as by the Escape key. */
  onLeft:
    (_listener: () => void): (() => void) =>
    () =>
      undefined,
}
