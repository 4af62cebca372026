import { MVPD_SUCCESS_PAGE } from '@/auth/tvProviders'
import { leagueSite } from '@/config/environment/hosts'
import type { TvProvider } from './tvProvider'

const SITE = new URL(`${leagueSite}/`)
const APP_SCHEME = 'qorff:'

const parse = (address: string) => (URL.canParse(address) ? new URL(address) : null)

// Compares the parts of the address: another site's address can contain the league's, and the
// sign-in pages can have the same host.
const isOnSite = ({ host, pathname, protocol }: URL) =>
  protocol === SITE.protocol && host === SITE.host && pathname.startsWith(SITE.pathname)

/** Whether this address ends a sign-in. */
export const isWayBack = (address: string) => {
  if (address === 'about:blank') return true
  const url = parse(address)
  return url !== null && isOnSite(url)
}

/**
 * Whether this is the page shown after a success. It ends a sign-in only if a link or a redirect
 * led there: after a form, more pages may follow.
 */
export const isSuccessPage = (address: string) => address.endsWith(MVPD_SUCCESS_PAGE)

/** The values after an address's "?", not decoded. */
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

/** The signed-in user from an address; `null` unless it comes from the chosen provider. */
export const readCallback = (address: string, { bridge_identifier }: TvProvider) => {
  const url = parse(address)
  if (!url || !(url.protocol === APP_SCHEME || isOnSite(url))) return null
  const { expiryTimestamp, idp, userId, uuid } = parseQueryString(address)
  const isWhole = expiryTimestamp && idp && userId && uuid
  return isWhole && idp === bridge_identifier ? { expiryTimestamp, idp, userId, uuid } : null
}
