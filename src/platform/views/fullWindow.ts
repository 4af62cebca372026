import { NavigationBar } from 'expo-navigation-bar'
import { StatusBar } from 'react-native'
import { type LockedOrientation, lockOrientation } from '../system/orientation'

export type Side = Extract<LockedOrientation, `landscape${string}`>

/** Gives a video the whole screen. A device whose app stands upright is laid on its side for it. */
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

  /** Tells when the user has left it by a way of the platform's own; returns how to stop that. */
  onLeft:
    (_listener: () => void): (() => void) =>
    () =>
      undefined,
}
