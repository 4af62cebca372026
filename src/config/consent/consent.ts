/*
 * Starts consent management, then opens the outboxes of measurements with a check on the user's
 * consent. The statuses go into consentState, from which isSDKEnabled answers for each service,
 * and a change in any category loads them all again. Other code can wait for whenConsentIsKnown or
 * ask isConsentKnown, which both change when initConsent ends.
 */
import {
  CONSENT_CATEGORIES,
  CONSENT_IDS,
  type ConsentCategory,
} from '@/platform/services/consentCategories'
import { consentSdk } from '@/platform/services/consentSdk'
import { type MeasuringService, openOutboxes } from '@/platform/services/measurements'
import { timeout } from '@/util/coordination'
import { FeatureService } from '../features/FeatureService'
import { deferred } from '../services/deferred'
import { consentState, isSDKEnabled, type SDKName } from './isSDKEnabled'

interface ConsentOptions {
  readonly appId: string
  readonly countryCode: string
  readonly domain: string
  /** Feature flag of consent management. Without it everything is allowed. */
  readonly feature?: string
}

const START_LIMIT = 3000

/**
 * The Record type demands an entry for each MeasuringService, so a new one can't be left without a
 * consent check.
 */
const SDK_OF_SERVICE: Readonly<Record<MeasuringService, SDKName>> = {
  adBeacons: 'googleAds',
  adNonces: 'pal',
  analytics: 'adobe',
  attribution: 'kochava',
  comscore: 'comscore',
  conviva: 'conviva',
  crashes: 'firebase',
  events: 'firebase',
  media: 'adobe',
  nielsen: 'nielsen',
  pages: 'adobe',
  performance: 'firebase',
}

const known = deferred()
let isKnown = false

export const isConsentKnown = (): boolean => isKnown

/** Resolves when `initConsent` has ended. Nothing may be measured before that. */
export const whenConsentIsKnown: Promise<void> = known.promise

const refreshStatuses = async () => {
  const answers = await Promise.all(
    Object.values(CONSENT_IDS)
      .flat()
      .map(async (id) => [id, await consentSdk.getStatus(id)] as const),
  )
  // The map is replaced as a whole once all answers are in. If one request fails, the earlier
  // statuses stay.
  consentState.statuses.set(new Map(answers))
}

const startConsent = async (app: Omit<ConsentOptions, 'feature'>) => {
  await consentSdk.start({ ...app, language: 'en' }, true)
  for (const { id } of CONSENT_CATEGORIES) consentSdk.listen(id, refreshStatuses)
  await refreshStatuses()
}

/** Never rejects, and takes a few seconds at most. Without an answer, consent counts as refused. */
export const initConsent = async ({ feature = '', ...app }: ConsentOptions): Promise<void> => {
  // Set before the start, which can fail, since isSDKEnabled allows everything while the name is
  // empty.
  consentState.feature = feature
  if (!feature || FeatureService.shared.isKeyEnabled(feature)) {
    // allSettled turns an error or a timeout into a normal end. If no statuses were loaded, the
    // map is still empty, which means refusal.
    await Promise.allSettled([timeout(startConsent(app), START_LIMIT)])
  }
  isKnown = true
  known.resolve()
  openOutboxes((service) => isSDKEnabled(SDK_OF_SERVICE[service]))
}

export const listenForConsentChanges = (
  names: ConsentCategory | readonly ConsentCategory[],
  callback: (categoryId: string, status: number) => void,
): void => {
  for (const { id, name } of CONSENT_CATEGORIES) {
    if ([names].flat().includes(name)) consentSdk.listen(id, callback)
  }
}

export const stopListeningForConsentChanges = (): void => consentSdk.stopListening()
export const showConsentScreen = (): void => consentSdk.showBanner()
export const showPreferenceCenter = (): void => consentSdk.showPreferenceCenter()
