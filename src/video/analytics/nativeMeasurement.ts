/*
 * Describes a video for Adobe, Comscore, Conviva and Nielsen in the form that the native player
 * hands on to them. `describeForNative` asks one helper per service, and a helper gives undefined
 * if the viewer's `analytics` has no account for it. `describeProgramForNative` doesn't build
 * anything of its own: it rewrites the request as if the new program were the video and sends it
 * down the same path. The requests passed in are copied, not changed.
 */
import { HostNetworkEnum } from '@/api/gateway/live/streamConstants'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { STREAM_TYPE } from '../broadcast'
import type { Data, LoadRequest } from '../engines/engine'
import type { ResolvedVideo } from '../videoItem'
import type { MeasuredServices, Viewer } from './measuredServices'
import { getNielsenMapping } from './nielsenChannels'
import { toExternalStream } from './toExternalStream'
import type { VideoAnalytics } from './videoAnalytics'

/**
 * What the video says goes before the page's value, except for the list of networks, which is the
 * last resort. Both Conviva and Nielsen rely on this order.
 */
const getHostNetwork = (video: ResolvedVideo, analytics: VideoAnalytics) =>
  video.hostNetwork || video.networkName || analytics.hostNetwork || video.networks?.[0]

/** What Conviva gets about a video itself; the length is in seconds. */
export const getConvivaVideoData = (video: ResolvedVideo) => {
  // A length of 0 counts as unknown in `duration` and is then looked for in `durationSecs`.
  const { duration, durationSecs, mcpID, networks } = video
  return {
    contentLength: duration || durationSecs || 0,
    mcpID,
    network: networks?.[0] ?? '',
    networks,
  }
}

/** The first value that is present. An empty one counts as present, and gives `undefined`. */
const firstOf = (...values: readonly unknown[]) =>
  values.find((value) => value !== undefined && value !== null) || undefined

/** What Conviva gets about a stream; booleans are sent as text. */
const generateContextObject = (request: LoadRequest, analytics: VideoAnalytics): Data => {
  // Unknown values stay undefined, so the fields for `retry` and `live` are either 'true' or
  // undefined, never 'false'. `isAudio` is the exception and falls back to 'false'. A length of 0
  // is left undefined too, instead of being sent as '0'.
  const { currentVideo, eventMetadata, heartbeatAnalytics: told = {}, live, retry } = request
  const { contentLength, mcpID, network, networks } = getConvivaVideoData(currentVideo)
  const { pavixContentID } = recordAt(eventMetadata, 'event', 'custom_metadata_map')
  return {
    appName: analytics.appName,
    isAudio: told.isAudio ?? 'false',
    contentLength: contentLength ? String(contentLength) : undefined,
    contentLocation: told.contentLocation,
    contentPosition: told.contentPosition,
    gigyaUID: told.gigyaUID,
    hostNetwork: getHostNetwork(currentVideo, analytics),
    identityProvider: firstOf(told.identityProvider, analytics.identityProvider),
    retry: retry ? 'true' : undefined,
    network: network || undefined,
    networks,
    mcpID,
    live: live ? 'true' : undefined,
    videoPageName: told.videoPageName,
    pavixContentID: firstOf(told.pavixContentID, pavixContentID, currentVideo.pavixContentId),
    show_name: firstOf(
      currentVideo.showName,
      told.show_name,
      analytics.showName,
      currentVideo.episodeTitle,
    ),
  }
}

/**
 * The account is a copy, so adding a field to it doesn't alter the viewer's settings.
 */
const getConviva = (request: LoadRequest, analytics: VideoAnalytics) => {
  const { title, url } = request.currentVideo
  return (
    analytics.conviva && {
      about: {
        assetName: analytics.friendlyName || title || 'unknown',
        context: generateContextObject(request, analytics),
        isLive: Boolean(request.live),
        streamUrl: url ?? '',
        viewerId: request.deviceId,
      },
      account: { ...analytics.conviva },
    }
  )
}

/** Comscore replaces this with the length. */
const CLIP_LENGTH = '{{COMSCORE_CLIP_LENGTH}}'

/** Comscore also expects the fields that we don't fill. */
const NOTHING = '*null'
/**
 * Spread first in `getComscore`, so a field that gets a real value there replaces the filler. `c3`
 * isn't listed, because it has its own fallback.
 */
const UNTOLD = Object.fromEntries(
  [
    ...['c4', 'c6', 'ns_st_ce', 'ns_st_ddt'],
    ...['ns_st_en', 'ns_st_ia', 'ns_st_sn', 'ns_st_tdt'],
  ].map((name) => [name, NOTHING]),
)

/**
 * A live stream is reported with the show as its episode, another video with its own title. Only a
 * live stream with a known length sends a number; a length of 0 or none leaves the placeholder.
 */
const getComscore = ({ currentVideo, live }: LoadRequest, analytics: VideoAnalytics) => {
  const { durationSecs, id, title } = currentVideo
  const { comScore, showName } = analytics
  return (
    comScore && {
      about: {
        ...UNTOLD,
        c3: comScore.c3 || NOTHING,
        ns_st_ci: id,
        ns_st_cl: (live && durationSecs) || CLIP_LENGTH,
        ns_st_ep: live ? showName : title,
        ns_st_ge: 'Sports',
        ns_st_pr: title,
        ns_st_pu: 'QOR',
        ns_st_st: 'QOR',
      },
      account: { appname: comScore.appName },
    }
  )
}

/** Nielsen rates only live audiences, and only those of some channels. */
const getNielsen = ({ currentVideo, live }: LoadRequest, analytics: VideoAnalytics) => {
  // All three are needed: an account, a live stream and a channel that has a mapping. Otherwise
  // the result is undefined and Nielsen isn't told about the video.
  const mapping = getNielsenMapping(getHostNetwork(currentVideo, analytics))
  return analytics.nielsen && live && mapping
    ? { about: mapping, account: analytics.nielsen }
    : undefined
}

/**
 * The league's channel is linear whatever `live` says, so it has to be checked first.
 */
const getStreamType = ({ currentVideo, live }: LoadRequest) => {
  const { hostNetwork, networks } = currentVideo
  if (hostNetwork === HostNetworkEnum.QORN || networks?.[0] === 'QRON') return STREAM_TYPE.LINEAR
  return live ? STREAM_TYPE.LIVE : STREAM_TYPE.VOD
}

/** Fields of a program that are left out. Most are already sent with the stream. */
const TOLD_OTHERWISE = [
  ...['contentType', 'def_callsign', 'deliveryMethod', 'episode_title', 'id', 'is_Live'],
  ...['publisher', 'tmsRootId', 'tmsSeriesId', 'videoPos', 'videoid', 'videostreamtype'],
]

/**
 * Gives the stream's fields plus the event's metadata without the fields in `TOLD_OTHERWISE`.
 * Without an event there is no custom metadata at all.
 */
const describeStream = (request: LoadRequest): Data => {
  const { currentVideo, eventMetadata, heartbeatAnalytics, live } = request
  const program = eventMetadata?.event
  const map = recordAt(program, 'custom_metadata_map')
  // Filters a copy, because the ids for `uploadId` are still read from the full `map` below: 'v1'
  // as `videoid` is dropped here but sent as the upload id.
  const news = Object.entries(map).filter(([name]) => !TOLD_OTHERWISE.includes(name))
  return {
    ...toExternalStream({
      ...currentVideo,
      customMetadata: program && { ...program, custom_metadata_map: Object.fromEntries(news) },
      live,
      title: heartbeatAnalytics?.show_name || currentVideo.title,
      uploadId: map.id || map.videoid,
      url: currentVideo.url ?? '',
    }),
    videoStreamType: getStreamType(request),
  }
}

/** What each service gets for a video in `AnvatoEngine`, as far as the viewer allows it. */
export const describeForNative = (
  request: LoadRequest,
  { analytics }: Viewer,
): MeasuredServices => {
  // In Adobe's data the stream comes after the heartbeat, so where both have a field, the stream's
  // value is sent. No report suite means no data for Adobe.
  const { reportSuite } = analytics
  return {
    adobe: reportSuite
      ? {
          about: { ...request.heartbeatAnalytics, ...describeStream(request) },
          account: { reportSuite },
        }
      : undefined,
    comscore: getComscore(request, analytics),
    conviva: getConviva(request, analytics),
    nielsen: getNielsen(request, analytics),
  }
}

/** Like `describeForNative`, for the next program within a stream. */
export const describeProgramForNative = (
  request: LoadRequest,
  viewer: Viewer,
  program: Data,
): MeasuredServices => {
  // Comes from the new program; everything that still names the previous one has to be replaced
  // below.
  const { videoid, videoname } = program
  const { currentVideo, heartbeatAnalytics } = request
  const { mcpID, mcpPlaybackId } = currentVideo
  // Keeps details that hold for the whole stream, such as `isAudio`, and overrides the names and
  // the show's id. The program's `videoid` becomes the `mcpID` only if the stream has no id of its
  // own.
  const told = {
    ...heartbeatAnalytics,
    friendlyName: videoname,
    mcpID: mcpPlaybackId || mcpID || videoid,
    show_id: videoid,
    show_name: videoname,
  }
  // `showName` is cleared because Conviva's `show_name` prefers it to the heartbeat's, and would
  // go on naming the old show. The event is replaced as a whole rather than merged, so no field of
  // the previous program, such as its category, is carried over from there.
  return describeForNative(
    {
      ...request,
      currentVideo: { ...currentVideo, showName: undefined, title: textOrEmpty(videoname) },
      eventMetadata: { event: { custom_metadata_map: told, derived_metadata: program } },
      heartbeatAnalytics: told,
    },
    viewer,
  )
}
