/*
 * Combines the props of the page that shows a player with feature flags, store data, the user's
 * consent and the app's constants. `getPlayerSettings` is the entry point; its helpers build the
 * ad and analytics parts and leave out the blocks that don't apply, such as the data for a
 * measuring service without consent. Flags, consent and ad settings are read once, when the
 * settings are built. Only `getClientInfo` goes back to the store later.
 */
import { getGUID } from '@/auth/guid'
import { getBootstrapByKey } from '@/config/bootstrap/selectors'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import {
  adAccountId,
  adDescriptionUrl,
  adNetworkId,
  applicationId,
  comScoreConfig,
  convivaConfig,
  msid,
  nielsenConfig,
  preRollAdTagUrl,
  trackingAppName,
  trackingSuiteName,
} from '@/config/environment/constants'
import { FeatureService } from '@/config/features/FeatureService'
import {
  FEATURE_AD_HERO_DISPLAY,
  FEATURE_AD_TEST,
  FEATURE_ENABLE_CHROMECAST,
  FEATURE_ENABLE_NEW_VIDEO_STYLES,
  FEATURE_ENABLE_PIP_BUTTON,
  FEATURE_ENABLE_SMARTPROMPT,
  FEATURE_ENABLE_THEOPLAYER_LIVE,
  FEATURE_ENABLE_THEOPLAYER_VOD,
  FEATURE_EXTENDED_VIDEO_LOGGING,
  FEATURE_IMA_ADS_REQUEST_TIMEOUT,
  FEATURE_PIP_PLAYER,
} from '@/config/features/features'
import { appVersion, isTablet } from '@/platform/system/device'
import type { RootState } from '@/store/types'
import { getGigyaUID } from '@/store/userSelectors'
import type { PlayerPreroll } from '../ads/adConfig'
import { ADS_FREQUENCY, STORIES_ADS_FREQUENCY } from '../ads/adFrequency'
import type { VideoAnalytics } from '../analytics/videoAnalytics'
import { DISPLAY_MODE } from '../broadcast'
import type { VideoProps } from '../Video'

const isOn = (key: string) => FeatureService.shared.isKeyEnabled(key)

/**
 * Decides on picture-in-picture itself and is one of two ways to get its button. Inline players
 * can show the button even where this is false, as long as the button's own flag is on.
 */
const hasSmallWindow = () => isOn(FEATURE_PIP_PLAYER) && !isTablet()

/** How this app sells the ad breaks of live streams. */
const AD_MARKET = {
  adClub: 'Razedod',
  marketId: applicationId,
  marketName: 'QOR%20Vuzazad%20Football',
  platform: 'qor.freevuzazad.mobileapp',
} as const

/** An ad comes before every n-th video. Only live streams can have 0, which means no ads. */
const getAdFrequency = ({ adFrequency, displayMode, live }: VideoProps) => {
  const usual = displayMode === DISPLAY_MODE.VERTICAL ? STORIES_ADS_FREQUENCY : ADS_FREQUENCY
  // The two operators differ for 0: `??` keeps it, `||` replaces it. With `adFrequency` 0, a live
  // stream gets 0, while a vertical story gets the usual 3. If the page sends no number, both give
  // `usual`.
  return live ? (adFrequency ?? usual) : adFrequency || usual
}

const getPreroll = (host: VideoProps, { configState }: RootState): PlayerPreroll => {
  // NaN if the text doesn't start with a number. The check of `timeout` below then skips it, just
  // as it skips 0.
  const timeout = Number.parseFloat(
    getBootstrapByKey({ configState, key: 'ima.adsRequestTimeout' }),
  )
  // Later keys win, so a page's `adConfig` can't override the fields from `descriptionUrl` on. Its
  // own `adsRequestTimeout` does survive if the flag is off or the bootstrap has no usable number,
  // because spreading `false`, 0 or NaN adds no keys. Without an `iuSection`, `iu` ends in a
  // slash.
  return {
    ...host.adConfig,
    ...(isOn(FEATURE_IMA_ADS_REQUEST_TIMEOUT) && timeout && { adsRequestTimeout: timeout }),
    descriptionUrl: adDescriptionUrl,
    displayAdTargeting: { enabled: isOn(FEATURE_AD_HERO_DISPLAY) },
    frequency: getAdFrequency(host),
    iu: `/${adNetworkId}/${adAccountId}/${host.adConfig?.iuSection ?? ''}`,
    msid,
    serveNonPersonalizedAds: !isSDKEnabled('googleAds'),
    test: isOn(FEATURE_AD_TEST),
    url: preRollAdTagUrl,
  }
}

/** The ad settings; pages without `adConfig` have no ad before the video. */
export const getAdConfig = (host: VideoProps, state: RootState) => ({
  ...(host.adConfig && { preroll: getPreroll(host, state) }),
  ...(host.live && { midroll: { ...AD_MARKET, application: adAccountId } }),
})

/** Data for the measuring services that the user allows. */
const getAnalytics = ({ analytics, displayMode }: VideoProps): VideoAnalytics => ({
  ...analytics,
  appVersion,
  displayMode,
  enableKochava: isSDKEnabled('kochava'),
  pageDetail: analytics?.pageDetail ?? '',
  siteName: trackingAppName,
  siteSection: analytics?.siteSection ?? '',
  siteSubsection: analytics?.siteSubsection ?? '',
  ...(isSDKEnabled('adobe') && { reportSuite: trackingSuiteName }),
  ...(isSDKEnabled('comscore') && { comScore: comScoreConfig }),
  ...(isSDKEnabled('conviva') && { conviva: convivaConfig }),
  ...(isSDKEnabled('nielsen') && { nielsen: nielsenConfig }),
})

const getClientInfo = ({ userPreferenceState, userState }: RootState) => ({
  mvpd: userState.mvpd,
  networkType: userPreferenceState.connectionType,
  uid: getGigyaUID(userState),
})

/**
 * Derived from the function above, so the two can't drift apart. `tvProviderOf` relies on `mvpd`
 * being in it.
 */
export type ClientInfo = ReturnType<typeof getClientInfo>

/** A player's settings from feature flags, the user's data and their consent. */
export const getPlayerSettings = (host: VideoProps, getState: () => RootState) => ({
  adConfig: getAdConfig(host, getState()),
  analytics: getAnalytics(host),
  deviceId: getGUID(),
  /** Ads are off for everyone but developers, who can switch them on for tests. */
  disableAds: !getState().debugState.hasVideoAds,
  enableChromecast: isOn(FEATURE_ENABLE_CHROMECAST),
  enableExtendedVideoLogging: isOn(FEATURE_EXTENDED_VIDEO_LOGGING),
  enablePAL: isSDKEnabled('pal'),
  enablePictureInPictureMode: hasSmallWindow(),
  enableSmartPrompt: isOn(FEATURE_ENABLE_SMARTPROMPT),
  enableTheoPlayer: isOn(
    host.live ? FEATURE_ENABLE_THEOPLAYER_LIVE : FEATURE_ENABLE_THEOPLAYER_VOD,
  ),
  // A function rather than a value: each call reads the current state, so a sign-in or a new
  // connection type counts even after the player has started.
  getClientInfo: () => getClientInfo(getState()),
  // On tablets, a player over the app can be docked, but has no picture-in-picture.
  showPipButton:
    isOn(FEATURE_ENABLE_PIP_BUTTON) &&
    (host.displayMode === DISPLAY_MODE.INLINE_JS || hasSmallWindow()),
  useNewStyles: isOn(FEATURE_ENABLE_NEW_VIDEO_STYLES),
})
