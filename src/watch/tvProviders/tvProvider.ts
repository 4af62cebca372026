import type { IdentityProvider, SynacorProvider } from '@/domain/liveVideo/types'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { text, texts } from '@/util/conversions'
import { recordAt, shapeRecord, whenSet } from '@/util/shapeRecord'
import { SYNACOR_PROVIDER } from './services/Synacor'

/** A television provider from the identity platform or the picker. */
export type TvProvider = Partial<IdentityProvider> & SynacorProvider

const PROVIDER = {
  ...SYNACOR_PROVIDER,
  logoUrl: whenSet(text),
  website: whenSet(text),
}

/** Reads the chosen provider from the route's parameters. */
export const signInOf = (params: ParamsOf<'mvpd-provider-sign-in'>) => ({
  ...params,
  providerData: shapeRecord(PROVIDER, recordAt(params.providerData)),
})

/** The groups whose providers are offered. Default: all. */
export interface ProviderGroups {
  readonly identityProviderGroupIds?: readonly string[]
  readonly identityProviderGroupNames?: readonly string[]
}

const GROUPS = {
  identityProviderGroupIds: whenSet(texts),
  identityProviderGroupNames: whenSet(texts),
}

/** The part of the app that opened the flow, for tracking, and the groups to offer. */
export const openerOf = ({ fromAnalytics, ...groups }: ParamsOf<'mvpd-landing'>) => ({
  groups: shapeRecord(GROUPS, groups),
  siteSection: fromAnalytics.siteSection,
})
