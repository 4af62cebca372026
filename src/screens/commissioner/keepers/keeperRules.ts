import { draftPickTrades } from '@/domain/constants'
import { hasLockDay } from '@/domain/league/rules/draftRows'
import { readRules } from '@/domain/league/ruleTable'
import type { LeagueSettings } from '@/domain/league/types'
import { type DateOption, parseDateWithNoTime } from '@/util/dateOptions'
import { type DateLike, formattedDate, formattedFullDate } from '@/util/dates'
import { toGroups } from '../frame/ruleFields'
import type { Changes, Follow } from '../frame/useEditor'

export const tradesPicks = (choice: string) => choice === draftPickTrades.allowed
export const toDraftPickTrades = (isTraded: boolean) =>
  isTraded ? draftPickTrades.allowed : draftPickTrades.none

const KEEPER_RULES = [
  'draftPickTrades',
  'keeperLockDate',
  'keeperLockType',
  'numKeeperPlayers',
] as const

/** Unlike `readFields`, this keeps `numKeeperPlayers` a number, because a stepper changes it. */
export const keeperRulesOf = (settings: LeagueSettings) => readRules(KEEPER_RULES, settings)

type KeeperRules = ReturnType<typeof keeperRulesOf>

export const toKeeperAttributes = (changes: Changes<KeeperRules>) => toGroups(KEEPER_RULES, changes)

export const mostKeepers = (options: Readonly<Record<string, string>> = {}) =>
  Math.max(0, ...Object.keys(options).map((count) => Number.parseInt(count, 10) || 0))

/** The days on which keepers can lock, from today to the day before `maxKeeperLockDate`. */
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

/** If keepers lock on a date, the first possible day is selected. Other locks have no date. */
export const followKeeperRules =
  (lockDays: readonly DateOption[]): Follow<KeeperRules> =>
  ({ keeperLockType = '' }, field) => {
    if (field !== 'keeperLockType') return {}
    return { keeperLockDate: hasLockDay({ keeperLockType }) ? lockDays[0]?.value : undefined }
  }
