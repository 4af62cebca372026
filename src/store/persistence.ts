import type { Reducer, Store } from 'redux'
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

/** Slice key → those of its fields that outlive a restart. */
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
    // Encrypted: the user's record holds the account's signature.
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

// The last run's requests are gone, and its week has probably passed.
const afterRestart = (slice: ReplyRecord) => ({
  ...slice,
  ...(slice.status ? { status: 'start' } : undefined),
  ...(slice.leagueId && slice.week ? { week: null } : undefined),
})

/** Lets a reducer take in what the last run stored, over each slice as it stands. */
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

/** Several tabs change their members apart; whatever else has changed is written as a whole. */
const SHARED_RECORDS: ReadonlySet<string> = new Set([
  'userState',
  'userPreferenceState',
  'preferences',
  'playerVideosState',
  'watchedStoryVideos',
])

/** Lays what has changed here over what is stored, where another tab may have written since. */
const withChanges = (stored: unknown, before: unknown, now: ReplyRecord): ReplyRecord => {
  const [held, former] = [recordAt(stored), recordAt(before)]
  const changes = Object.keys({ ...former, ...now })
    .filter((name) => former[name] !== now[name])
    .map((name) => {
      const value = now[name]
      // A record without members has been emptied, for all tabs.
      const isShared = SHARED_RECORDS.has(name) && isRecord(value) && Object.keys(value).length > 0
      return [name, isShared ? withChanges(held[name], former[name], value) : value]
    })
  return { ...held, ...Object.fromEntries(changes) }
}

const isSame = (before: ReplyRecord, now: ReplyRecord) =>
  Object.keys(now).every((name) => objectEqualityCheck(before[name], now[name]))

/** Writes the part whenever it has changed; changes during a write are written together after it. */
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
  // A write that failed is tried again with the next change.
  return store.subscribe(() => save().catch(() => undefined))
}

const userIdIn = (state: unknown) =>
  valueAt(state, 'userState', 'vuzazad', 'loginUser', 'vuzazadUser', 'userId') || null

const OWN_SELECTION = 'ownSelection'

/** Keeps the league that this tab shows, for a reload. Other tabs may show other ones. */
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

/** The league that this tab showed before a reload, unless another user has signed in since. */
const readOwnSelection = (stored: object) => {
  const { selectedState, userId } = recordAt(SessionStorage.get(OWN_SELECTION))
  return userId === userIdIn(stored) ? { selectedState } : {}
}

/** A sign-in or sign-out in one tab counts for all: the others restart with what it stored. */
const followOtherTabs = (store: Store<RootState, AppAction>, stopSaving: () => void) =>
  onStoredElsewhere(ROOT, (text) => {
    if (userIdIn(parseJson(text)) === userIdIn(store.getState())) return
    stopSaving()
    restartApp()
  })

/** Takes in what the last run stored, then keeps storing. What can't be read starts afresh. */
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
