import type { LiveVideoState, SynacorProvider } from '@/domain/liveVideo/types'

/** Streaming services that the provider picker lists too. */
const PROVIDERS = {
  amazon: { excludedFromMVPDProviders: true, idp: 'amazon' },
  espnPlus: { excludedFromMVPDProviders: true, idp: 'espnplus' },
  paramountPlus: { excludedFromMVPDProviders: true, idp: 'paramountplus' },
  peacock: { excludedFromMVPDProviders: true, idp: 'peacock' },
  youTube: { excludedFromMVPDProviders: false, idp: 'youtube' },
} as const

const EXCLUDED = new Set<string | undefined>(
  Object.values(PROVIDERS).flatMap(({ excludedFromMVPDProviders, idp }) =>
    excludedFromMVPDProviders ? idp : [],
  ),
)

/** The providers of the picker that bring television, without the streaming services. */
export const excludeStreamingIdentityProviders = (providers: readonly SynacorProvider[]) =>
  providers.filter(({ bridge_identifier }) => !EXCLUDED.has(bridge_identifier))

interface Wanted {
  readonly groupIds?: readonly string[] | undefined
  readonly groupNames?: readonly string[] | undefined
  readonly liveVideoState: LiveVideoState
  /** What the user looks for. */
  readonly providerName?: string | undefined
}

/** The providers of the groups, all of which are meant when none are given. */
export const getIdentityProviders = (wanted: Wanted) => {
  const { groupIds, groupNames, liveVideoState, providerName = '' } = wanted
  const groups = new Set(
    liveVideoState.identityProviderGroups
      ?.filter(
        ({ id, name }) => groupIds?.includes(id) !== false && groupNames?.includes(name) !== false,
      )
      .map(({ id }) => id),
  )
  const soughtName = providerName.toLowerCase()
  return (liveVideoState.identityProviders ?? []).filter(
    ({ identityProviderGroupIds = [], name }) =>
      (!soughtName || name?.toLowerCase().includes(soughtName)) &&
      identityProviderGroupIds.some((id) => groups.has(id)),
  )
}
