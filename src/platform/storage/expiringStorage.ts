import { parseJson } from '@/util/parseJson'
import { isRecord } from '@/util/values'
import { secureStorage } from './secureStorage'
import { steadyNow } from './steadyClock'

interface Entry<Data> {
  readonly data: Data
  /** In ms since 1970, like `expiresAt`. */
  readonly savedAt: number
  /** Null means never. */
  readonly expiresAt: number | null
}

interface NewEntry<Data> {
  readonly key: string
  readonly data: Data
  /** In ms from now; null means never. */
  readonly expires: number | null
}

interface Wanted {
  readonly key: string
  /** Whether to call the key's refill function if the record is missing or expired. */
  readonly autoSync?: boolean
  /** Refilling in the background isn't supported. */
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

/**
 * If the clock was set back since the last run, an entry can seem to come from the future. Its age
 * is then unknown, and it counts as expired.
 */
const isFresh = ({ expiresAt, savedAt }: Entry<unknown>) => {
  const now = steadyNow()
  return expiresAt === null || (savedAt <= now && now < expiresAt)
}

/** Stores records for a limited time. `sync` has refill functions by key. */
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
    // The refill function returns the same type as the stored record.
    if (refill) return (await refill({ syncParams })) as Data
    throw new MissingEntryError(entry ? 'ExpiredError' : 'NotFoundError', key)
  },

  remove: ({ key }: { readonly key: string }): Promise<void> => secureStorage.removeItem(key),
}
