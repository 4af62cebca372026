import {
  type DraftTimes,
  getDraftDateOptions,
  getDraftTimeOptions,
  isLiveDraft,
  timesInReach,
} from '@/domain/draftTimes/draftDay'
import { PLAYOFF_SEGMENT_SETTING_KEYS } from '@/domain/league/playoffPlan'
import { hasLockDay } from '@/domain/league/rules/draftRows'
import { RULES_OF_FORMAT } from '@/domain/league/ruleTable'
import type { LeagueSettings } from '@/domain/league/types'
import type { DateOption } from '@/util/dateOptions'
import { formattedFullDate } from '@/util/dates'
import type { Catalogue, SettingKey, SettingValues } from './settingValues'

type Values = Partial<SettingValues>

/** Data that the form needs for its choices. */
export interface RulesDesk {
  readonly catalogue: Catalogue
  readonly draftTimes: DraftTimes
  readonly leagueSettings: LeagueSettings
}

interface Change {
  /** Changes that are saved. */
  readonly changed: Values
  /** Other values that the form changes, too. `getEdits` adds some of them to the save. */
  readonly along?: Values
}

const keepOrFirst = (held: string, offered: readonly DateOption[]) =>
  offered.some(({ value }) => value === held) ? held : (offered[0]?.value ?? '')

/** The times that fit the rules that the form shows. */
export const draftTimesFor = (values: SettingValues, { draftTimes, leagueSettings }: RulesDesk) =>
  timesInReach(draftTimes, leagueSettings, values)

/** Keeps the day and time if they are available, or takes the first available ones. */
const updateDraftDateAndTime = (
  { draftDate, draftTime, draftType }: SettingValues,
  times: DraftTimes,
) => {
  const day = keepOrFirst(draftDate, getDraftDateOptions({ ...times, draftType }))
  const hours = isLiveDraft(draftType)
    ? getDraftTimeOptions({ ...times, selectedDraftDate: day })
    : []
  return { draftDate: day, draftTime: keepOrFirst(draftTime, hours) }
}

/** Moves the draft to an available day and time. A new day is saved, too. */
const moveDraft = (values: SettingValues, changed: Values, desk: RulesDesk): Change => {
  const draft = { ...values, ...changed }
  const along = updateDraftDateAndTime(draft, draftTimesFor(draft, desk))
  const isMoved = along.draftDate !== draft.draftDate || along.draftTime !== draft.draftTime
  if (!isMoved) return { changed }
  const { draftDate } = along
  return { changed: { ...changed, ...(draftDate && { draftDate }) }, along }
}

/** Clears the playoff weeks if they don't fit the new length of matchups. */
const fitPlayoffs = (values: SettingValues, changed: Values, desk: RulesDesk): Change => {
  const key = PLAYOFF_SEGMENT_SETTING_KEYS[changed.playoffSegmentSize ?? '']
  const plans = key && desk.catalogue?.[key]?.options
  const isOffered = !plans || Object.hasOwn(plans, values.playoffWeeksAndNumTeams)
  if (!desk.leagueSettings.playoffSegmentSize || isOffered) return { changed }
  return { changed, along: { playoffWeeksAndNumTeams: '' } }
}

/** Choosing an auction also saves the budget and the time limits that the form shows. */
const addAuction = (values: SettingValues, changed: Values): Change => {
  if (changed.draftFormat !== 'auction') return { changed }
  const limits = RULES_OF_FORMAT.auction.map((name) => [name, values[name]])
  return { changed: { ...changed, ...Object.fromEntries(limits) } }
}

/** A new lock date is today, because that is what the picker shows. */
const beginLockDay = (values: SettingValues, changed: Values): Change =>
  hasLockDay({ ...values, ...changed }) && !values.keeperLockDate
    ? { changed: { ...changed, keeperLockDate: formattedFullDate(new Date()) } }
    : { changed }

type Follow = (values: SettingValues, changed: Values, desk: RulesDesk) => Change

const CONSEQUENCES: { readonly [Key in SettingKey]?: Follow } = {
  draftDate: moveDraft,
  draftFormat: addAuction,
  draftType: moveDraft,
  keeperLockType: beginLockDay,
  playoffSegmentSize: fitPlayoffs,
}

/** The user's change, with all other changes that follow from it. */
export const followChange = (
  values: SettingValues,
  key: SettingKey,
  value: SettingValues[SettingKey],
  desk: RulesDesk,
): Change => {
  const changed = { [key]: value }
  return CONSEQUENCES[key]?.(values, changed, desk) ?? { changed }
}
