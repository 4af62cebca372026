import Orientation, { type OrientationType } from 'react-native-orientation-locker'

/** How the device is held, whether or not the screen has turned with it. */
export type DeviceOrientation = `${OrientationType}`

/** "UNKNOWN" until the sensor has spoken. */
export const deviceOrientation = (): Promise<DeviceOrientation> =>
  new Promise((resolve) => {
    Orientation.getDeviceOrientation((orientation) => resolve(orientation || 'UNKNOWN'))
  })

export const onDeviceOrientationChange = (
  listener: (orientation: DeviceOrientation) => void,
): (() => void) => {
  // The library knows a listener by its function.
  const tell = (orientation: DeviceOrientation) => listener(orientation)
  Orientation.addDeviceOrientationListener(tell)
  return () => Orientation.removeDeviceOrientationListener(tell)
}

/** Whether the user lets the screen turn with the device. */
export const isAutoRotateOn = (): Promise<boolean> =>
  new Promise((resolve) => {
    Orientation.getAutoRotateState(resolve)
  })
