import { recordAt } from '@/util/shapeRecord'
import type { Data, LoadRequest } from '../engines/engine'
import type { ResolvedVideo } from '../videoItem'
import { getNielsenMapping } from './nielsenChannels'
import type { VideoAnalytics } from './videoAnalytics'

interface Host {
  readonly analytics: VideoAnalytics
  readonly live?: boolean | undefined
}

const getHostNetwork = ({ hostNetwork, networks }: ResolvedVideo, analytics: VideoAnalytics) =>
  hostNetwork || analytics.networkName || analytics.hostNetwork || networks?.[0]

/** The first source that has the field at all; an empty one says that there is nothing to tell. */
const firstOf = (...values: readonly unknown[]) =>
  values.find((value) => value !== undefined && value !== null) || undefined

/** What is told along with each stream; flags are texts. */
const generateContextObject = (request: LoadRequest, { analytics, live }: Host): Data => {
  const { currentVideo, eventMetadata, heartbeatAnalytics: told = {}, retry } = request
  const { duration, durationSecs, episodeTitle, mcpID, networks, pavixContentId } = currentVideo
  const { pavixContentID } = recordAt(eventMetadata, 'event', 'custom_metadata_map')
  const length = duration || durationSecs
  return {
    appName: analytics.appName,
    isAudio: told.isAudio ?? 'false',
    contentLength: length ? String(length) : undefined,
    contentLocation: told.contentLocation,
    contentPosition: told.contentPosition,
    gigyaUID: told.gigyaUID,
    hostNetwork: getHostNetwork(currentVideo, analytics),
    identityProvider: told.identityProvider || undefined,
    retry: retry ? 'true' : undefined,
    network: networks?.[0],
    networks,
    mcpID,
    live: live ? 'true' : undefined,
    videoPageName: told.videoPageName,
    pavixContentID: firstOf(told.pavixContentID, pavixContentID, pavixContentId),
    show_name: firstOf(told.show_name, analytics.showName, episodeTitle),
  }
}

const getConviva = (request: LoadRequest, host: Host) => {
  const { conviva, friendlyName } = host.analytics
  const { title, url } = request.currentVideo
  return (
    conviva && {
      ...conviva,
      assetName: friendlyName || title || 'unknown',
      context: generateContextObject(request, host),
      isActive: Boolean(conviva.customerKey),
      isLive: Boolean(host.live),
      streamUrl: url ?? '',
      viewerId: request.deviceId,
    }
  )
}

/** The service fills it in itself. */
const CLIP_LENGTH = '{{COMSCORE_CLIP_LENGTH}}'

/** The service wants to hear also of what we don't tell. */
const NOTHING = '*null'
const UNTOLD = Object.fromEntries(
  [
    ...['c4', 'c6', 'ns_st_ce', 'ns_st_ddt'],
    ...['ns_st_en', 'ns_st_ia', 'ns_st_sn', 'ns_st_tdt'],
  ].map((name) => [name, NOTHING]),
)

const getComscore = ({ currentVideo }: LoadRequest, { analytics, live }: Host) => {
  const { durationSecs, id, title } = currentVideo
  const { comScore, showName } = analytics
  return (
    comScore && {
      ...UNTOLD,
      appname: comScore.appName,
      c3: comScore.c3 || NOTHING,
      isActive: true,
      ns_st_ci: id,
      ns_st_cl: (live && durationSecs) || CLIP_LENGTH,
      ns_st_ep: live ? showName : title,
      ns_st_ge: 'Sports',
      ns_st_pr: title,
      ns_st_pu: 'QOR',
      ns_st_st: 'QOR',
    }
  )
}

const getNielsen = ({ currentVideo }: LoadRequest, { analytics, live }: Host) => {
  const mapping = getNielsenMapping(getHostNetwork(currentVideo, analytics))
  return analytics.nielsen && mapping
    ? { ...analytics.nielsen, isActive: Boolean(live), mapping }
    : {}
}

/** What the native player is given to measure a video with, as far as its viewer allows it. */
export const getNativeMeasurement = (request: LoadRequest, host: Host) => ({
  comscore: getComscore(request, host),
  conviva: getConviva(request, host),
  heartbeat: request.heartbeatAnalytics,
  nielsenTVR: getNielsen(request, host),
})
