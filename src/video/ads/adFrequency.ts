import { textStorage } from '@/platform/storage/storage'
import { parseJson } from '@/util/parseJson'
import { recordAt } from '@/util/shapeRecord'
import type { Preroll } from './adConfig'

/** A preroll comes before every n-th video. */
export const ADS_FREQUENCY = 2
export const STORIES_ADS_FREQUENCY = 3

/** Storage key: the number of videos started on this device. */
const VIDEOS_WATCHED = 'videosWatched'
/** Storage key: whether a player with `contentFirst` has shown its first video. */
const CONTENT_FIRST_SHOWN = 'contentFirstShown'

const load = async (key: string): Promise<unknown> => {
  const stored = await textStorage.getItem(key).catch(() => null)
  return recordAt(parseJson(stored)).value
}

// If saving fails, at most an ad comes too early or too late.
const save = (key: string, value: boolean | number): Promise<void> =>
  textStorage.setItem(key, JSON.stringify({ value })).catch(() => undefined)

export const getVideosWatchedCount = async () => Number((await load(VIDEOS_WATCHED)) ?? 0)

export const incrementVideoWatched = async () =>
  save(VIDEOS_WATCHED, (await getVideosWatchedCount()) + 1)

export const resetVideosWatched = () => save(VIDEOS_WATCHED, 0)

export const getContentFirstShown = async () => Boolean(await load(CONTENT_FIRST_SHOWN))

export const resetContentFirstShown = () => save(CONTENT_FIRST_SHOWN, false)

/** The config of the ad request; the ad's own `isActive` overrides the default. */
export const overrideIMAConfig = (
  { adTagUrl, isActive }: Preroll['config'],
  isActiveByDefault: boolean,
): Preroll['config'] =>
  isActive === false
    ? { isActive }
    : { isActive: isActive || isActiveByDefault, ...(adTagUrl && { adTagUrl }) }

interface AdQuestion {
  readonly adThreshold?: number | undefined
  /** The player's first video has no ad. */
  readonly contentFirst?: boolean | undefined
  readonly disableAds?: boolean | undefined
  readonly isStories?: boolean | undefined
  /** The ad always comes unless ads are disabled. */
  readonly overrideWithSenderFrequency?: boolean | undefined
}

export const shouldShowAd = async (question: AdQuestion): Promise<boolean> => {
  const { adThreshold = 0, contentFirst, disableAds, isStories } = question
  if (question.overrideWithSenderFrequency && !disableAds) return true
  if (!contentFirst) await save(CONTENT_FIRST_SHOWN, false)
  else if (!(await getContentFirstShown())) {
    await save(CONTENT_FIRST_SHOWN, true)
    return false
  }
  const count = await getVideosWatchedCount()
  if (disableAds || (isStories && count === 0)) return false
  return count % adThreshold === 0
}
