/*
 * Connects the waivers form to the league's settings: one list of rule names drives both reading
 * the values and grouping the changes, and a follow-up rule keeps the trade review fields
 * consistent.
 */
import type { LeagueSettings } from '@/domain/league/types'
import { readFields, toGroups } from '../frame/ruleFields'
import type { Changes, Follow } from '../frame/useEditor'

/**
 * `as const` keeps the literal names, from which the value types below are derived. A rule left
 * out here is neither read into the form nor passed on for grouping.
 */
const WAIVER_RULES = [
  'maxPlayerAddsSeason',
  'maxPlayerAddsWeek',
  'maxPlayerTradesSeason',
  'numTradeReviewDays',
  'numWaiverDays',
  'postDraftWaivers',
  'rosterLockType',
  'tradeDeadlineDate',
  'tradeReviewType',
  'undroppableList',
  'waiverBudget',
  'waiverLock',
  'waiverType',
] as const

export const waiverValues = (settings: LeagueSettings) => readFields(WAIVER_RULES, settings)

type WaiverValues = ReturnType<typeof waiverValues>

/** If trade reviews are switched off, a change of the review time is dropped. */
export const followWaivers: Follow<WaiverValues> = ({ tradeReviewType }, field) =>
  field === 'tradeReviewType' && tradeReviewType === '' ? { numTradeReviewDays: undefined } : {}

export const toWaiverAttributes = (changes: Changes<WaiverValues>) =>
  toGroups(WAIVER_RULES, changes)
