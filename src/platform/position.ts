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

/** Where the device is. The permission must have been given: this asks for none. */
export const currentPosition = async ({
  enableHighAccuracy = false,
  timeout = LONGEST_SEARCH,
}: PositionOptions): Promise<Position> => {
  const accuracy = enableHighAccuracy ? Accuracy.High : Accuracy.Balanced
  const { coords } = await within(getCurrentPositionAsync({ accuracy }), timeout)
  return { latitude: coords.latitude, longitude: coords.longitude }
}
