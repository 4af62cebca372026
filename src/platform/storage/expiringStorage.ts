import { parseJson } from '@/util/parseJson'
import { isRecord } from '@/util/values'
import { secureStorage } from './secureStorage'
import { steadyNow } from './steadyClock'

interface Entry<Data> {
  readonly data: Data
  /** In milliseconds since 1970, as the end is. */
  readonly savedAt: number
  /** Null for never. */
  readonly expiresAt: number | null
}

interface NewEntry<Data> {
  readonly key: string
  readonly data: Data
  /** In milliseconds from now; null for never. */
  readonly expires: number | null
}

interface Wanted {
  readonly key: string
  /** Whether the key's refill function may bring what is missing or expired. */
  readonly autoSync?: boolean
  /** A refill is always waited for. */
  readonly syncInBackground?: false
  readonly syncParams?: unknown
}

type Refill = (params: { readonly syncParams: unknown }) => Promise<unknown>

class MissingEntryError extends Error {
  constructor(
    override readonly name: 'NotFoundError' | 'ExpiredError',
    key: string,
  ) {
    super(`${name}: ${key}`)
  }
}

const sync: Record<string, Refill> = {}

const isEntry = <Data>(stored: unknown): stored is Entry<Data> =>
  isRecord(stored) && 'data' in stored

/** A clock that was set back since the last run can't tell how old an entry is. */
const isFresh = ({ expiresAt, savedAt }: Entry<unknown>) => {
  const now = steadyNow()
  return expiresAt === null || (savedAt <= now && now < expiresAt)
}

/** Keeps records for a time, and fetches them anew where a refill function is installed. */
export const expiringStorage = {
  sync,

  save: <Data>({ key, data, expires }: NewEntry<Data>): Promise<void> => {
    const savedAt = steadyNow()
    const expiresAt = expires === null ? null : savedAt + expires
    const entry: Entry<Data> = { data, savedAt, expiresAt }
    return secureStorage.setItem(key, JSON.stringify(entry))
  },

  load: async <Data>({ key, autoSync = false, syncParams }: Wanted): Promise<Data> => {
    const stored = parseJson(await secureStorage.getItem(key))
    const entry = isEntry<Data>(stored) ? stored : null
    if (entry && isFresh(entry)) return entry.data
    const refill = autoSync ? sync[key] : undefined
    // A key's refill function brings what is otherwise saved under that key.
    if (refill) return (await refill({ syncParams })) as Data
    throw new MissingEntryError(entry ? 'ExpiredError' : 'NotFoundError', key)
  },

  remove: ({ key }: { readonly key: string }): Promise<void> => secureStorage.removeItem(key),
}
