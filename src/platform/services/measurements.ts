import { httpRequest } from '../network/http'
import { serverOrigin } from '../network/server'
import { syncStorage } from '../storage/storage'
import { buildSetting } from '../system/buildSettings'

/** The data of a report: strings, which can be nested. */
export interface Note {
  readonly [name: string]: string | Note
}

/** Measuring service → build setting with its address. */
const ADDRESS_SETTINGS = {
  adBeacons: 'EXPO_PUBLIC_AD_BEACONS_URL',
  adNonces: 'EXPO_PUBLIC_AD_NONCES_URL',
  analytics: 'EXPO_PUBLIC_ANALYTICS_URL',
  attribution: 'EXPO_PUBLIC_ATTRIBUTION_URL',
  comscore: 'EXPO_PUBLIC_COMSCORE_URL',
  conviva: 'EXPO_PUBLIC_CONVIVA_URL',
  crashes: 'EXPO_PUBLIC_CRASHES_URL',
  events: 'EXPO_PUBLIC_EVENTS_URL',
  media: 'EXPO_PUBLIC_MEDIA_ANALYTICS_URL',
  nielsen: 'EXPO_PUBLIC_NIELSEN_URL',
  pages: 'EXPO_PUBLIC_PAGE_ANALYTICS_URL',
  performance: 'EXPO_PUBLIC_PERFORMANCE_URL',
} as const

export type MeasuringService = keyof typeof ADDRESS_SETTINGS

type Consent = (service: MeasuringService) => boolean

const MOST_WAITING = 200
const TIME_LIMIT = 10000

let hasConsent: Consent | undefined

export const addressOf = (service: MeasuringService): string =>
  buildSetting(ADDRESS_SETTINGS[service], `${serverOrigin()}/measurements/${service}`)

/** Whether a service may be used. For requests that aren't sent through an outbox. */
export const isMeasuring = (service: MeasuringService): boolean => hasConsent?.(service) ?? false

/** Sends notes in order, one request at a time. Notes that arrive meanwhile go into the next. */
const createOutbox = (service: MeasuringService) => {
  const offKey = `qor.measurements.${service}.off`
  let waiting: Note[] = []
  let isSending = false

  const send = async () => {
    if (isSending || !hasConsent) return
    if (!hasConsent(service) || syncStorage.getItem(offKey)) waiting = []
    if (!waiting.length) return
    const notes = waiting
    waiting = []
    isSending = true
    const isOver = await httpRequest(addressOf(service), {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ notes }),
      timeout: TIME_LIMIT,
    }).then(
      ({ status }) => status < 500,
      () => false,
    )
    isSending = false
    if (isOver) await send()
    // After a failure, these notes wait until `tell` adds another.
    else waiting = [...notes, ...waiting].slice(-MOST_WAITING)
  }

  return {
    send,
    waiting: (): readonly Note[] => waiting,

    tell(note: Note): void {
      waiting = [...waiting, { ...note, time: new Date().toISOString() }].slice(-MOST_WAITING)
      send()
    },

    /** Also applies to later launches. */
    setCollection(isOn: boolean): void {
      if (isOn) syncStorage.removeItem(offKey)
      else syncStorage.setItem(offKey, 'true')
    },
  }
}

/**
 * An outbox for each measuring service. Notes wait in it until the user's consent is known, and are
 * dropped without it.
 */
export const outboxes = {
  adBeacons: createOutbox('adBeacons'),
  adNonces: createOutbox('adNonces'),
  analytics: createOutbox('analytics'),
  attribution: createOutbox('attribution'),
  comscore: createOutbox('comscore'),
  conviva: createOutbox('conviva'),
  crashes: createOutbox('crashes'),
  events: createOutbox('events'),
  media: createOutbox('media'),
  nielsen: createOutbox('nielsen'),
  pages: createOutbox('pages'),
  performance: createOutbox('performance'),
} satisfies Record<MeasuringService, unknown>

/** Starts sending. `consent` is called before each request. */
export const openOutboxes = (consent: Consent): void => {
  hasConsent = consent
  for (const { send } of Object.values(outboxes)) send()
}
