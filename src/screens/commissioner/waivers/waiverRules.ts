import type { LeagueSettings } from '@/domain/league/types'
import { chosenOf } from '../frame/chosenOf'
import type { Changes, Follow } from '../frame/useEditor'

const textOf = (value: number | string | null | undefined) => String(value ?? '')

/** An empty text is a choice of its own in trades and limits: no review, no deadline, no limit. */
export const waiverValues = (settings: LeagueSettings) => ({
  maxPlayerAddsSeason: textOf(settings.maxPlayerAddsSeason),
  maxPlayerAddsWeek: textOf(settings.maxPlayerAddsWeek),
  maxPlayerTradesSeason: textOf(settings.maxPlayerTradesSeason),
  numTradeReviewDays: String(settings.numTradeReviewDays || 2),
  numWaiverDays: String(settings.numWaiverDays || 0),
  rosterLockType: settings.rosterLockType || 'game_time',
  tradeDeadlineDate: textOf(settings.tradeDeadlineDate),
  tradeReviewType: textOf(settings.tradeReviewType),
  usePostDraftWaivers: settings.postDraftWaivers,
  useUndroppableList: settings.undroppableList,
  useWaiverLock: settings.isWaiverLock,
  waiverBudget: textOf(settings.waiverBudget) || '100',
  waiverType: settings.waiverType || 'standings',
})

type WaiverValues = ReturnType<typeof waiverValues>

/** Trades that nobody reviews have no time for it. */
export const followWaivers: Follow<WaiverValues> = ({ tradeReviewType }, field) =>
  field === 'tradeReviewType' && tradeReviewType === '' ? { numTradeReviewDays: undefined } : {}

const NULL_WHEN_EMPTY: readonly string[] = [
  'maxPlayerAddsSeason',
  'maxPlayerAddsWeek',
  'maxPlayerTradesSeason',
  'tradeDeadlineDate',
  'tradeReviewType',
]

const withNulls = (group: object) =>
  Object.fromEntries(
    Object.entries(group).map(([field, value]) => [
      field,
      value === '' && NULL_WHEN_EMPTY.includes(field) ? null : value,
    ]),
  )

export const toWaiverAttributes = (changes: Changes<WaiverValues>) => ({
  rosterSettings: withNulls(
    chosenOf(changes, [
      'maxPlayerAddsSeason',
      'maxPlayerAddsWeek',
      'numWaiverDays',
      'rosterLockType',
      'usePostDraftWaivers',
      'useUndroppableList',
      'useWaiverLock',
      'waiverBudget',
      'waiverType',
    ]),
  ),
  tradeSettings: withNulls(
    chosenOf(changes, [
      'maxPlayerTradesSeason',
      'numTradeReviewDays',
      'tradeDeadlineDate',
      'tradeReviewType',
    ]),
  ),
})
