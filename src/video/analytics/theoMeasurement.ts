/*
 * Turns a load request and a viewer into what the measuring services get for a video in
 * `TheoEngine`. Both exported functions first complete the request's video with `toMeasuredVideo`,
 * then pass it to the metadata builders. At the start of a stream, services get a description and,
 * apart from the beaconing, an account; for a later program, Adobe and Conviva get a new
 * description alone. Feature flags and settings for the accounts are read during these calls, not
 * when the module loads.
 */
import { AppEnvironments, appEnv } from '@/config/buildEnvironment'
import { adobeMarketingCloudOrgId, ConvivaPlatform } from '@/config/environment/constants'
import { setting } from '@/config/environment/hosts'
import { FeatureService } from '@/config/features/FeatureService'
import {
  FEATURE_DISABLE_CONVIVA_LIVE_PROP,
  FEATURE_ENABLE_CLIENTSIDE_BEACONING,
} from '@/config/features/features'
import { isTelevision, platformName } from '@/platform/system/device'
import { getMediaFileExtension } from '@/platform/video/mediaFile'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import type { Data, LoadRequest } from '../engines/engine'
import { PLAYER_NAME, PLAYER_VERSIONS } from '../services/playerVersions'
import {
  buildAdobeMetadata,
  buildComscoreMetadata,
  buildConvivaMetadata,
  CONVIVA_CORE_FIELDS,
  type MeasuredVideo,
} from './connectorMetadata'
import type { MeasuredServices, Viewer } from './measuredServices'
import type { ConvivaSettings } from './videoAnalytics'

export const ENCODING_TYPES = { DASH: 'DASH', HLS: 'HLS' } as const

/** The encoding of a stream by its playlist's extension. */
const ENCODINGS: Readonly<Record<string, string>> = {
  m3u8: ENCODING_TYPES.HLS,
  mpd: ENCODING_TYPES.DASH,
}

/** The request's video, completed with its length, ids and encoding. */
const toMeasuredVideo = (request: LoadRequest): MeasuredVideo => {
  const { currentVideo, eventMetadata, heartbeatAnalytics } = request
  // The event's `duration` is a fallback: if `durationSecs` is 0 or missing, a `duration` of "120"
  // gives 120, and none gives 0.
  const { duration } = recordAt(eventMetadata, 'event')
  const { id, pavixContentID } = recordAt(eventMetadata, 'event', 'custom_metadata_map')
  const isAudio = heartbeatAnalytics?.isAudio === 'true'
  // Lower case, to match the keys of `ENCODINGS`: "M3U8" gives HLS. Any extension without a key
  // there leaves `encoding_type` undefined, as audio does.
  const extension = getMediaFileExtension(currentVideo.url ?? '').toLowerCase()
  return {
    ...request,
    currentVideo: {
      ...currentVideo,
      durationSecs: currentVideo.durationSecs || Number(duration ?? 0),
      mcpID: textOrEmpty(id) || currentVideo.mcpID,
    },
    metadata: {
      ...heartbeatAnalytics,
      encoding_type: isAudio ? undefined : ENCODINGS[extension],
      pavixContentID,
    },
  }
}

const adobeAccount = (reportSuite: string) => ({
  organization: adobeMarketingCloudOrgId,
  reportSuite,
  secureTrackingServer: setting('SECURE_TRACKING_SERVER'),
  trackingServer: setting('MEDIA_TRACKING_SERVER'),
})

/**
 * The fixed `userConsent` relies on the caller, which builds this account only if the viewer's
 * analytics contain `comScore`, one of the services that need consent.
 */
const comscoreAccount = (applicationName: string, debug: boolean) => ({
  applicationName,
  debug,
  publisherId: setting('COMSCORE_PUBLISHER_ID'),
  userConsent: '1',
})

/** The player's name: its engine, platform and device. */
const namePlayer = (platform: string, appName: string) => {
  // On a television, an app name such as "My App" becomes "myapp"; other devices use the
  // platform's name.
  const device = isTelevision ? appName.replace(/\s/g, '').toLowerCase() : platformName
  const parts = [PLAYER_NAME, platform === ConvivaPlatform.WEB ? '' : platform, device]
  // Empty parts are dropped, so the blank that stands for the web platform leaves no double
  // hyphen.
  return parts.filter(Boolean).join('-')
}

/** Conviva has two servers for tests: one for players with `debug`, and one for debug builds. */
const convivaService = (customerKey: string, debug: boolean) => {
  // Tested before the build, so a player with `debug` keeps the viewer's own key even in a debug
  // build. Outside both cases the result has no `gatewayUrl` at all.
  if (debug) return { customerKey, gatewayUrl: setting('CONVIVA_PRODUCTION_TEST_GATEWAY') }
  return appEnv() === AppEnvironments.Debug
    ? { customerKey: setting('CONVIVA_STAGING_KEY'), gatewayUrl: setting('CONVIVA_TEST_GATEWAY') }
    : { customerKey }
}

const convivaAccount = (
  { customerKey, platform }: ConvivaSettings,
  { analytics, debug = false, deviceId = '' }: Viewer,
) => ({
  ...convivaService(customerKey, debug),
  [CONVIVA_CORE_FIELDS.APPLICATION_NAME]: namePlayer(platform, analytics.appName || 'QOR'),
  [CONVIVA_CORE_FIELDS.APPLICATION_VERSION]: analytics.appVersion || 'NA',
  [CONVIVA_CORE_FIELDS.VIEWER_ID]: deviceId,
  debug,
  platform,
  THEOConnectorVersion: PLAYER_VERSIONS.convivaConnector,
})

const isOn = (key: string) => FeatureService.shared.isKeyEnabled(key)

const describeForConviva = (video: MeasuredVideo, { analytics, deviceId }: Viewer) =>
  buildConvivaMetadata(video, {
    deviceId,
    hidesLive: isOn(FEATURE_DISABLE_CONVIVA_LIVE_PROP),
    platform: analytics.conviva?.platform,
  })

/** What each service gets for a video in `TheoEngine`, as far as the viewer allows it. */
export const describeForTheo = (request: LoadRequest, viewer: Viewer): MeasuredServices => {
  const { debug = false } = viewer
  const { appName = 'QOR', comScore, conviva, nielsen, reportSuite } = viewer.analytics
  const video = toMeasuredVideo(request)
  // The flag is compared as text, so a boolean `true` would not count as rated.
  const isRated = recordAt(request.eventMetadata, 'event').nielsen === 'true'
  // A service without settings in the viewer's analytics, or whose flag is off, gets no
  // description. In the Nielsen account, the fields after the spread win over fields of the same
  // name in the settings.
  return {
    adobe: reportSuite
      ? { about: buildAdobeMetadata(video), account: adobeAccount(reportSuite) }
      : undefined,
    anvatoBeaconing: isOn(FEATURE_ENABLE_CLIENTSIDE_BEACONING)
      ? { about: { mcpID: video.currentVideo.mcpID } }
      : undefined,
    comscore: comScore && {
      about: buildComscoreMetadata(video, comScore.c3),
      account: comscoreAccount(comScore.appName, debug),
    },
    conviva: conviva && {
      about: describeForConviva(video, viewer),
      account: convivaAccount(conviva, viewer),
    },
    nielsen:
      nielsen && isRated
        ? {
            about: {},
            account: {
              ...nielsen,
              appName,
              nol_sdkDebug: debug ? 'debug' : undefined,
              optout: false,
            },
          }
        : undefined,
  }
}

/**
 * Like `describeForTheo`, for the next program within a stream. Only Adobe and Conviva count
 * programs; the other services count the whole stream.
 */
export const describeProgramForTheo = (
  request: LoadRequest,
  viewer: Viewer,
  program: Data,
): MeasuredServices => {
  // `currentVideo` and `metadata` are taken out so that the program's values can be laid over
  // them, while the rest of the request stays as it was for the stream.
  const { currentVideo, metadata, ...video } = toMeasuredVideo(request)
  const { videoname: friendlyName } = program
  const mcpID = textOrEmpty(program.videoid)
  // These fields are spread over the stream's metadata, so one that the program lacks still
  // replaces the stream's value with `undefined` instead of letting it pass for the program's.
  const ofAdobe = {
    broadcastAiringType: program.broadcastAiringType,
    friendlyName,
    gameCategory: program.gameCategory,
    show_name: program.showName,
    showid: program.showid,
    showType: program.show_type,
    vodOrLive: program.videostreamtype,
  }
  // Conviva gets the program's `videoname` as `show_name` too, whereas Adobe gets `showName`
  // there.
  const ofConviva = {
    friendlyName,
    network: program.network,
    networks: program.networks,
    pavixContentID: program.pavixContentID,
    show_name: friendlyName,
  }
  const hostNetwork = textOrEmpty(program.hostNetwork)
  return {
    adobe: {
      about: buildAdobeMetadata({
        ...video,
        currentVideo: { ...currentVideo, mcpID },
        metadata: { ...metadata, ...ofAdobe },
      }),
    },
    conviva: {
      about: describeForConviva(
        {
          ...video,
          currentVideo: { ...currentVideo, hostNetwork, mcpID, title: textOrEmpty(friendlyName) },
          metadata: { ...metadata, ...ofConviva },
        },
        viewer,
      ),
    },
  }
}
