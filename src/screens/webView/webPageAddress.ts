import { AdobeOmniture } from '@/config/analytics/AdobeOmniture'
import { isOnLeagueSite } from '@/config/bootstrap/selectors'
import { adobeTrackingAppName, trackingAppName } from '@/config/environment/constants'
import { appVersion, buildNumber } from '@/platform/system/device'

/** What the league's own pages learn of the app that shows them. */
const APP = {
  appBuild: buildNumber,
  appName: adobeTrackingAppName,
  appNumber: appVersion,
  siteName: trackingAppName,
}

const isLeaguePage = (address: URL) =>
  address.protocol === 'https:' && !address.port && isOnLeagueSite(address)

/** Pages of the league's site can tie the visit to the app and its user; others get no word. */
export const webPageAddress = async (uri: string): Promise<string> => {
  if (!URL.canParse(uri)) return uri
  const address = new URL(uri)
  // A signed address counts as it stands.
  if (!isLeaguePage(address) || address.searchParams.has('uidSignature')) return uri
  address.hash = ''
  for (const [name, value] of Object.entries(APP)) address.searchParams.set(name, value)
  address.searchParams.sort()
  return AdobeOmniture.visitorAppend(address.href).catch(() => address.href)
}
