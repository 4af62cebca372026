/*
 * Talks to the provider picker's gateway and builds the address of a provider's sign-in page. The
 * fetching methods share one request helper, which throws unless the reply is a success, so
 * callers get a body or a rejection. Only the picker list is reduced to known fields; the other
 * two replies are returned as they came. Building the sign-in address sends no request.
 */
import { authorizedRequest } from '@/auth/authorizedRequest'
import type { AuthToken } from '@/auth/authToken'
import { leagueOrigins, setting } from '@/config/environment/hosts'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import type { SynacorProviders } from '@/domain/liveVideo/types'
import { text } from '@/util/conversions'
import { shapeMap, shapeRecord, valueAt, whenSet } from '@/util/shapeRecord'

const bridge = setting('SSO_BRIDGE_ORIGIN', leagueOrigins.PRODUCTION)

/**
 * A function, so that the base URL is read at each use and not once when the module loads.
 */
const pickerAddress = () => `${QORAPIConfig.baseUrl}/videoauth/v1/synacor/authenticate`

/** The fields of a provider in the picker's list. */
export const SYNACOR_PROVIDER = {
  adobe_identifier: whenSet(text),
  adobeMsoId: whenSet(text),
  bridge_identifier: whenSet(text),
  displayName: whenSet(text),
  id: whenSet(text),
  logo: whenSet(text),
  logoUrl: whenSet(text),
  name: whenSet(text),
}

/**
 * Shapes each entry of one of the directory's maps, such as "featured", with the fields above.
 */
const providersAt = (directory: unknown, name: string) =>
  shapeMap(valueAt(directory, name), (sent) => shapeRecord(SYNACOR_PROVIDER, sent))

/** Returns a successful reply's body, and throws otherwise. */
const askGateway = async (authToken: AuthToken, url: string) => {
  const headers = { 'Content-Type': 'application/json' }
  const reply = await authorizedRequest(authToken, url, { headers })
  // The body is read before the status is judged, because the error may be told only there. A body
  // that isn't JSON therefore rejects here, whatever the status.
  const body = await reply.json()
  // An "errorCode" of 404 can come with status 200.
  const isNotFound = valueAt(body, 'errorCode') === 404
  // Success is 200 to 299 without that code in the body; only the number 404 counts, not a text.
  if (isNotFound || reply.status < 200 || reply.status > 299) {
    throw new Error(`The provider picker answered with status ${reply.status}`)
  }
  return body
}

interface Request {
  readonly authToken: AuthToken
}

interface SignIn {
  /** The provider's `bridge_identifier`. */
  readonly idp: string
  /** Encoded in Base64. */
  readonly partnerPayload: string
}

/** The provider picker: it lists television providers and links to their sign-in pages. */
export const Synacor = {
  async fetchPickerList({
    authToken,
    query = {},
  }: Request & { readonly query?: Readonly<Record<string, string>> }): Promise<SynacorProviders> {
    // An empty query gives an empty text, and then the address below gets no "?". With `{ a: 'b'
    // }` it ends in "/picker?a=b".
    const search = new URLSearchParams(Object.entries(query)).toString()
    const directory = await askGateway(
      authToken,
      `${pickerAddress()}/picker${search && `?${search}`}`,
    )
    return {
      alphabetical: providersAt(directory, 'alphabetical'),
      featured: providersAt(directory, 'featured'),
    }
  },

  fetchPickerProvidersList: ({ authToken }: Request) =>
    askGateway(authToken, `${pickerAddress()}/picker/providers`),

  // The encoding keeps an identifier with a slash or "?" within one segment of the path.
  fetchPickerSingleMVPD: ({ authToken, mvpd }: Request & { readonly mvpd: string }) =>
    askGateway(authToken, `${pickerAddress()}/picker/${encodeURIComponent(mvpd)}`),

  /** The address of a provider's sign-in page. The server expects unencoded values. */
  generateLoginUrl: ({ idp, partnerPayload }: SignIn) =>
    [
      `${bridge}/saml/module.php/bridge/login/index.php?idp=${idp}`,
      'service=qor',
      'force=true',
      `partner_payload=${partnerPayload}`,
      `return_url=${pickerAddress()}/redirect`,
      `timestamp=${Date.now() / 1000}`,
    ].join('&'),
}
