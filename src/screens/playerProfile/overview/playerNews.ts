/*
 * Merges reports, posts, tracking notes and research about a player into one list whose items
 * share an id, a date and a `source`. Each entry is first mapped to its kind, then the joined list
 * is sorted by time, and ids are made unique last. That order matters: the sort is stable, so the
 * order of joining decides between equal times, and the suffix of a repeated id is the item's
 * place in the sorted list.
 */
import type { SocialPost } from '@/domain/player/types'
import { orElse, text, textOrEmpty, textsOrNone } from '@/util/conversions'
import { parseDate } from '@/util/dates'
import { always, type ReplyRecord, type Shaped, shapeRecord } from '@/util/shapeRecord'

const REPORT = {
  analysis: always(textOrEmpty),
  body: always(textOrEmpty),
  noteId: always(textOrEmpty),
}

/** A note, a chart or research from Kinetiq, the player tracking. */
const TRACKING = {
  fanFriendlyTitle: always(textOrEmpty),
  imageUrl: always(textOrEmpty, 'url'),
  noteId: always(textOrEmpty),
  notes: always(textsOrNone),
  /** An argument for the player, and one against. */
  sentenceOffense: always(textOrEmpty),
  sentenceDefense: always(textOrEmpty),
  title: always(textOrEmpty),
  week: always(textOrEmpty),
}

interface Item {
  /** Unique in the list. */
  readonly id: string
  /** `null` if the date isn't known. */
  readonly publishedTimestamp: Date | null
}

export type NewsReport = Item & Shaped<typeof REPORT> & { readonly source: 'news' }
export type TrackingNote = Item & Shaped<typeof TRACKING> & { readonly source: 'knq' }
export type Post = Item &
  Omit<SocialPost, 'publishedTimestamp' | 'source'> & { readonly source: 'twitter' }
/**
 * A check of `source` narrows an item to its kind, so each member needs a literal of its own
 * there.
 */
export type ProfileNewsItem = NewsReport | Post | TrackingNote

const readDate = (sent: unknown) => parseDate(orElse(text, null)(sent))

const toReport = (sent: ReplyRecord): NewsReport => {
  const report = shapeRecord(REPORT, sent)
  // The date comes from `sent` because `REPORT` doesn't list it. An empty `noteId` is falsy, so
  // the body then serves as the id.
  return {
    ...report,
    id: report.noteId || report.body,
    publishedTimestamp: readDate(sent.publishedTimestamp),
    source: 'news',
  }
}

/**
 * The date is taken out before the spread because `Post` holds a `Date` or `null` in its place.
 */
const toPost = ({ publishedTimestamp, ...post }: SocialPost): Post => ({
  ...post,
  id: post.noteId,
  publishedTimestamp: readDate(publishedTimestamp),
  source: 'twitter',
})

const toTrackingNote = (sent: ReplyRecord): TrackingNote => {
  const note = shapeRecord(TRACKING, sent)
  // The first text that isn't empty becomes the id. If all five are empty, the id is empty too,
  // and only the suffix added later tells such notes apart. `updatedAt` dates entries without
  // `publishedTimestamp`.
  return {
    ...note,
    id: note.noteId || note.imageUrl || note.sentenceOffense || note.sentenceDefense || note.title,
    publishedTimestamp: readDate(sent.publishedTimestamp || sent.updatedAt),
    source: 'knq',
  }
}

/**
 * A missing date counts as 0, the start of 1970, which puts it behind current news when the newest
 * come first.
 */
const timeOf = ({ publishedTimestamp }: Item) => publishedTimestamp?.getTime() ?? 0

/** Makes ids unique, since the same report may come twice. */
const withOwnId = <Kind extends Item>(item: Kind, index: number, stream: readonly Kind[]): Kind =>
  stream.findIndex(({ id }) => id === item.id) === index
    ? item
    : { ...item, id: `${item.id}-${index}` }

/** All news about a player, newest first. News without a date comes last. */
export const getPlayerNews = (
  news: readonly ReplyRecord[] = [],
  posts: readonly SocialPost[] = [],
  trackingNotes: readonly ReplyRecord[] = [],
  research: readonly ReplyRecord[] = [],
): readonly ProfileNewsItem[] =>
  [
    ...news.map(toReport),
    ...posts.map(toPost),
    ...[...trackingNotes, ...research].map(toTrackingNote),
  ]
    .sort((one, other) => timeOf(other) - timeOf(one))
    .map(withOwnId)
