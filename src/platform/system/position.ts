import { Accuracy, getCurrentPositionAsync } from 'expo-location'
import { timeout as within } from '@/util/coordination'

export interface PositionOptions {
  readonly enableHighAccuracy?: boolean
  /** In ms. */
  readonly timeout?: number
}

export interface Position {
  readonly latitude: number
  readonly longitude: number
}

const LONGEST_SEARCH = 30000

/** The device's location. Needs the permission, and doesn't ask for it. */
export const currentPosition = async ({
  enableHighAccuracy = false,
  timeout = LONGEST_SEARCH,
}: PositionOptions): Promise<Position> => {
  const accuracy = enableHighAccuracy ? Accuracy.High : Accuracy.Balanced
  // Keeps the system from asking the user to switch on a more accurate mode.
  const search = getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false })
  const { coords } = await within(search, timeout)
  return { latitude: coords.latitude, longitude: coords.longitude }
}
