import { secondsOf } from '@/util/clockTime'
import { elementsOf, readXml, textIn } from '@/util/readXml'
import { recordAt, valueAt } from '@/util/shapeRecord'
import { httpRequest } from '../network/http'

/** What an ad service wants to hear of its ad, by its own names. */
export type AdMoment =
  'click' | 'complete' | 'firstQuartile' | 'impression' | 'midpoint' | 'skip' | 'thirdQuartile'

/** A film that an ad service sends; times are in seconds. */
export interface VideoAd {
  readonly address: string
  /** Where whoever wants to know more is led to. */
  readonly clickThroughUrl: string | undefined
  readonly duration: number
  /** When its viewer may leave it; missing when he may not. */
  readonly skippableAfter: number | undefined
  readonly reports: Readonly<Record<AdMoment, readonly string[]>>
}

interface Wanted {
  readonly adTagUrl: string
  /** In milliseconds. */
  readonly adsRequestTimeout?: number | undefined
  /** The best quality that is wanted, in kilobits a second. */
  readonly bitrate?: number | undefined
}

const addressIn = (element: unknown) => {
  const address = textIn(element)
  return /^https?:\/\//i.test(address) ? address : undefined
}

const addressesIn = (found: unknown) =>
  elementsOf(found).flatMap((element) => addressIn(element) ?? [])

/** "00:00:30.500", or a share of the film. */
const secondsIn = (time: unknown, duration = 0): number | undefined => {
  const text = textIn(time)
  const share = /^(\d+(?:\.\d+)?)%$/.exec(text)?.[1]
  if (share) return (Number(share) / 100) * duration
  return /^\d+:\d+:\d+(\.\d+)?$/.test(text) ? secondsOf(text) : undefined
}

/** Others hold programs that would have to run in the player. */
const FILMS = /^(video\/|application\/(vnd\.apple|x-)mpegurl)/i

/** The best file within the wanted quality, or else the smallest. */
const chooseFile = (files: unknown, bitrate = Number.POSITIVE_INFINITY) => {
  const playable = elementsOf(files)
    .map((file) => {
      const { bitrate: rate, type } = recordAt(file)
      return { address: addressIn(file), rate: Number(rate) || 0, type: textIn(type) }
    })
    .filter(({ address, type }) => address && FILMS.test(type))
    .sort((one, other) => one.rate - other.rate)
  return (playable.findLast(({ rate }) => rate <= bitrate) ?? playable[0])?.address
}

/** The moments of an ad that its film names itself, and what the rest of the ad adds. */
const reportsOf = (linear: unknown, impressions: unknown): VideoAd['reports'] => {
  const named = elementsOf(valueAt(linear, 'TrackingEvents', 'Tracking')).map(
    (tracking) => [textIn(recordAt(tracking).event), tracking] as const,
  )
  const told = (moment: AdMoment) =>
    addressesIn(named.filter(([event]) => event === moment).map(([, tracking]) => tracking))
  return {
    click: addressesIn(valueAt(linear, 'VideoClicks', 'ClickTracking')),
    complete: told('complete'),
    firstQuartile: told('firstQuartile'),
    impression: addressesIn(impressions),
    midpoint: told('midpoint'),
    skip: told('skip'),
    thirdQuartile: told('thirdQuartile'),
  }
}

/** The first film of an answer that can be played; many have none. */
export const readAd = (answer: string, bitrate?: number): VideoAd | undefined =>
  elementsOf(valueAt(readXml(answer), 'VAST', 'Ad'))
    .flatMap((ad) =>
      elementsOf(valueAt(ad, 'InLine', 'Creatives', 'Creative')).map((creative) => ({
        impressions: valueAt(ad, 'InLine', 'Impression'),
        linear: recordAt(creative, 'Linear'),
      })),
    )
    .flatMap(({ impressions, linear }) => {
      const address = chooseFile(valueAt(linear, 'MediaFiles', 'MediaFile'), bitrate)
      const duration = secondsIn(linear.Duration) ?? 0
      return address
        ? {
            address,
            clickThroughUrl: addressIn(valueAt(linear, 'VideoClicks', 'ClickThrough')),
            duration,
            reports: reportsOf(linear, impressions),
            skippableAfter: secondsIn(linear.skipoffset, duration),
          }
        : []
    })[0]

/** Asks an ad service for the film that its tag describes; it may well have none. */
export const requestAd = async (wanted: Wanted): Promise<VideoAd | undefined> => {
  const { adsRequestTimeout: timeout, adTagUrl, bitrate } = wanted
  const reply = await httpRequest(adTagUrl, timeout ? { timeout } : {})
  return reply.status === 200 ? readAd(await reply.text(), bitrate) : undefined
}

/** Tells the ad service what has become of its ad. */
export const reportAd = ({ reports }: VideoAd, moment: AdMoment): void => {
  for (const address of reports[moment]) {
    // An ad that isn't counted is the service's loss alone.
    httpRequest(address).catch(() => undefined)
  }
}
