import { AdobeOmniture } from '@/config/analytics/AdobeOmniture'
import { Analytics } from '@/config/analytics/Analytics'
import { isStagingBuild } from '@/config/buildEnvironment'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import {
  INTEGRATION_CODE_ADOBE_CAMPAIGN_ID,
  INTEGRATION_CODE_GIGYA_ID,
  INTEGRATION_CODE_HASHED_EMAIL,
  INTEGRATION_CODE_TRIGGERS,
} from '@/config/constants/adobeIdentity'
import { getAdobeId, kochavaConfig, trackingAppName } from '@/config/environment/constants'
import * as preferences from '@/config/preferences/actions'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { attribution } from '@/platform/services/attribution'
import type { AppThunk } from '@/store/types'
import { getGigyaUID, getHashedEmail } from '@/store/userSelectors'

/** Call this once, before anything is tracked. Nothing is sent until consent is known. */
export const initAnalytics = (): AppThunk => (dispatch) => {
  Analytics.shared.initialize(trackingAppName, async () => {
    // Loaded on demand, so that it doesn't slow down the launch.
    const { computeBaseProperties } = await import('./baseProperties')
    return dispatch(computeBaseProperties())
  })
  // Without a token the country is unknown, and the collection of events stays as it was.
  Analytics.shared
    .enableFirebaseAnalyticsIfUserIsInUS(() => QORAPIConfig.getAuthToken())
    .catch(() => undefined)
  AdobeOmniture.configureWithAppId(getAdobeId(isStagingBuild()))
  AdobeOmniture.startLifecycle()
  AdobeOmniture.syncAdvertisingId()
}

const readVisitorIds = async () => {
  const [marketingCloudId, visitorTrackingId] = await Promise.all([
    AdobeOmniture.marketingCloudId(),
    AdobeOmniture.visitorTrackingId(),
  ])
  return { marketingCloudId, visitorTrackingId }
}

/** Sends the user's ids to the analytics, and stores the ids that the analytics give the device. */
export const updateAdobeTrackingValues =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const { userState } = getState()
    const hashedEmail = getHashedEmail(userState)
    const ids = {
      [INTEGRATION_CODE_GIGYA_ID]: getGigyaUID(userState),
      [INTEGRATION_CODE_HASHED_EMAIL]: hashedEmail,
      [INTEGRATION_CODE_TRIGGERS]: hashedEmail,
      [INTEGRATION_CODE_ADOBE_CAMPAIGN_ID]: hashedEmail,
    }
    for (const [code, id] of Object.entries(ids)) AdobeOmniture.setVisitorSyncIdentifier(code, id)
    dispatch(preferences.updateAdobeTrackingValues(await readVisitorIds()))
  }

export const configureKochava = async (): Promise<void> => {
  if (!isSDKEnabled('kochava')) return
  const { marketingCloudId, visitorTrackingId } = await readVisitorIds()
  attribution.configure({
    adobeVisitorId: visitorTrackingId,
    androidGuid: kochavaConfig.android_guid,
    cloudVisitorId: marketingCloudId,
    iosGuid: kochavaConfig.ios_guid,
  })
}
