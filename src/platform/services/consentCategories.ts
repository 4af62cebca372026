/*
 * Maps the user's consent choices to the ids of the outside services that each one allows.
 * `CONSENT_IDS` holds one or two ids per service, and `CONSENT_CATEGORIES` reuses those lists, so
 * each id is written in one place. `consentSdk.getStatus` takes the first category whose
 * `services` contain the requested id, and a service in no category counts as not agreed to. A new
 * service therefore needs an entry in both constants.
 */
import { buildSetting } from '../system/buildSettings'

/**
 * A build setting can replace each id: `id('PAL', …)` reads `EXPO_PUBLIC_CONSENT_PAL` and passes
 * its second argument as the fallback.
 */
const id = (name: string, fallback: string) => buildSetting(`EXPO_PUBLIC_CONSENT_${name}`, fallback)

/** The consent service's ids for the outside services. */
export const CONSENT_IDS = {
  adobe: [id('ADOBE', '6513270e-269e-4d37-b2a7-4de452e6b438')],
  conviva: [id('CONVIVA', 'd23f0824-128b-4f33-8c5c-7fd0a6a3a450')],
  comscore: [id('COMSCORE', '9531985d-5d9d-49f8-9818-e811892f902b')],
  fanWidgets: [id('FAN_WIDGETS', '36f675cc-81e7-4ef5-a8e2-5d940ed90475')],
  firebase: [id('FIREBASE', '6b0d549b-6f03-475a-9600-a35a099950d8')],
  googleAds: [id('GOOGLE_ADS', '8d116ece-1738-47d9-bd9c-172411e20b8f')],
  kochava: [id('KOCHAVA', '90c192cf-d3ac-44af-8f21-ddb66cad4a26')],
  nielsen: [
    id('NIELSEN', 'a170b338-3926-4059-b28c-105d1fb17c23'),
    id('NIELSEN_VIDEO', '0fd630f1-f29d-4da9-953f-48f1a09f76b5'),
  ],
  onesignal: [id('ONESIGNAL', '0cb1e29c-658c-4a14-95e6-0af593bd04cf')],
  pal: [
    id('PAL', '8e81973e-0bec-47b0-b898-d190f9ebdacc'),
    id('PAL_VIDEO', '6b4cb242-4a23-4596-a217-beaddbc496cb'),
  ],
} as const

/** The user's choices, with the services that each of them allows. */
export const CONSENT_CATEGORIES = [
  {
    name: 'performance',
    id: id('PERFORMANCE', 'C0002'),
    title: 'Analytics',
    explanation: 'Shows us what gets used and what breaks, so we can improve the app.',
    services: [
      ...CONSENT_IDS.adobe,
      ...CONSENT_IDS.comscore,
      ...CONSENT_IDS.conviva,
      ...CONSENT_IDS.firebase,
      ...CONSENT_IDS.nielsen,
    ],
  },
  {
    name: 'functional',
    id: id('FUNCTIONAL', 'C0003'),
    title: 'Notifications',
    explanation: 'Alerts you to trades, waivers and injuries, even when the app is closed.',
    services: CONSENT_IDS.onesignal,
  },
  {
    name: 'targeting',
    id: id('TARGETING', 'C0004'),
    title: 'Personalized ads',
    explanation:
      'Lets our partners pick ads based on what you do. If this is off, your ads are less relevant.',
    services: [...CONSENT_IDS.googleAds, ...CONSENT_IDS.kochava, ...CONSENT_IDS.pal],
  },
  {
    name: 'socialMedia',
    id: id('SOCIAL_MEDIA', 'C0005'),
    title: 'Partner content',
    explanation: 'Shows posts from our partners about your league and its games.',
    services: CONSENT_IDS.fanWidgets,
  },
] as const

/**
 * Follows the `name` values above. `as const` keeps them as literals; without it, this type would
 * be plain `string`.
 */
export type ConsentCategory = (typeof CONSENT_CATEGORIES)[number]['name']
