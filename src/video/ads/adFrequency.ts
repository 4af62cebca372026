import { textStorage } from '@/platform/storage/storage'
import { parseJson } from '@/util/parseJson'
import { recordAt } from '@/util/shapeRecord'
import type { Preroll } from './adConfig'

/** How often a preroll comes before a video: it is due when this divides the videos so far. */
export const ADS_FREQUENCY = 2
export const STORIES_ADS_FREQUENCY = 3

/** Videos that have begun on this device. */
const VIDEOS_WATCHED = 'videosWatched'
/** Whether the present player has shown its first video, which comes without an ad. */
const CONTENT_FIRST_SHOWN = 'contentFirstShown'

const load = async (key: string): Promise<unknown> => {
  const stored = await textStorage.getItem(key).catch(() => null)
  return recordAt(parseJson(stored)).value
}

// What the device doesn't keep costs at most an ad.
const save = (key: string, value: boolean | number): Promise<void> =>
  textStorage.setItem(key, JSON.stringify({ value })).catch(() => undefined)

export const getVideosWatchedCount = async () => Number((await load(VIDEOS_WATCHED)) ?? 0)

export const incrementVideoWatched = async () =>
  save(VIDEOS_WATCHED, (await getVideosWatchedCount()) + 1)

export const resetVideosWatched = () => save(VIDEOS_WATCHED, 0)

export const resetContentFirstShown = () => save(CONTENT_FIRST_SHOWN, false)

/** Whether the ad service is asked, and for what: the ad's own word counts before the default. */
export const overrideIMAConfig = (
  { adTagUrl, isActive }: Preroll['config'],
  isActiveByDefault: boolean,
): Preroll['config'] =>
  isActive === false
    ? { isActive }
    : { isActive: isActive || isActiveByDefault, ...(adTagUrl && { adTagUrl }) }

interface AdQuestion {
  readonly adThreshold?: number | undefined
  /** The first video of a player comes without an ad. */
  readonly contentFirst?: boolean | undefined
  readonly disableAds?: boolean | undefined
  readonly isStories?: boolean | undefined
  /** Who sends the ads decides alone. */
  readonly overrideWithSenderFrequency?: boolean | undefined
}

/** Whether an ad comes before the next video. */
export const shouldShowAd = async (question: AdQuestion): Promise<boolean> => {
  const { adThreshold = 0, contentFirst, disableAds, isStories } = question
  if (question.overrideWithSenderFrequency && !disableAds) return true
  if (!contentFirst) await save(CONTENT_FIRST_SHOWN, false)
  else if (!(await load(CONTENT_FIRST_SHOWN))) {
    await save(CONTENT_FIRST_SHOWN, true)
    return false
  }
  const count = await getVideosWatchedCount()
  if (disableAds || (isStories && count === 0)) return false
  return count % adThreshold === 0
}
