/*
 * Builds the ad request for a stream in steps that each save work: nothing more happens if no ad
 * is due, and the viewer's address is looked up just for the televisions whose request carries it.
 */
import { ADS_FREQUENCY, shouldShowAd } from './adFrequency'
import { needsViewerAddress } from './deviceIds'
import { getPrerollAd } from './getPrerollAd'
import { getUserIPAddress } from './getUserIPAddress'

type Of = Omit<Parameters<typeof getPrerollAd>[0], 'enableServersidePreroll' | 'userIPAddress'>

/** The request for the ads that the play service puts into the stream, if any are due. */
export const findStreamAds = async (of: Of): Promise<string | undefined> => {
  const { adConfig, disableAds, video } = of
  const { device, frequency = ADS_FREQUENCY } = adConfig?.preroll ?? {}
  if (!(await shouldShowAd({ adThreshold: frequency, disableAds }))) return undefined
  // The video's own device setting comes before the player's.
  const isAddressNeeded = needsViewerAddress(video.preroll?.device ?? device)
  const { config } = getPrerollAd({
    ...of,
    enableServersidePreroll: true,
    userIPAddress: isAddressNeeded ? await getUserIPAddress() : undefined,
  })
  // Also `undefined` if `getPrerollAd` rules out an ad, for example for audio.
  return config.adTagUrl
}
