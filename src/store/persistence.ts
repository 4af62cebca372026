import type { Reducer, Store } from 'redux'
import { casting } from '@/platform/services/casting/casting'
import { onStoredElsewhere } from '@/platform/storage/otherTabs'
import { secureStorage } from '@/platform/storage/secureStorage'
import { SessionStorage } from '@/platform/storage/sessionStorage'
import { loadStorage, textStorage } from '@/platform/storage/storage'
import { restartApp } from '@/platform/system/restart'
import { objectEqualityCheck } from '@/util/memoize'
import { parseJson } from '@/util/parseJson'
import { type ReplyRecord, recordAt, recordsOf, valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import type { AppAction, RootState } from './types'

/** Slice → the fields that are stored. */
type StoredSlices = { readonly [Key in keyof RootState]?: object }

interface StoredPart {
  readonly key: string
  readonly storage: typeof textStorage
  readonly pick: (state: RootState) => StoredSlices
}

const ROOT = 'root'

const STORED_PARTS: readonly StoredPart[] = [
  {
    key: ROOT,
    // `userState` contains the account's signature, so it is encrypted, except in browsers.
    storage: secureStorage,
    pick: ({ debugState, selectedState, userState }) => ({ debugState, selectedState, userState }),
  },
  {
    key: 'userPreferenceState',
    storage: textStorage,
    pick: ({ userPreferenceState: { connectionType: _, status: __, ...userPreferenceState } }) => ({
      userPreferenceState,
    }),
  },
  {
    key: 'invitationState',
    // Invitations contain the league's password.
    storage: secureStorage,
    pick: ({ invitationState: { invitations } }) => ({ invitationState: { invitations } }),
  },
  {
    key: 'homeState',
    storage: textStorage,
    pick: ({ homeState: { lastLeagues } }) => ({ homeState: { lastLeagues } }),
  },
  {
    key: 'playerVideosState',
    storage: textStorage,
    pick: ({ playerVideosState: { watchedStoryVideos } }) => ({
      playerVideosState: { watchedStoryVideos },
    }),
  },
]

const RESTORE = 'PERSISTENCE_RESTORE'

// Requests of the last run have ended, and the selected week may have passed.
const afterRestart = (slice: ReplyRecord) => ({
  ...slice,
  ...(slice.status ? { status: 'start' } : undefined),
  ...(slice.leagueId && slice.week ? { week: null } : undefined),
})

/** Extends a reducer, so that it can merge stored data into the slices. */
export const restorable =
  (reducer: Reducer<RootState, AppAction>): Reducer<RootState, AppAction> =>
  (state, action) => {
    const next = reducer(state, action)
    if (action.type !== RESTORE) return next
    const restored = recordsOf(action.payload).map(([name, slice]) => [
      name,
      { ...recordAt(next, name), ...afterRestart(slice) },
    ])
    return { ...next, ...Object.fromEntries(restored) }
  }

const readPart = async ({ key, pick, storage }: StoredPart, state: RootState) => {
  const stored = parseJson(await storage.getItem(key))
  return Object.fromEntries(Object.keys(pick(state)).map((name) => [name, recordAt(stored, name)]))
}

/** Records whose members are merged when several tabs change them. Others are replaced. */
const SHARED_RECORDS: ReadonlySet<string> = new Set([
  'invitationState',
  'invitations',
  'userState',
  'userPreferenceState',
  'preferences',
  'playerVideosState',
  'watchedStoryVideos',
])

/** Merges this tab's changes into the stored data, which another tab may have changed. */
const withChanges = (stored: unknown, before: unknown, now: ReplyRecord): ReplyRecord => {
  const [held, former] = [recordAt(stored), recordAt(before)]
  const changes = Object.keys({ ...former, ...now })
    .filter((name) => former[name] !== now[name])
    .map((name) => {
      const value = now[name]
      // If this tab has emptied a record, the record becomes empty in the stored data, too.
      const isShared = SHARED_RECORDS.has(name) && isRecord(value) && Object.keys(value).length > 0
      return [name, isShared ? withChanges(held[name], former[name], value) : value]
    })
  return { ...held, ...Object.fromEntries(changes) }
}

const isSame = (before: ReplyRecord, now: ReplyRecord) =>
  Object.keys(now).every((name) => objectEqualityCheck(before[name], now[name]))

/** Writes the part after each change. Changes during a write are written together after it. */
const savePart = (store: Store<RootState, AppAction>, { key, pick, storage }: StoredPart) => {
  const current = (): ReplyRecord => ({ ...pick(store.getState()) })
  let saved = current()
  let isSaving = false

  const save = async () => {
    if (isSaving) return
    isSaving = true
    try {
      while (!isSame(saved, current())) {
        const stored = parseJson(await storage.getItem(key))
        const now = current()
        await storage.setItem(key, JSON.stringify(withChanges(stored, saved, now)))
        saved = now
      }
    } finally {
      isSaving = false
    }
  }
  // A failed write is tried again after the next action.
  return store.subscribe(() => save().catch(() => undefined))
}

const userIdIn = (state: unknown) =>
  valueAt(state, 'userState', 'vuzazad', 'loginUser', 'vuzazadUser', 'userId') || null

const OWN_SELECTION = 'ownSelection'

/** Remembers this tab's league for a reload, since each tab can show a different one. */
const keepOwnSelection = (store: Store<RootState, AppAction>) => {
  let kept: ReplyRecord = {}
  const keep = () => {
    const state = store.getState()
    const now = { selectedState: state.selectedState, userId: userIdIn(state) }
    if (isSame(kept, now)) return
    kept = now
    SessionStorage.set(OWN_SELECTION, now)
  }
  keep()
  store.subscribe(keep)
}

/** The league of this tab before a reload, if the user is still the same. */
const readOwnSelection = (stored: object) => {
  const { selectedState, userId } = recordAt(SessionStorage.get(OWN_SELECTION))
  return userId === userIdIn(stored) ? { selectedState } : {}
}

/** After a sign-in or sign-out in one tab, the other tabs restart with the stored data. */
const followOtherTabs = (store: Store<RootState, AppAction>, stopSaving: () => void) =>
  onStoredElsewhere(ROOT, (text) => {
    if (userIdIn(parseJson(text)) === userIdIn(store.getState())) return
    stopSaving()
    casting.userChanges.tell()
    restartApp()
  })

/** Restores the stored data, then stores every change. Unreadable data is ignored. */
export const startPersistence = async (store: Store<RootState, AppAction>) => {
  const readings = await Promise.allSettled([
    loadStorage(),
    ...STORED_PARTS.map((part) => readPart(part, store.getState())),
  ])
  const slices = readings.map((reading) => (reading.status === 'fulfilled' ? reading.value : {}))
  const stored = Object.assign({}, ...slices)
  store.dispatch({ type: RESTORE, payload: { ...stored, ...readOwnSelection(stored) } })
  keepOwnSelection(store)
  const savings = STORED_PARTS.map((part) => savePart(store, part))
  followOtherTabs(store, () => {
    for (const stopSaving of savings) stopSaving()
  })
}
