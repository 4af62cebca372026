import { secondsOf } from '@/util/clockTime'
import { elementsOf, readXml, textIn } from '@/util/readXml'
import { recordAt, valueAt } from '@/util/shapeRecord'
import { httpRequest } from '../network/http'

/** Moments of an ad that are reported, by the ad service's names. */
export type AdMoment =
  'click' | 'complete' | 'firstQuartile' | 'impression' | 'midpoint' | 'skip' | 'thirdQuartile'

/** A video ad. Times are in seconds. */
export interface VideoAd {
  readonly address: string
  /** The advertiser's page. */
  readonly clickThroughUrl: string | undefined
  readonly duration: number
  /** When the ad can be skipped; missing if it can't. */
  readonly skippableAfter: number | undefined
  readonly reports: Readonly<Record<AdMoment, readonly string[]>>
}

interface Wanted {
  readonly adTagUrl: string
  /** In ms. */
  readonly adsRequestTimeout?: number | undefined
  /** The highest quality to use, in kilobits per second. */
  readonly bitrate?: number | undefined
}

const addressIn = (element: unknown) => {
  const address = textIn(element)
  return /^https?:\/\//i.test(address) ? address : undefined
}

const addressesIn = (found: unknown) =>
  elementsOf(found).flatMap((element) => addressIn(element) ?? [])

/** Reads a time such as "00:00:30.500", or a percentage of the duration. */
const secondsIn = (time: unknown, duration = 0): number | undefined => {
  const text = textIn(time)
  const share = /^(\d+(?:\.\d+)?)%$/.exec(text)?.[1]
  if (share) return (Number(share) / 100) * duration
  return /^\d+:\d+:\d+(\.\d+)?$/.test(text) ? secondsOf(text) : undefined
}

/** Types of playable files. Others, such as scripts, are ignored. */
const FILMS = /^(video\/|application\/(vnd\.apple|x-)mpegurl)/i

/** The best file up to `bitrate`; if all are better, the smallest. */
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

/** The addresses to report each moment to. */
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

/** The first playable video in the ad service's answer, if any. */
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

/** Requests a video ad. Often there is none. */
export const requestAd = async (wanted: Wanted): Promise<VideoAd | undefined> => {
  const { adsRequestTimeout: timeout, adTagUrl, bitrate } = wanted
  const reply = await httpRequest(adTagUrl, timeout ? { timeout } : {})
  return reply.status === 200 ? readAd(await reply.text(), bitrate) : undefined
}

export const reportAd = ({ reports }: VideoAd, moment: AdMoment): void => {
  for (const address of reports[moment]) {
    // A failed report doesn't matter to the user.
    httpRequest(address).catch(() => undefined)
  }
}
