/*
 * Builds the lists of TV providers that the sign-in shows: a short featured one, and a full one in
 * titled sections. Both come either from the picker's maps or from the identity platform's list,
 * as `isPicker` tells; the caller passes it, and these functions don't read the feature flag for
 * it. Network groups narrow only the platform's list.
 */
import { FeatureService } from '@/config/features/FeatureService'
import {
  FEATURE_MVPD_PROVIDERS_OPEN_ALL_IN_BROWSER,
  FEATURE_SYNACOR_MVPD,
} from '@/config/features/features'
import type { LiveVideoState } from '@/domain/liveVideo/types'
import { nameSearch } from '@/util/nameSearch'
import { excludeStreamingIdentityProviders, getIdentityProviders } from './services/selectProviders'
import type { ProviderGroups, TvProvider } from './tvProvider'

const FEATURED = 8

/** Whether Synacor's picker lists the providers and signs users in. */
export const usesPicker = () => FeatureService.shared.isKeyEnabled(FEATURE_SYNACOR_MVPD)

export const opensAllInBrowser = () =>
  FeatureService.shared.isKeyEnabled(FEATURE_MVPD_PROVIDERS_OPEN_ALL_IN_BROWSER)

/** Whether the providers have been loaded. */
export const hasProviders = ({ identityProviders, synacorProviders }: LiveVideoState) =>
  (usesPicker() ? synacorProviders : identityProviders) !== undefined

/**
 * Renames the fields to those that `getIdentityProviders` reads. An undefined list sets no limit,
 * whereas an empty one lets no group through.
 */
const wantedOf = ({ identityProviderGroupIds, identityProviderGroupNames }: ProviderGroups) => ({
  groupIds: identityProviderGroupIds,
  groupNames: identityProviderGroupNames,
})

/** The providers on the first screen of the sign-in. */
export const getFeaturedProviders = (
  liveVideoState: LiveVideoState,
  isPicker: boolean,
  groups: ProviderGroups = {},
): readonly TvProvider[] =>
  (isPicker
    ? excludeStreamingIdentityProviders(
        Object.values(liveVideoState.synacorProviders?.featured ?? {}),
      )
    : getIdentityProviders({ ...wantedOf(groups), liveVideoState })
  ).slice(0, FEATURED)

const findProviders = (
  liveVideoState: LiveVideoState,
  isPicker: boolean,
  providerName: string,
  groups: ProviderGroups,
): readonly TvProvider[] => {
  // The picker's entries have no group ids to compare, so `groups` counts only in this branch.
  if (!isPicker) {
    return getIdentityProviders({ ...wantedOf(groups), liveVideoState, providerName })
  }
  // Either name may match: "ost" finds a provider named "Lighthouse" whose `displayName` is
  // "Ostrel Cable".
  const isSought = nameSearch(providerName)
  const { alphabetical = {} } = liveVideoState.synacorProviders ?? {}
  return excludeStreamingIdentityProviders(Object.values(alphabetical)).filter(
    ({ displayName, name }) => isSought(name) || isSought(displayName),
  )
}

interface Section {
  readonly title: string
  readonly data: readonly TvProvider[]
}

/**
 * Ignores case, and treats a missing name as empty, which puts it first. Equal names give 0, so
 * they keep the order they came in.
 */
const byName = (one: TvProvider, other: TvProvider) => {
  const [name = '', otherName = ''] = [one.name?.toLowerCase(), other.name?.toLowerCase()]
  return name < otherName ? -1 : Number(name > otherName)
}

/** All providers by first letter, or those that match the searched name. */
export const getProviderSections = (
  liveVideoState: LiveVideoState,
  isPicker: boolean,
  providerName: string,
  groups: ProviderGroups = {},
): readonly Section[] => {
  const found = findProviders(liveVideoState, isPicker, providerName, groups)
  // Sorting has to come before grouping: the map keeps insertion order, so this step orders the
  // sections as well as the names in them. The copy leaves the found list as it was.
  const providers = [...found].sort(byName)
  const letters = new Map<string, TvProvider[]>()
  for (const provider of providers) {
    // A search puts all matches under one title. Otherwise "ostrel" goes under "O", and a provider
    // without a name under an empty title.
    const title = providerName ? 'SEARCH RESULTS' : (provider.name?.[0] ?? '').toUpperCase()
    letters.set(title, [...(letters.get(title) ?? []), provider])
  }
  return [...letters].map(([title, data]) => ({ title, data }))
}
