import type { PlayerVideosState } from '@/domain/playerVideos/playerVideosSlice'
import type { StoryVideo } from '@/domain/playerVideos/videos'
import { parseDate } from '@/util/dates'
import { DAY } from '@/util/durations'
import { memoize } from '@/util/memoize'
import { groupBy } from '@/util/values'

export interface StoryShow {
  readonly showName: string
  /** Oldest first. */
  readonly videos: readonly StoryVideo[]
  /** Index of the first unwatched video; -1 if all have been watched. */
  readonly index: number
  readonly watched: boolean
  /** Time of the newest video. */
  readonly timestamp: string
  /** "" if there is no picture. */
  readonly imageUrl: string
}

const publishedAt = (timestamp: string) => parseDate(timestamp)?.getTime()

type Watched = PlayerVideosState['watchedStoryVideos']

const shapeShow = (showName: string, videos: readonly StoryVideo[], watched: Watched) => {
  const index = videos.findIndex(({ id }) => !watched?.[id])
  return {
    showName,
    videos: videos.map((video) => ({ ...video, playerId: video.players[0] ?? '' })),
    index,
    watched: index < 0,
    timestamp: videos.at(-1)?.publishedTimestamp ?? '',
    imageUrl: videos[Math.max(0, index)]?.imageUrl ?? '',
  }
}

/** Unwatched shows first, then by their newest video. */
const compareShows = (one: StoryShow, other: StoryShow) =>
  Number(one.watched) - Number(other.watched) ||
  (publishedAt(other.timestamp) ?? 0) - (publishedAt(one.timestamp) ?? 0)

const groupShows = memoize((stories: readonly StoryVideo[], watched: Watched): StoryShow[] =>
  [...groupBy(stories, ({ showName }) => showName)]
    .map(([showName, videos]) => shapeShow(showName, videos, watched))
    .sort(compareShows),
)

/** The shows that have stories of the last 24 hours. */
export const getStoryShows = (
  { storyVideos = [], watchedStoryVideos }: Partial<PlayerVideosState>,
  now: number,
) => {
  const isTopical = ({ publishedTimestamp, showName }: StoryVideo) =>
    showName !== '' && (publishedAt(publishedTimestamp) ?? now) >= now - DAY
  return groupShows(storyVideos.filter(isTopical), watchedStoryVideos)
}
