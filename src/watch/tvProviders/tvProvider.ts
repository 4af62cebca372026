import type { IdentityProvider, SynacorProvider } from '@/domain/liveVideo/types'
import { text, textOrEmpty, texts } from '@/util/conversions'
import { recordAt, shapeRecord, valueAt, whenSet } from '@/util/shapeRecord'
import { SYNACOR_PROVIDER } from './services/Synacor'

/** A television provider from either list: the identity platform's or the picker's. */
export type TvProvider = Partial<IdentityProvider> & SynacorProvider

const PROVIDER = {
  ...SYNACOR_PROVIDER,
  logoUrl: whenSet(text),
  website: whenSet(text),
}

/** With whom the user signs in, by the route's parameters. */
export const signInOf = (params: unknown) => ({
  providerData: shapeRecord(PROVIDER, recordAt(params, 'providerData')),
  shouldOpenInBrowser: recordAt(params).shouldOpenInBrowser === true,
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
export const openerOf = (params: unknown) => ({
  groups: shapeRecord(GROUPS, recordAt(params)),
  siteSection: textOrEmpty(valueAt(params, 'fromAnalytics', 'siteSection')),
})
