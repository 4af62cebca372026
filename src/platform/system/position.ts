import { Accuracy, getCurrentPositionAsync } from 'expo-location'
import { timeout as within } from '@/util/coordination'

export interface PositionOptions {
  readonly enableHighAccuracy?: boolean
  /** In milliseconds. */
  readonly timeout?: number
}

export interface Position {
  readonly latitude: number
  readonly longitude: number
}

const LONGEST_SEARCH = 30000

/** Where the device is. The permission must have been given: this asks the user nothing. */
export const currentPosition = async ({
  enableHighAccuracy = false,
  timeout = LONGEST_SEARCH,
}: PositionOptions): Promise<Position> => {
  const accuracy = enableHighAccuracy ? Accuracy.High : Accuracy.Balanced
  // Without this the system offers to switch on more exact positions.
  const search = getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false })
  const { coords } = await within(search, timeout)
  return { latitude: coords.latitude, longitude: coords.longitude }
}
