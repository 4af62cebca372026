import type { LocationReason } from './locationPermission'

export const hasLocationPermission = async (): Promise<boolean> => {
  const { state } = await navigator.permissions.query({ name: 'geolocation' })
  return state === 'granted'
}

/** Browsers ask by themselves when the app requests the location. */
export const askForLocation = (_reason: LocationReason): Promise<boolean> =>
  new Promise((resolve) => {
    navigator.geolocation.getCurrentPosition(
      () => resolve(true),
      () => resolve(false),
    )
  })
