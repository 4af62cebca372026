/*
 * Connects the measuring services for one viewer and returns the connectors by service. Server
 * names and publisher ids come from the build's settings, the rest from the viewer's `analytics`;
 * if that lacks a service's part, Adobe, Comscore or Conviva stays unconnected. The `anvato`
 * connector runs regardless and passes the network that it finds on to Conviva.
 */
import { AppEnvironments, appEnv } from '@/config/buildEnvironment'
import { adobeMarketingCloudOrgId } from '@/config/environment/constants'
import { setting } from '@/config/environment/hosts'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_ENABLE_CLIENTSIDE_BEACONING } from '@/config/features/features'
import { connectMeasuring } from '@/platform/services/playbackMeasuring'
import { PLAYER_VERSIONS } from '../services/playerVersions'
import type { ConvivaSettings, VideoAnalytics } from './videoAnalytics'

export interface Viewer {
  readonly analytics: VideoAnalytics
  readonly deviceId?: string | undefined
}

const connectAdobe = (reportSuite: string) =>
  connectMeasuring('adobe', {
    organization: adobeMarketingCloudOrgId,
    reportSuite,
    secureTrackingServer: setting('SECURE_TRACKING_SERVER'),
    trackingServer: setting('MEDIA_TRACKING_SERVER'),
  })

const connectComscore = (applicationName: string) =>
  connectMeasuring('comscore', {
    applicationName,
    publisherId: setting('COMSCORE_PUBLISHER_ID'),
    userConsent: '1',
  })

const connectConviva = (
  { customerKey, platform }: ConvivaSettings,
  { analytics, deviceId = '' }: Viewer,
) => {
  // Debug builds use the staging key and the test gateway, so their sessions don't count under the
  // customer's key. Other builds pass no `gatewayUrl`.
  const isDebug = appEnv() === AppEnvironments.Debug
  return connectMeasuring('conviva', {
    'c3.app.version': analytics.appVersion || 'NA',
    'c3.player.name': `THEOplayer-${platform}-android`,
    'Conviva.viewerId': deviceId,
    customerKey: isDebug ? setting('CONVIVA_STAGING_KEY') : customerKey,
    gatewayUrl: isDebug ? setting('CONVIVA_TEST_GATEWAY') : undefined,
    platform,
    THEOConnectorVersion: PLAYER_VERSIONS.convivaConnector,
  })
}

/** Those that the user and the build allow. */
export const connectServices = (viewer: Viewer) => {
  const { comScore, conviva, reportSuite } = viewer.analytics
  const isBeaconing = FeatureService.shared.isKeyEnabled(FEATURE_ENABLE_CLIENTSIDE_BEACONING)
  // Has to exist before the object below is built, because the callback of `anvato` updates it.
  // Without Conviva settings it is undefined, and the callback then does nothing.
  const convivaConnector = conviva && connectConviva(conviva, viewer)
  return {
    adobe: reportSuite ? connectAdobe(reportSuite) : undefined,
    // Finds out which network a stream comes over.
    anvato: connectMeasuring('anvato', {
      cdnTagHLS: '#ANVATO-CDN-PROVIDER',
      // An empty tag is dropped, so it can't overwrite the resource that Conviva already has.
      onTagChange: (tag: string) =>
        tag && convivaConnector?.update({ 'Conviva.defaultResource': tag }),
    }),
    anvatoBeaconing: isBeaconing ? connectMeasuring('anvatoBeaconing', {}) : undefined,
    comscore: comScore && connectComscore(comScore.appName),
    conviva: convivaConnector,
  }
}
