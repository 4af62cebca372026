import { getFreshSignature } from '@/auth/freshSignature'
import type { CastVideo } from '@/platform/services/casting/messages'
import { timeout } from '@/util/coordination'
import { recordAt } from '@/util/shapeRecord'
import type { Preroll } from '../ads/adConfig'
import type { LoadRequest } from '../engines/engine'
import { describeDevice } from '../services/describeDevice'
import type { VideoItem } from '../videoItem'

const PICTURE_FORMAT = 'w_736,h_414,f_auto'

/** In ms. If the signature takes longer, the video starts without it. */
const PATIENCE = 2000

/** The id by which the receiver names the video in its reports. */
export const guidOf = ({ externalId, mcpID }: VideoItem) => externalId || mcpID || undefined

const getTitle = ({ seriesTitle, subType, title }: VideoItem) =>
  (subType?.toLowerCase() === 'story' ? seriesTitle : title) || ''

/** The data with which the receiver signs the user in, if they are signed in here. */
const getSignIn = async ({ authToken, getClientInfo, userStateMvpd }: LoadRequest) => {
  const { networkType, uid } = getClientInfo?.() ?? {}
  const signature = uid
    ? await timeout(getFreshSignature(), PATIENCE).catch(() => undefined)
    : undefined
  const provider = userStateMvpd?.authentication
  return {
    accessToken: authToken?.accessToken ?? '',
    authorizationProviderUserId: provider?.authorizationProviderUserId || undefined,
    deviceId: authToken?.deviceId ?? '',
    identityProvider: provider?.name?.toLowerCase() || undefined,
    identityProviderId: provider?.id || undefined,
    idp: provider?.idp || undefined,
    mvpdUserId: provider?.userId || undefined,
    mvpdUUID: provider?.uuid || undefined,
    networkType: networkType ?? 'other',
    refreshToken: authToken?.refreshToken ?? '',
    signatureTimestamp: signature?.signatureTimestamp || undefined,
    uid: uid || undefined,
    uidSignature: signature?.UIDSignature || undefined,
  }
}

/** Everything that a receiver needs to find and play a video by itself. */
export const getCastVideo = async (request: LoadRequest, adsInfo: Preroll): Promise<CastVideo> => {
  const { currentVideo, currentVideoIndex, eventMetadata, heartbeatAnalytics = {} } = request
  const { contentType, networks } = recordAt(eventMetadata, 'event', 'derived_metadata')
  const guid = guidOf(currentVideo)
  return {
    customProperties: {
      ...(await getSignIn(request)),
      adsInfo,
      contentType: contentType || undefined,
      currentVideoIndex,
      deviceInfo: await describeDevice(),
      hbAnalytics: heartbeatAnalytics,
      hostNetwork: currentVideo.hostNetwork ?? currentVideo.networks?.[0] ?? '',
      networks: networks || undefined,
      // The app decides when the receiver plays the next video.
      playlistContentIds: [],
      mcpObjectId: currentVideo.mcpObjectId || undefined,
      slug: currentVideo.slug || undefined,
      subType: currentVideo.subType || undefined,
      type: currentVideo.type || undefined,
    },
    guid,
    imageUrl: currentVideo.imageSrc?.replace('{formatInstructions}', PICTURE_FORMAT) ?? '',
    isLive: request.live,
    startPositionInSeconds: currentVideo.startFromInSec || 0,
    // Videos with an id don't need an address: the play service finds them.
    streamUrl: guid ? '' : (currentVideo.url ?? ''),
    subtitle: currentVideo.subType ?? '',
    title: getTitle(currentVideo),
    tracks: {},
  }
}
