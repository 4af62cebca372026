/*
 * Reads television providers and their groups from the identity platform. Requests share one
 * helper, which turns a failed request into a record instead of rejecting. The list methods then
 * throw, since such a record is no array, while the methods that take an id pass it on, so their
 * callers must check the reply themselves.
 */
import { authorizedRequest } from '@/auth/authorizedRequest'
import type { AuthToken } from '@/auth/authToken'
import { PavixConfig, sanitizeUrl } from '@/config/pavixConfig'
import { replyRecord } from '@/config/pavixResponse'
import { text, textOrEmpty, textsOrNone } from '@/util/conversions'
import { always, type ReplyRecord, recordsOf, shapeRecord, whenSet } from '@/util/shapeRecord'
import { requireArguments } from './requireArguments'

const GROUP = { id: always(textOrEmpty), name: always(textOrEmpty) }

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
 * Returns the reply without judging it. Callers encode the variable parts of `path` before they
 * pass it.
 */
const ask = ({ clientToken }: Request, path: string) => {
  const url = sanitizeUrl(`${PavixConfig.getApiPath()}/v1/${path}`)
  const headers = { 'Content-Type': 'application/json' }
  return replyRecord(authorizedRequest(clientToken, url, { headers }))
}

/**
 * Shapes each item of a list. This is where a failed request surfaces for the list methods: its
 * record isn't an array, so it becomes an "Invalid … data" error.
 */
const readList = <Item>(sent: unknown, name: string, shape: (item: ReplyRecord) => Item) => {
  if (!Array.isArray(sent)) throw new Error(`Invalid ${name} data`)
  return recordsOf(sent).map(([, item]) => shape(item))
}

/** Groups of television providers. Each group carries a certain network. */
export const IdentityProviderGroups = {
  // Being async, the method reports a missing token as a rejection, not as an exception at the
  // call. The same holds for the methods below.
  async getIdentityProviderGroups({ clientToken }: Request) {
    requireArguments('getIdentityProviderGroups', { clientToken })
    const groups = await ask({ clientToken }, 'identityProviderGroups')
    return readList(groups, 'identityProviderGroups', (sent) => shapeRecord(GROUP, sent))
  },

  async getIdentityProviderGroupsById({
    clientToken,
    identityProviderGroupId,
  }: Request & { readonly identityProviderGroupId: string }) {
    requireArguments('getIdentityProviderGroupsById', { clientToken, identityProviderGroupId })
    // Without the encoding, a slash in the id would lead to another path.
    const id = encodeURIComponent(identityProviderGroupId)
    return ask({ clientToken }, `identityProviderGroups/${id}`)
  },
}

/** The television providers of the identity platform. */
export const IdentityProviders = {
  /** All providers, or those in groups with these names. */
  async getIdentityProvider({
    clientToken,
    identityProviderGroupNames = [],
  }: Request & { readonly identityProviderGroupNames?: readonly string[] }) {
    requireArguments('getIdentityProvider', { clientToken })
    // Each name is encoded before joining, so a comma inside a name can't be taken for a
    // separator: `['A B', 'C,D']` becomes "A%20B,C%2CD".
    const names = identityProviderGroupNames.map(encodeURIComponent).join()
    // With no names the query stays empty, and the request asks for all providers.
    const query = names && `?identityProviderGroupNames=${names}`
    const providers = await ask({ clientToken }, `identityProviders${query}`)
    return readList(providers, 'identityProviders', (sent) => shapeRecord(PROVIDER, sent))
  },

  async getIdentityProviderById({ clientToken, id }: Request & { readonly id: string }) {
    requireArguments('getIdentityProviderById', { clientToken, id })
    return ask({ clientToken }, `identityProviders/${encodeURIComponent(id)}`)
  },
}
