/*
 * Answers read-only questions about TV providers by reshaping the fixed lists in `providers.ts`;
 * nothing is stored between requests. One set of routes describes identity providers and their
 * groups, the other describes the same companies for the sign-in picker. Lookups by id build the
 * full list first and then filter it, so a single entry has the same shape as in its list.
 */
import type { FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { found } from '../gateway/found'
import { fieldsOf, originOf } from '../http/fields'
import type { Route } from '../http/routes'
import { FEATURED_PROVIDERS, PROVIDER_GROUPS, TV_PROVIDERS, type TvProvider } from './providers'

/**
 * The picture is named after the provider's id, so a new provider needs a picture under that name.
 */
const logoOf = (request: FastifyRequest, { id }: TvProvider) =>
  `${originOf(request)}/pictures/providers/${id}.png`

const allProviders = (request: FastifyRequest) =>
  TV_PROVIDERS.map((provider) => ({
    adobeMsoId: provider.id,
    displayName: provider.name,
    id: provider.id,
    identityProviderGroupIds: PROVIDER_GROUPS.map(({ id }) => id),
    logoUrl: logoOf(request, provider),
    name: provider.name,
    type: 'MVPD',
    website: `${originOf(request)}${LOCAL_LEAGUE.sitePath}/`,
  }))

/** All providers carry all networks, so each known group contains every provider. */
const identityProviders = (request: FastifyRequest) => {
  // No names means no filter. `DUZ_MVPD` plus an unknown name still gives the full list, while
  // unknown names alone give an empty one.
  const names = fieldsOf(request).list('identityProviderGroupNames')
  const isCarried = !names.length || PROVIDER_GROUPS.some(({ name }) => names.includes(name))
  return isCarried ? allProviders(request) : []
}

/**
 * Ids are unique in the lists passed here, so `found` receives one item or an empty array.
 */
const named = <Item extends { readonly id?: string }>(request: FastifyRequest, items: Item[]) =>
  found(items.filter(({ id }) => id === fieldsOf(request).text('id')))

const picker = (request: FastifyRequest) => {
  const directory = (providers: readonly TvProvider[]) =>
    Object.fromEntries(
      providers.map((provider) => [
        provider.id,
        {
          adobe_identifier: provider.id,
          adobeMsoId: provider.id,
          bridge_identifier: provider.id,
          displayName: provider.name,
          id: provider.id,
          logo: logoOf(request, provider),
          name: provider.name,
        },
      ]),
    )
  // Sorts a copy, because `featured` below depends on the original order: its first eight entries
  // run from `marrowby` to `thornabel`. Objects keep the insertion order of such text keys, so the
  // sorting survives in `alphabetical`; a purely numeric id would jump to the front.
  const byName = TV_PROVIDERS.toSorted((one, other) => (one.name < other.name ? -1 : 1))
  return {
    alphabetical: directory(byName),
    featured: directory(TV_PROVIDERS.slice(0, FEATURED_PROVIDERS)),
  }
}

/** The TV providers that users can choose. */
export const DIRECTORY_ROUTES: readonly Route<FastifyRequest>[] = [
  ['GET', '/v1/identityProviderGroups', () => PROVIDER_GROUPS],
  ['GET', '/v1/identityProviderGroups/:id', (request) => named(request, PROVIDER_GROUPS)],
  ['GET', '/v1/identityProviders', identityProviders],
  ['GET', '/v1/identityProviders/:id', (request) => named(request, allProviders(request))],
  ['GET', '/videoauth/v1/synacor/authenticate/picker', picker],
  [
    'GET',
    '/videoauth/v1/synacor/authenticate/picker/providers',
    (request) => Object.values(picker(request).alphabetical),
  ],
  [
    'GET',
    '/videoauth/v1/synacor/authenticate/picker/:id',
    (request) => named(request, Object.values(picker(request).alphabetical)),
  ],
]
