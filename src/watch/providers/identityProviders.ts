/*
 * Fetches the television providers and their groups from the identity platform. `list` makes a
 * fetch function for an endpoint: it sends the request with the client token, reads the reply,
 * insists on an array and shapes each record by a table of fields. The two exported objects differ
 * only in their endpoint and table.
 */
import { authorizedRequest } from '@/auth/authorizedRequest'
import type { AuthToken } from '@/auth/authToken'
import { PavixConfig, sanitizeUrl } from '@/config/pavixConfig'
import { asyncUnifiedResponse } from '@/config/pavixResponse'
import { text, textOrEmpty, textsOrNone } from '@/util/conversions'
import { always, type ReplyRecord, recordsOf, shapeRecord, whenSet } from '@/util/shapeRecord'

const GROUP = { id: always(textOrEmpty), name: always(textOrEmpty) }

/**
 * `getIdentityProviders` matches `identityProviderGroupIds` with the ids of the groups, so a
 * provider without any group id is never found there.
 */
const PROVIDER = {
  adobeMsoId: whenSet(text),
  displayName: whenSet(text),
  id: always(textOrEmpty),
  identityProviderGroupIds: always(textsOrNone),
  logoUrl: whenSet(text),
  name: whenSet(text),
  type: whenSet(text),
  website: whenSet(text),
}

interface Request {
  readonly clientToken: AuthToken
}

/**
 * The endpoint and shape are fixed first and the token comes with each call. `Item` follows from
 * what `shape` returns.
 */
const list =
  <Item>(name: string, shape: (sent: ReplyRecord) => Item) =>
  async ({ clientToken }: Request): Promise<Item[]> => {
    const url = sanitizeUrl(`${PavixConfig.getApiPath()}/v1/${name}`)
    const headers = { 'Content-Type': 'application/json' }
    const sent = await asyncUnifiedResponse(await authorizedRequest(clientToken, url, { headers }))
    // A reply of another form rejects with the endpoint's name, rather than counting as an empty
    // list.
    if (!Array.isArray(sent)) throw new Error(`Invalid ${name} data`)
    return recordsOf(sent).map(([, item]) => shape(item))
  }

/** What the television providers carry: each belongs to some of these groups. */
export const IdentityProviderGroups = {
  getIdentityProviderGroups: list('identityProviderGroups', (sent) => shapeRecord(GROUP, sent)),
}

/** The television providers that the identity platform knows. */
export const IdentityProviders = {
  getIdentityProvider: list('identityProviders', (sent) => shapeRecord(PROVIDER, sent)),
}
