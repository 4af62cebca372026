import type { LeagueSettings } from '@/domain/league/types'
import { formattedFullDate } from '@/util/dates'
import { type DraftTimes, updateDraftDateAndTime } from './draftTimeChoices'
import {
  type Catalogue,
  PLAYOFF_SEGMENT_SETTING_KEYS,
  type SettingKey,
  type SettingValues,
} from './settingValues'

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
  const { auctionBidInitialTime, auctionBidResetTime, auctionBudget, auctionNominationTime } =
    values
  return {
    changed: {
      ...changed,
      auctionBudget,
      auctionNominationTime,
      auctionBidInitialTime,
      auctionBidResetTime,
    },
  }
}

/** A lock day of its own begins with today, as the picker shows it. */
const beginLockDay = (values: SettingValues, changed: Values): Change =>
  changed.keeperLockType === 'draft_date' || values.keeperLockDate
    ? { changed }
    : { changed: { ...changed, keeperLockDate: formattedFullDate(new Date()) } }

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
