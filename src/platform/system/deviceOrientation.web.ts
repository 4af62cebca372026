import type { DeviceOrientation } from './deviceOrientation'

const ORIENTATIONS = {
  'landscape-primary': 'LANDSCAPE-LEFT',
  'landscape-secondary': 'LANDSCAPE-RIGHT',
  'portrait-primary': 'PORTRAIT',
  'portrait-secondary': 'PORTRAIT-UPSIDEDOWN',
} as const

// Safari before 16.4 lacks `screen.orientation`.
const canTell = () => 'orientation' in screen

/** Unknown for a screen that is in landscape without having been turned, such as a computer's. */
const orientationNow = (): DeviceOrientation => {
  if (!canTell()) return 'UNKNOWN'
  const { angle, type } = screen.orientation
  return angle === 0 && type.startsWith('landscape') ? 'UNKNOWN' : ORIENTATIONS[type]
}

export const deviceOrientation = async (): Promise<DeviceOrientation> => orientationNow()

export const onDeviceOrientationChange = (
  listener: (orientation: DeviceOrientation) => void,
): (() => void) => {
  if (!canTell()) return () => undefined
  const tell = () => listener(orientationNow())
  screen.orientation.addEventListener('change', tell)
  return () => screen.orientation.removeEventListener('change', tell)
}

/** Browsers only report rotations that the user allows. */
export const isAutoRotateOn = async (): Promise<boolean> => true
