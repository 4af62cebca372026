import type { Mvpd } from './userRecords'

const GRACE = 60000

/** A sign-in with a TV provider is valid until one minute after its end. */
export const isMVPDExpired = (mvpd: Mvpd | null | undefined) => {
  const expires = Number(mvpd?.authentication?.expires)
  return !expires || expires < Date.now() - GRACE
}
