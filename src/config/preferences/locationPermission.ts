/*
 * Checks the location permission and asks for it only when it's missing.
 */
import { askForLocation, hasLocationPermission } from '@/platform/system/locationPermission'

const REASON = {
  title: 'Allow the QOR App to Determine Your Location',
  message: 'The QOR app uses your location to give you access to watch live games in your region.',
  buttonPositive: 'Accept',
}

export const isLocationPermissionGranted = (): Promise<boolean> => hasLocationPermission()

/** Rejects if the user refuses. */
export const requestLocationPermission = async (): Promise<void> => {
  if (await isLocationPermissionGranted()) return
  // The system's answer is a boolean; throwing turns a refusal into a rejection, so callers that
  // continue have the permission.
  if (!(await askForLocation(REASON))) throw new Error('Location permission denied')
}
