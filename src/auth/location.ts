import { hasLocationPermission } from '@/platform/system/locationPermission'
import { currentPosition, type PositionOptions } from '@/platform/system/position'

/** Where the device is, for an app that may know it already; the user is not asked. */
export const getCurrentLocation = async (options: PositionOptions = {}) => {
  if (await hasLocationPermission()) return currentPosition(options)
  throw new Error('Location permission denied')
}
