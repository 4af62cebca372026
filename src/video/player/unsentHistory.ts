import { syncStorage } from '@/platform/storage/storage'
import { isTrue, textOrEmpty, wholeNumber } from '@/util/conversions'
import { parseJson } from '@/util/parseJson'
import { recordsOf } from '@/util/shapeRecord'
import type { HistoryEntry } from '../services/UserHistory'

/** Storage key. */
const KEY = 'unsentHistory'

const isSameVideo = (one: HistoryEntry, other: HistoryEntry) =>
  one.id === other.id && one.uid === other.uid

const keep = (entries: readonly HistoryEntry[]) =>
  entries.length ? syncStorage.setItem(KEY, JSON.stringify(entries)) : syncStorage.removeItem(KEY)

/**
 * History entries that the service hasn't received yet. They are stored, since the user may close
 * the app before the connection is back.
 */
export const unsentHistory = {
  get: (): readonly HistoryEntry[] =>
    recordsOf(parseJson(syncStorage.getItem(KEY))).map(([, { finished, id, time, type, uid }]) => ({
      finished: isTrue(finished),
      id: textOrEmpty(id),
      time: wholeNumber(time) || 0,
      type: textOrEmpty(type),
      uid: textOrEmpty(uid),
    })),

  /** Replaces an earlier entry of the same video. */
  add: (entry: HistoryEntry): void =>
    keep([...unsentHistory.get().filter((other) => !isSameVideo(entry, other)), entry]),

  /** Keeps a later entry of the same video. */
  remove: (entry: HistoryEntry): void =>
    keep(
      unsentHistory
        .get()
        .filter((other) => !isSameVideo(entry, other) || entry.time !== other.time),
    ),
}
