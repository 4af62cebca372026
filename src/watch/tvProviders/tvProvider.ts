import type { IdentityProvider, SynacorProvider } from '@/domain/liveVideo/types'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { text, texts } from '@/util/conversions'
import { recordAt, shapeRecord, whenSet } from '@/util/shapeRecord'
import { SYNACOR_PROVIDER } from './services/Synacor'

/** A television provider from either list: the identity platform's or the picker's. */
export type TvProvider = Partial<IdentityProvider> & SynacorProvider

const PROVIDER = {
  ...SYNACOR_PROVIDER,
  logoUrl: whenSet(text),
  website: whenSet(text),
}

/** With whom the user signs in, by the route's parameters. */
export const signInOf = (params: ParamsOf<'mvpd-provider-sign-in'>) => ({
  ...params,
  providerData: shapeRecord(PROVIDER, recordAt(params.providerData)),
})

/** Of which groups the providers are offered: those that carry what the opener shows, or all. */
export interface ProviderGroups {
  readonly identityProviderGroupIds?: readonly string[]
  readonly identityProviderGroupNames?: readonly string[]
}

const GROUPS = {
  identityProviderGroupIds: whenSet(texts),
  identityProviderGroupNames: whenSet(texts),
}

/** Which part of the app has opened the flow; only some of them are measured. */
export const openerOf = ({ fromAnalytics, ...groups }: ParamsOf<'mvpd-landing'>) => ({
  groups: shapeRecord(GROUPS, groups),
  siteSection: fromAnalytics.siteSection,
})
