import type { Mvpd } from './userRecords'

const GRACE = 60000

/** Whether a sign-in with a TV provider ended over a minute ago. Also true without a sign-in. */
export const isMVPDExpired = (mvpd: Mvpd | null | undefined) => {
  const expires = Number(mvpd?.authentication?.expires)
  return !expires || expires < Date.now() - GRACE
}
