import type { DeviceOrientation } from './deviceOrientation'

const ORIENTATIONS = {
  'landscape-primary': 'LANDSCAPE-LEFT',
  'landscape-secondary': 'LANDSCAPE-RIGHT',
  'portrait-primary': 'PORTRAIT',
  'portrait-secondary': 'PORTRAIT-UPSIDEDOWN',
} as const

/** Of a screen that was built wide, as a computer's, nobody knows how it is held. */
const orientationNow = (): DeviceOrientation => {
  const { angle, type } = screen.orientation
  return angle === 0 && type.startsWith('landscape') ? 'UNKNOWN' : ORIENTATIONS[type]
}

export const deviceOrientation = async (): Promise<DeviceOrientation> => orientationNow()

export const onDeviceOrientationChange = (
  listener: (orientation: DeviceOrientation) => void,
): (() => void) => {
  const tell = () => listener(orientationNow())
  screen.orientation.addEventListener('change', tell)
  return () => screen.orientation.removeEventListener('change', tell)
}

/** A browser turns its page only where the user lets it, and tells nothing otherwise. */
export const isAutoRotateOn = async (): Promise<boolean> => true
