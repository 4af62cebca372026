import { StatusBar } from 'react-native'
import { type LockedOrientation, lockOrientation } from '../system/orientation'
import { isTablet } from '../system/screenSize'

export type Side = Extract<LockedOrientation, `landscape${string}`>

/** Gives a video the whole screen. A phone shows it lying on its side, as a tablet does anyway. */
export const fullWindow = {
  enter(side: Side) {
    if (!isTablet()) lockOrientation(side)
    StatusBar.setHidden(true, 'fade')
  },

  leave() {
    if (!isTablet()) lockOrientation('portrait')
    StatusBar.setHidden(false, 'fade')
  },

  /** Tells when the user has left it by a way of the platform's own; returns how to stop that. */
  onLeft:
    (_listener: () => void): (() => void) =>
    () =>
      undefined,
}
