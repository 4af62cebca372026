import { getDraftMoment } from '@/domain/draftTimes/draftDay'
import { RULES_OF_FORMAT } from '@/domain/league/ruleTable'
import type { LeagueSettings } from '@/domain/league/types'
import type { EditorProps } from '../frame/ofLeague'
import { readFields, toGroups } from '../frame/ruleFields'
import type { LeagueSettingsV3 } from '../frame/saveSettings'
import type { Changes, Follow } from '../frame/useEditor'

const DRAFT_RULES = [
  'draftType',
  'draftFormat',
  ...RULES_OF_FORMAT.standard,
  ...RULES_OF_FORMAT.auction,
] as const

export const draftRulesOf = (settings: LeagueSettings, catalogue?: EditorProps['catalogue']) => {
  const { draftDate, draftTime } = getDraftMoment(settings)
  return {
    ...readFields(DRAFT_RULES, settings, catalogue),
    draftDate,
    draftDateTime: draftTime,
  }
}

export type DraftRules = ReturnType<typeof draftRulesOf>

const rulesOf = (draftFormat: string | undefined) =>
  draftFormat === 'auction' || draftFormat === 'standard' ? RULES_OF_FORMAT[draftFormat] : []

/** The draft's day and time. A new type empties both, and a new day empties the time. */
export const getShownMoment = (initial: DraftRules, changes: Changes<DraftRules>) => {
  const isSameType = (changes.draftType ?? initial.draftType) === initial.draftType
  const draftDate = changes.draftDate || (isSameType ? initial.draftDate : '')
  const isSameDay = isSameType && draftDate === initial.draftDate
  return {
    draftDate,
    draftDateTime: changes.draftDateTime || (isSameDay ? initial.draftDateTime : ''),
  }
}

/**
 * A new type discards the day and time that the user has chosen, and a new day discards the time.
 * A new format resets its rules, which are sent with it.
 */
export const followDraftRules =
  (initial: DraftRules): Follow<DraftRules> =>
  (changes, field, _shown, held = {}) => {
    if (changes[field] !== held[field] && field === 'draftType') {
      return { draftDate: undefined, draftDateTime: undefined }
    }
    if (changes[field] !== held[field] && field === 'draftDate') return { draftDateTime: undefined }
    const needed = field === 'draftFormat' ? rulesOf(changes.draftFormat) : []
    return Object.fromEntries(needed.map((name) => [name, initial[name]]))
  }

/** Returns a message if the user must still choose a day or a time. */
export const missingMoment =
  (initial: DraftRules) =>
  (changes: Changes<DraftRules>, { draftType }: DraftRules) => {
    const { draftDate, draftDateTime } = getShownMoment(initial, changes)
    // With a new type, the server deletes the old day.
    if (initial.draftDate && !draftDate && draftType !== 'offline') {
      return 'Choose a draft date, too.'
    }
    return draftType === 'live' && changes.draftDate && !draftDateTime
      ? 'Choose a draft time, too.'
      : undefined
  }

/** A live draft is sent with its `draftDateTime`, an automatic draft with its `draftDate`. */
export const toAttributes = (
  changes: Changes<DraftRules>,
  { draftType }: DraftRules,
): LeagueSettingsV3 => ({
  draftSettings: {
    ...toGroups(DRAFT_RULES, changes).draftSettings,
    ...(draftType === 'auto' && changes.draftDate && { draftDate: changes.draftDate }),
    ...(draftType === 'live' && changes.draftDateTime && { draftDateTime: changes.draftDateTime }),
  },
})
