import type { content } from '@/api/gateway/content/models'
import type { RecordOf } from '@/api/gateway/recordTypes'
import { decimal, orElse, text, textOrEmpty } from '@/util/conversions'
import { parseDate } from '@/util/dates'
import { DAY, WEEK } from '@/util/durations'
import { recordsOf, valueAt } from '@/util/shapeRecord'

export type Content = RecordOf<typeof content, 'Content'>

const textOrNone = orElse(text, undefined)

const tagsOf = (item: Content) => recordsOf(item.tags).map(([, tag]) => tag)

/** The persons' ids in lower case, because the backend sometimes sends capitals. */
const personsIn = (item: Content) =>
  tagsOf(item).flatMap(({ personId }) => textOrEmpty(personId).toLowerCase() || [])

const categoryOf = (item: Content) =>
  textOrNone(tagsOf(item).find(({ slug }) => textOrEmpty(slug).endsWith('-vc'))?.title)

const pictureOf = (item: Content) => textOrNone(valueAt(item, 'thumbnail', 'thumbnailUrl'))

const firstOf = (sent: unknown): unknown => (Array.isArray(sent) && sent.length ? sent[0] : sent)

/** A video of a play in a game. */
export const reduceToPlayerVideoType = (item: Content) => ({
  ...item,
  id: textOrEmpty(item.id),
  title: textOrEmpty(item.title),
  description: textOrEmpty(item.description),
  category: categoryOf(item),
  duration: decimal(item.duration),
  mcpId: textOrEmpty(item.mcpPlaybackId),
  imageUrl: pictureOf(item),
  publishDate: textOrNone(item.publishDate),
  personIds: personsIn(item),
  playIds: firstOf(item.playIds),
  webLink: textOrNone(item.webLink),
})

export type PlayerVideo = ReturnType<typeof reduceToPlayerVideoType>

/** A vertical video about players or clubs. */
export const reduceToStoryVideoType = (item: Content) => ({
  ...item,
  id: textOrEmpty(item.mcpPlaybackId),
  mcpID: textOrEmpty(item.mcpPlaybackId),
  showName: textOrEmpty(item.seriesTitle),
  category: textOrEmpty(item.seriesTitle),
  authorName: textOrNone(item.author),
  authorImageUrl: null,
  sponsorImageUrl: null,
  campaignId: categoryOf(item),
  durationSecs: decimal(item.duration),
  imageUrl: pictureOf(item) ?? '',
  publishedTimestamp: textOrEmpty(item.publishDate),
  players: personsIn(item),
  teams: tagsOf(item).flatMap(({ teamId }) => textOrEmpty(teamId) || []),
  week: textOrNone(tagsOf(item).find(({ week }) => week)?.week),
})

export type StoryVideo = ReturnType<typeof reduceToStoryVideoType> & {
  /** Only set in a player's own list of stories. */
  readonly playerId?: string
}

const publishedAt = ({ publishedTimestamp }: StoryVideo) =>
  parseDate(publishedTimestamp)?.getTime() ?? Number.NEGATIVE_INFINITY

const isOlder = (one: StoryVideo, other: StoryVideo) => {
  const [first, second] = [publishedAt(one), publishedAt(other)]
  return first === second ? 0 : first - second
}

/** All stories, oldest first, and the recent ones for each player and club in them. */
export const reduceStoryVideosResponse = (items: readonly Content[], now: number) => {
  const storyVideos: StoryVideo[] = items.map(reduceToStoryVideoType).sort(isOlder)
  const filed = new Map<string, StoryVideo[]>()
  const file = (id: string, story: StoryVideo) => filed.set(id, [...(filed.get(id) ?? []), story])
  for (const story of storyVideos) {
    // Stories about a certain week all count as recent, others only for a day.
    if (!story.week && publishedAt(story) <= now - DAY) continue
    for (const playerId of story.players) file(playerId, { ...story, playerId })
    for (const teamId of story.teams) file(teamId, story)
  }
  return { playerStoryVideos: Object.fromEntries(filed), storyVideos }
}

const REMEMBERED = WEEK

/** Sets when the story was watched, and removes entries older than a week. */
export const updateWatchedStoryVideo = (
  watched: Readonly<Record<string, number>> = {},
  storyVideoId: string,
  now: number,
) =>
  Object.fromEntries(
    Object.entries({ ...watched, [storyVideoId]: now }).filter(([, at]) => now - at < REMEMBERED),
  )
