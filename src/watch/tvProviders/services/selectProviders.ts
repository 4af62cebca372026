import { selfNamed } from '@/config/constants/selfNamed'
import type { LiveVideoState, SynacorProvider } from '@/domain/liveVideo/types'
import { nameSearch } from '@/util/nameSearch'

export const ProviderKeys = selfNamed(['amazon', 'espnPlus', 'paramountPlus', 'peacock', 'youTube'])

/** Whether a streaming service signs users in through Synacor. */
export const StreamingType = selfNamed(['nonSynacor', 'synacor'])

const streamingService = <Key extends keyof typeof ProviderKeys>(
  providerKey: Key,
  displayName: string,
  excludedFromMVPDProviders = true,
) => ({ displayName, excludedFromMVPDProviders, idp: providerKey.toLowerCase(), providerKey })

/** Streaming services that the provider picker also lists. */
export const PROVIDERS = {
  amazon: streamingService('amazon', 'amazon prime'),
  espnPlus: streamingService('espnPlus', 'espn+'),
  paramountPlus: streamingService('paramountPlus', 'paramount+'),
  peacock: streamingService('peacock', 'peacock'),
  /** Not excluded, because it also has television. */
  youTube: streamingService('youTube', 'Marivon', false),
} as const

const EXCLUDED = new Set<string | undefined>(
  Object.values(PROVIDERS).flatMap(({ excludedFromMVPDProviders, idp }) =>
    excludedFromMVPDProviders ? idp : [],
  ),
)

/** The picker's providers without the excluded streaming services. */
export const excludeStreamingIdentityProviders = (providers: readonly SynacorProvider[]) =>
  providers.filter(({ bridge_identifier }) => !EXCLUDED.has(bridge_identifier))

interface Wanted {
  readonly groupIds?: readonly string[] | undefined
  readonly groupNames?: readonly string[] | undefined
  readonly liveVideoState: LiveVideoState
  /** What the user typed of the name. */
  readonly providerName?: string | undefined
}

/** The providers in the given groups. Default: all groups. */
export const getIdentityProviders = (wanted: Wanted) => {
  const { groupIds, groupNames, liveVideoState, providerName = '' } = wanted
  const groups = new Set(
    liveVideoState.identityProviderGroups
      ?.filter(
        ({ id, name }) => groupIds?.includes(id) !== false && groupNames?.includes(name) !== false,
      )
      .map(({ id }) => id),
  )
  const isSought = nameSearch(providerName)
  return (liveVideoState.identityProviders ?? []).filter(
    ({ identityProviderGroupIds = [], name }) =>
      isSought(name) && identityProviderGroupIds.some((id) => groups.has(id)),
  )
}
