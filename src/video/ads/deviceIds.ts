import { flag, type Pair } from './adPairs'
import { deviceOf, type PrerollRequest } from './prerollRequest'

/** The type of advertising id that each kind of television has. */
const ID_TYPES = new Map([
  ['appletv', 'tvOS'],
  ['lg', 'lgudid'],
  ['samsung', 'tifa'],
  ['vizio', 'vida'],
])

export const needsViewerAddress = (device: string | null | undefined): boolean =>
  ID_TYPES.has(device?.toLowerCase() ?? '')

/** Sent for users who have limited ad tracking. */
const NO_ID = '00000000-0000-0000-0000-000000000000'

/** Further parameters if the ad is for a television in `ID_TYPES`, such as its advertising id. */
export const deviceIds = (request: PrerollRequest): readonly Pair[] => {
  const idType = ID_TYPES.get(deviceOf(request))
  if (!idType) return []
  const { autoplay, enableServersidePreroll, isLimitAdTrackingEnabled: isLimited } = request
  const isBrowser = idType !== 'tvOS'
  const inStream = (value: Pair[1]) => (enableServersidePreroll ? value : undefined)
  const isImpersonal = flag(request.serveNonPersonalizedAds)
  return [
    ['idtype', idType],
    ['is_lat', flag(isLimited)],
    ['rdid', isLimited ? NO_ID : (request.advertisingId ?? '')],
    ['vad_type', 'linear'],
    ['ss_req', inStream(1)],
    ['ip', inStream(request.userIPAddress || undefined)],
    ['tfcd', flag(request.adCoppa)],
    ['vpa', inStream(isBrowser ? (autoplay ? 'auto' : 'click') : flag(autoplay))],
    ['vpmute', inStream(flag(request.defaultMuted))],
    ['wta', inStream(flag(!request.audio))],
    ['paln', inStream(isBrowser ? request.paln || undefined : undefined)],
    ['npa', isBrowser ? isImpersonal : undefined],
    ['rdp', isBrowser ? isImpersonal : undefined],
  ]
}
