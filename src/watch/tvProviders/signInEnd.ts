import { MVPD_SUCCESS_PAGE } from '@/auth/tvProviders'
import { leagueSite } from '@/config/environment/hosts'
import type { TvProvider } from './tvProvider'

const SITE = new URL(`${leagueSite}/`)
const APP_SCHEME = 'qorff:'

const parse = (address: string) => (URL.canParse(address) ? new URL(address) : null)

// Another site's address may hold the league's, and the sign-in pages may share its host.
const isOnSite = ({ host, pathname, protocol }: URL) =>
  protocol === SITE.protocol && host === SITE.host && pathname.startsWith(SITE.pathname)

/** Whether a sign-in is over once its pages have led to this address. */
export const isWayBack = (address: string) => {
  if (address === 'about:blank') return true
  const url = parse(address)
  return url !== null && isOnSite(url)
}

/** This page ends it too, unless it is the answer to a form: that may ask for more. */
export const isSuccessPage = (address: string) => address.endsWith(MVPD_SUCCESS_PAGE)

/** What stands behind an address's "?", without being decoded. */
export const parseQueryString = (address: string): Readonly<Record<string, string | undefined>> => {
  const [, query] = address.split('?')
  const pieces = query ? query.split('&') : []
  return Object.fromEntries(
    pieces.map((piece) => {
      const [name, value] = piece.split('=')
      return [name, value]
    }),
  )
}

/** Who has signed in, when the address says so and comes from the chosen provider. */
export const readCallback = (address: string, { bridge_identifier }: TvProvider) => {
  const url = parse(address)
  if (!url || !(url.protocol === APP_SCHEME || isOnSite(url))) return null
  const { expiryTimestamp, idp, userId, uuid } = parseQueryString(address)
  const isWhole = expiryTimestamp && idp && userId && uuid
  return isWhole && idp === bridge_identifier ? { expiryTimestamp, idp, userId, uuid } : null
}
