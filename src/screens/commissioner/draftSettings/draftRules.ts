import { dayOfAutoDraft } from '@/domain/draftTimes/autoDraftDay'
import type { GameState } from '@/domain/game/gameSlice'
import type { LeagueSettings } from '@/domain/league/types'
import { dateOption, timeOption } from '@/util/dateOptions'
import { parseDate } from '@/util/dates'
import { chosenOf } from '../frame/chosenOf'
import type { LeagueSettingsV3 } from '../frame/saveSettings'
import type { Changes, Follow } from '../frame/useEditor'

/** A number comes as it was sent, and as a text once it was typed. */
type Amount = number | string | null | undefined

export interface DraftRules {
  readonly draftType: string
  readonly draftDate: string
  readonly draftDateTime: string
  readonly draftFormat: string
  readonly draftOrderType: Amount
  readonly draftPickTime: Amount
  readonly auctionBudget: Amount
  readonly auctionNominationTime: Amount
  readonly auctionBidInitialTime: Amount
  readonly auctionBidResetTime: Amount
}

/** What only a draft of that format needs. */
const FIELDS_OF_FORMAT = {
  auction: [
    'auctionBudget',
    'auctionBidInitialTime',
    'auctionBidResetTime',
    'auctionNominationTime',
  ],
  standard: ['draftOrderType', 'draftPickTime'],
} as const

const fieldsOf = (draftFormat: string | undefined) =>
  draftFormat === 'auction' || draftFormat === 'standard' ? FIELDS_OF_FORMAT[draftFormat] : []

const draftDayOf = ({ draftDateTime, draftType }: LeagueSettings) => {
  const moment = parseDate(draftDateTime)
  return moment && draftType === 'auto' ? dayOfAutoDraft(moment) : dateOption(moment).value
}

export const draftRulesOf = (settings: LeagueSettings): DraftRules => ({
  draftType: settings.draftType || 'live',
  draftDate: draftDayOf(settings),
  draftDateTime: timeOption(settings.draftDateTime).value,
  draftFormat: settings.draftFormat || 'standard',
  draftOrderType: settings.draftOrderType,
  draftPickTime: settings.draftPickTime,
  auctionBudget: settings.auctionBudget,
  auctionNominationTime: settings.auctionNominationTime,
  auctionBidInitialTime: settings.auctionBidInitialTime,
  auctionBidResetTime: settings.auctionBidResetTime,
})

/** The day and time of the draft. Another type of draft has its own days, and each day its times. */
export const getShownMoment = (initial: DraftRules, changes: Changes<DraftRules>) => {
  const isSameType = (changes.draftType ?? initial.draftType) === initial.draftType
  const draftDate = changes.draftDate || (isSameType ? initial.draftDate : '')
  const isSameDay = isSameType && draftDate === initial.draftDate
  return {
    draftDate,
    draftDateTime: changes.draftDateTime || (isSameDay ? initial.draftDateTime : ''),
  }
}

/** A new type takes back the day, a new day its time, and a format brings what it needs. */
export const followDraftRules =
  (initial: DraftRules, catalogue: GameState['settings']): Follow<DraftRules> =>
  (changes, field, _shown, held = {}) => {
    if (changes[field] !== held[field] && field === 'draftType') {
      return { draftDate: undefined, draftDateTime: undefined }
    }
    if (changes[field] !== held[field] && field === 'draftDate') return { draftDateTime: undefined }
    const needed = field === 'draftFormat' ? fieldsOf(changes.draftFormat) : []
    return Object.fromEntries(
      needed.map((name) => [name, initial[name] || catalogue?.[name]?.default]),
    )
  }

/** A live draft on a new day begins at one of that day's times, and a new type has its own days. */
export const missingMoment =
  (initial: DraftRules) =>
  (changes: Changes<DraftRules>, { draftType }: DraftRules) => {
    const { draftDate, draftDateTime } = getShownMoment(initial, changes)
    // The league drops the day that it had.
    if (initial.draftDate && !draftDate && draftType !== 'offline') {
      return 'Choose a day for the draft, too.'
    }
    return draftType === 'live' && changes.draftDate && !draftDateTime
      ? 'Choose a time for the draft, too.'
      : undefined
  }

/** A live draft is set by its moment alone, an automatic one by its day. */
export const toAttributes = (
  changes: Changes<DraftRules>,
  { draftType }: DraftRules,
): LeagueSettingsV3 => ({
  draftSettings: {
    ...chosenOf(changes, [
      'draftType',
      'draftFormat',
      ...FIELDS_OF_FORMAT.standard,
      ...FIELDS_OF_FORMAT.auction,
    ]),
    ...(draftType === 'auto' && changes.draftDate && { draftDate: changes.draftDate }),
    ...(draftType === 'live' && changes.draftDateTime && { draftDateTime: changes.draftDateTime }),
  },
})
