import type { LeagueSettings } from '@/domain/league/types'
import { type DateOption, parseDateWithNoTime } from '@/util/dateOptions'
import { type DateLike, formattedDate, formattedFullDate } from '@/util/dates'
import type { Follow } from '../frame/useEditor'

export const OTHER_DATE = 'other_date'

const TRADED = 'in-season'
const NOT_TRADED = 'no'

interface KeeperRules {
  readonly draftPickTrades: string
  readonly keeperLockDate: string
  readonly keeperLockType: string
  readonly numKeeperPlayers: number
}

export const tradesPicks = (draftPickTrades: string) => draftPickTrades === TRADED
export const toDraftPickTrades = (isTraded: boolean) => (isTraded ? TRADED : NOT_TRADED)

export const keeperRulesOf = (settings: LeagueSettings): KeeperRules => ({
  draftPickTrades: settings.draftPickTrades || NOT_TRADED,
  keeperLockDate: settings.keeperLockDate || '',
  keeperLockType: settings.keeperLockType || 'draft_date',
  numKeeperPlayers: settings.numKeeperPlayers || 0,
})

export const mostKeepers = (options: Readonly<Record<string, string>> = {}) =>
  Math.max(0, ...Object.keys(options).map((count) => Number.parseInt(count, 10) || 0))

/** Every day on which keepers can lock, from today until the day before the bound. */
export const getLockDays = (maxKeeperLockDate: DateLike, now: Date): DateOption[] => {
  const bound = parseDateWithNoTime(maxKeeperLockDate)
  const days: DateOption[] = []
  const day = new Date(now.getFullYear(), now.getMonth(), now.getDate())
  while (bound && day < bound) {
    days.push({ label: formattedDate(day, 'MMM d, yyyy'), value: formattedFullDate(day) })
    day.setDate(day.getDate() + 1)
  }
  return days
}

/** A day of its own begins with the first one that there is; any other lock needs none. */
export const followKeeperRules =
  (lockDays: readonly DateOption[]): Follow<KeeperRules> =>
  ({ keeperLockType }, field) => {
    if (field !== 'keeperLockType') return {}
    return { keeperLockDate: keeperLockType === OTHER_DATE ? lockDays[0]?.value : undefined }
  }
