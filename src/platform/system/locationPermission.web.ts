import type { LocationReason } from './locationPermission'

/** Browsers only share the location with pages that they consider secure. */
export const canAskForLocation = (): boolean => window.isSecureContext

/** Safari says "prompt" even after a yes, which is valid until the page closes. */
let hasAgreed = false

export const hasLocationPermission = async (): Promise<boolean> => {
  const { state } = await navigator.permissions.query({ name: 'geolocation' })
  // A browser that says "granted" also tells when the permission has ended.
  if (state !== 'prompt') hasAgreed = false
  return state === 'granted' || hasAgreed
}

/**
 * Browsers ask by themselves when the app requests the location. Rejects if the user agrees, but the
 * location can't be found.
 */
export const askForLocation = (_reason: LocationReason): Promise<boolean> =>
  new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      () => {
        hasAgreed = true
        resolve(true)
      },
      ({ code, message, PERMISSION_DENIED }) => {
        hasAgreed = code !== PERMISSION_DENIED
        if (hasAgreed) reject(new Error(message))
        else resolve(false)
      },
    )
  })
