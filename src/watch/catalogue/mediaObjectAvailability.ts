import type { AuthToken } from '@/auth/authToken'
import { textsOrNone } from '@/util/conversions'
import { recordsOf, valueAt } from '@/util/shapeRecord'

type Texts = readonly string[] | null | undefined

/** A stream's rules for who can watch it, and where. */
export interface MediaObject {
  readonly authorizations?: Readonly<Record<string, unknown>> | null | undefined
  readonly countryCodes?: Texts
  readonly dmaCodes?: Texts
  readonly hostNetwork?: string | null | undefined
  readonly networks?: Texts
}

/** Without any places, the stream is available everywhere. */
const isShownIn = (places: Texts, place = '') => {
  const named = (places ?? []).filter(Boolean)
  return named.length === 0 || named.includes(place)
}

const REQUIREMENTS: Readonly<Record<string, (object: MediaObject, token: AuthToken) => boolean>> = {
  countryCode: ({ countryCodes }, token) => isShownIn(countryCodes, token.countryCode),
  dmaCode: ({ dmaCodes }, token) => isShownIn(dmaCodes, token.dmaCode),
}

interface Asked {
  readonly mediaObject: MediaObject
  readonly qorToken: AuthToken | undefined
}

/**
 * Whether users with a TV provider can watch the stream. All requirements of at least one
 * authorization must be met.
 */
export const mediaObjectAvailabilityOptions = ({ mediaObject, qorToken }: Asked) => {
  const { authorizations, hostNetwork, networks } = mediaObject
  const waysIn = recordsOf(valueAt(authorizations, 'mvpd')).flatMap(([, way]) => recordsOf(way))
  const isOpen = waysIn.some(([, { requirements }]) =>
    textsOrNone(requirements).every(
      (name) => qorToken && REQUIREMENTS[name]?.(mediaObject, qorToken),
    ),
  )
  const isAvailableWithMVPDAuth = Boolean(
    qorToken && isOpen && hostNetwork && networks && networks.length > 0,
  )
  return { isAvailableWithMVPDAuth }
}
