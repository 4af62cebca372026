import type { FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { originOf } from '../http/fields'
import type { Route } from '../http/routes'
import { FEATURED_PROVIDERS, PROVIDER_GROUPS, TV_PROVIDERS, type TvProvider } from './providers'

const logoOf = (request: FastifyRequest, { id }: TvProvider) =>
  `${originOf(request)}/pictures/providers/${id}.png`

const identityProviders = (request: FastifyRequest) =>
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
  const byName = TV_PROVIDERS.toSorted((one, other) => (one.name < other.name ? -1 : 1))
  return {
    alphabetical: directory(byName),
    featured: directory(TV_PROVIDERS.slice(0, FEATURED_PROVIDERS)),
  }
}

/** With whom users can sign in. */
export const DIRECTORY_ROUTES: readonly Route<FastifyRequest>[] = [
  ['GET', '/v1/identityProviderGroups', () => PROVIDER_GROUPS],
  ['GET', '/v1/identityProviders', identityProviders],
  ['GET', '/videoauth/v1/synacor/authenticate/picker', picker],
]
