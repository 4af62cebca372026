import { hasLocationPermission } from '@/platform/system/locationPermission'
import { currentPosition, type PositionOptions } from '@/platform/system/position'

/** The device's location. Rejects without permission, and doesn't ask the user for it. */
export const getCurrentLocation = async (options: PositionOptions = {}) => {
  if (await hasLocationPermission()) return currentPosition(options)
  throw new Error('Location permission denied')
}
