import {
  adAccountId,
  adNetworkId,
  adobeTrackingAppName,
  ampStageHost,
  trackingAppName,
  trackingSuiteName,
} from '@/config/environment/constants'
import { leagueSite } from '@/config/environment/hosts'
import { appVersion, buildNumber, isTablet, platformName } from '@/platform/system/device'

/** Parameters that are the same for all articles. */
const APP = {
  background: 'light',
  deviceType: isTablet() ? 'tablet' : 'mobile',
  site: 'news',
  zone: 'article',
  networkId: adNetworkId,
  accountId: adAccountId,
  appBuild: buildNumber,
  appName: adobeTrackingAppName,
  appNumber: appVersion,
  reportSuite: trackingSuiteName,
  siteName: trackingAppName,
  type: platformName,
  optimizedFor: 'AMP',
}

const publicSite = new URL(leagueSite).origin.replace('https:', 'http:')

export interface ArticleView {
  readonly category?: string | undefined
  readonly siteSubsection?: string | undefined
  readonly title?: string | undefined
  readonly marketingCloudId?: string | undefined
  readonly visitorTrackingId?: string | undefined
  readonly isStaging: boolean
}

/** "Who's in? Week 7" → "Whos_in_Week_7" */
const tagOf = (title: string) => title.replace(/\s/g, '_').replace(/\W/g, '')

/**
 * Adds the parameters for the page's ads and analytics. In staging, the test site also replaces the
 * league's site, but only in addresses that start with "http:".
 */
export const withTrackingParams = (address: string, view: ArticleView): string => {
  if (!address) return ''
  const [page = ''] = address.split('#')
  const [base = '', ...query] = page.split('?')
  const params = new URLSearchParams(query.join('?'))
  const values = {
    ...APP,
    aid: view.visitorTrackingId ?? '',
    categoryId: view.category ?? '',
    mcid: view.marketingCloudId ?? '',
    siteSubsection: view.siteSubsection ?? '',
    title: tagOf(view.title ?? ''),
  }
  for (const [name, value] of Object.entries(values)) params.set(name, value)
  // The site expects this parameter without a value.
  params.delete('remove_shell')
  const site = view.isStaging ? base.replace(publicSite, ampStageHost) : base
  return `${site}?${params}&remove_shell`
}
