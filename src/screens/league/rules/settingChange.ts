import {
  type DraftTimes,
  getDraftDateOptions,
  getDraftTimeOptions,
  isLiveDraft,
} from '@/domain/draftTimes/draftDay'
import { PLAYOFF_SEGMENT_SETTING_KEYS } from '@/domain/league/playoffPlan'
import { hasLockDay, RULES_OF_FORMAT } from '@/domain/league/ruleTable'
import type { LeagueSettings } from '@/domain/league/types'
import type { DateOption } from '@/util/dateOptions'
import { formattedFullDate } from '@/util/dates'
import type { Catalogue, SettingKey, SettingValues } from './settingValues'

type Values = Partial<SettingValues>

/** By what the editor judges a choice. */
export interface RulesDesk {
  readonly catalogue: Catalogue
  readonly draftTimes: DraftTimes
  readonly leagueSettings: LeagueSettings
}

interface Change {
  /** To be saved. */
  readonly changed: Values
  /** What is different besides, and goes with the others. */
  readonly along?: Values
}

const keepOrFirst = (held: string, offered: readonly DateOption[]) =>
  offered.some(({ value }) => value === held) ? held : (offered[0]?.value ?? '')

/** The same day and time where they are on offer, else the first that are. */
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

/** A draft stays on a day and at a time that are on offer. A new day is to be saved, too. */
const moveDraft = (values: SettingValues, changed: Values, { draftTimes }: RulesDesk): Change => {
  const draft = { ...values, ...changed }
  const along = updateDraftDateAndTime(draft, draftTimes)
  const isMoved = along.draftDate !== draft.draftDate || along.draftTime !== draft.draftTime
  if (!isMoved) return { changed }
  const { draftDate } = along
  return { changed: { ...changed, ...(draftDate && { draftDate }) }, along }
}

/** The playoff weeks go unless they suit the new length of a matchup. */
const fitPlayoffs = (values: SettingValues, changed: Values, desk: RulesDesk): Change => {
  const key = PLAYOFF_SEGMENT_SETTING_KEYS[changed.playoffSegmentSize ?? '']
  const plans = key && desk.catalogue?.[key]?.options
  const isOffered = !plans || Object.hasOwn(plans, values.playoffWeeksAndNumTeams)
  if (!desk.leagueSettings.playoffSegmentSize || isOffered) return { changed }
  return { changed, along: { playoffWeeksAndNumTeams: '' } }
}

/** An auction's limits are saved with it, as they are shown. */
const addAuction = (values: SettingValues, changed: Values): Change => {
  if (changed.draftFormat !== 'auction') return { changed }
  const limits = RULES_OF_FORMAT.auction.map((name) => [name, values[name]])
  return { changed: { ...changed, ...Object.fromEntries(limits) } }
}

/** A lock day of its own begins with today, as the picker shows it. */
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

/** A choice of the user's with all that follows from it. */
export const followChange = (
  values: SettingValues,
  key: SettingKey,
  value: SettingValues[SettingKey],
  desk: RulesDesk,
): Change => {
  const changed = { [key]: value }
  return CONSEQUENCES[key]?.(values, changed, desk) ?? { changed }
}
