import { AdobeOmniture } from '@/config/analytics/AdobeOmniture'
import { isOnLeagueSite } from '@/config/bootstrap/selectors'
import { adobeTrackingAppName, trackingAppName } from '@/config/environment/constants'
import { appVersion, buildNumber } from '@/platform/system/device'

/** Query parameters that tell the league's pages about the app. */
const APP = {
  appBuild: buildNumber,
  appName: adobeTrackingAppName,
  appNumber: appVersion,
  siteName: trackingAppName,
}

const isLeaguePage = (address: URL) =>
  address.protocol === 'https:' && !address.port && isOnLeagueSite(address)

/** Adds data about the app and the visitor to the address, if it is on the league's site. */
export const webPageAddress = async (uri: string): Promise<string> => {
  if (!URL.canParse(uri)) return uri
  const address = new URL(uri)
  // Addresses with `uidSignature` come from `getSSOProxyUrl`, which adds the visitor's data itself.
  if (!isLeaguePage(address) || address.searchParams.has('uidSignature')) return uri
  address.hash = ''
  for (const [name, value] of Object.entries(APP)) address.searchParams.set(name, value)
  address.searchParams.sort()
  return AdobeOmniture.visitorAppend(address.href).catch(() => address.href)
}
