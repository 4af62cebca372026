import Orientation, { type OrientationType } from 'react-native-orientation-locker'

/** How the user holds the device, even if the screen doesn't rotate. */
export type DeviceOrientation = `${OrientationType}`

/** "UNKNOWN" until the sensor's first value. */
export const deviceOrientation = (): Promise<DeviceOrientation> =>
  new Promise((resolve) => {
    Orientation.getDeviceOrientation((orientation) => resolve(orientation || 'UNKNOWN'))
  })

export const onDeviceOrientationChange = (
  listener: (orientation: DeviceOrientation) => void,
): (() => void) => {
  // A new function for each call, because the library identifies listeners by their function.
  const tell = (orientation: DeviceOrientation) => listener(orientation)
  Orientation.addDeviceOrientationListener(tell)
  return () => Orientation.removeDeviceOrientationListener(tell)
}

/** Whether the screen rotates with the device. */
export const isAutoRotateOn = (): Promise<boolean> =>
  new Promise((resolve) => {
    Orientation.getAutoRotateState(resolve)
  })
