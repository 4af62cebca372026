/*
 * Reports a view of the current web page, then returns the video's description and account for the
 * service that counts videos as a part of that page.
 */
import { leagueSiteDomain, setting } from '@/config/environment/hosts'
import { pageAddress, reportPageView } from '@/platform/services/pageAnalytics'
import type { LoadRequest } from '../engines/engine'
import type { Measured, Viewer } from './measuredServices'

const apikey = setting('PARSELY_SITE', leagueSiteDomain)

/** On the web, videos also count as a part of the page that they play on. */
export const describeForPages = (
  { currentVideo }: LoadRequest,
  { deviceId }: Viewer,
): Measured | undefined => {
  const page = pageAddress()
  // Nothing is reported or described unless both the page's address and the device id are known.
  if (!page || !deviceId) return undefined
  reportPageView({ apikey, url: page, uuid: deviceId })
  // Seconds become milliseconds: 90 gives 90000, and a missing length gives 0.
  const { category, durationSecs, id, imageSrc, startTime, title, url } = currentVideo
  return {
    about: {
      duration: (durationSecs ?? 0) * 1000,
      image_url: imageSrc,
      pub_date_tmsp: startTime,
      section: category,
      title: title || url,
      url: page,
      video: id || url,
    },
    account: { apikey },
  }
}
