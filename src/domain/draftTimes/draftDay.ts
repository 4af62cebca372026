import { rosterSlotIdTypeNum } from '@/domain/constants'
import type { LeagueSettings } from '@/domain/league/types'
import { type DateOption, dateOption, parseDateWithNoTime, timeOption } from '@/util/dateOptions'
import { parseDate } from '@/util/dates'
import { SECOND, WEEK } from '@/util/durations'
import { unique } from '@/util/values'
import { autoDraftOption, dayOfAutoDraft, momentOfAutoDraft } from './autoDraftDay'
import type { DraftTimesState } from './draftTimesSlice'

// The date of a live draft depends on the user's time zone. An automatic draft has the same date
// everywhere.

export type DraftTimes = Pick<DraftTimesState, 'autoDraftDates' | 'liveDraftDates'>

/** Draft format → the clocks that run in each turn. */
const CLOCKS = {
  auction: ['auctionNominationTime', 'auctionBidInitialTime', 'auctionBidResetTime'],
  standard: ['draftPickTime'],
} as const

type Clock = (typeof CLOCKS)[keyof typeof CLOCKS][number]

/** Rules as the league or a form holds them, as texts or numbers. */
type Rules = Readonly<Partial<Record<Clock | 'draftFormat' | 'maxTeams' | 'startWeek', unknown>>>

const add = (sum: number, value: number) => sum + value

/** In ms: how long a live draft can take, if every team uses all its time. */
const longestDraft = (rules: Rules, slots: LeagueSettings['rosterSlots'] = {}) => {
  const clocks = rules.draftFormat === 'auction' ? CLOCKS.auction : CLOCKS.standard
  const turn = clocks.map((clock) => Number(rules[clock] ?? 0)).reduce(add, 0)
  const rounds = Object.values(slots)
    .map(({ id, num }) => (id === rosterSlotIdTypeNum.reserve ? 0 : (num ?? 0)))
    .reduce(add, 0)
  return Number(rules.maxTeams ?? 0) * rounds * turn * SECOND
}

/**
 * The times at which the league can still draft before its first games. `changes`: rules that the
 * user has changed but not saved.
 */
export const timesInReach = (
  { autoDraftDates, liveDraftDates }: DraftTimes,
  settings: LeagueSettings,
  changes: Rules = {},
): DraftTimes => {
  const { maxDraftDateTime, rosterSlots, startWeek = 0 } = settings
  const weeksLater = Number(changes.startWeek ?? startWeek) - startWeek
  const firstGames = (parseDate(maxDraftDateTime)?.getTime() ?? Infinity) + weeksLater * WEEK
  const lastStart = firstGames - longestDraft({ ...settings, ...changes }, rosterSlots)
  return {
    autoDraftDates: autoDraftDates.filter((moment) => moment.getTime() < firstGames),
    liveDraftDates: liveDraftDates.filter((moment) => moment.getTime() < lastStart),
  }
}

export const isLiveDraft = (draftType: string) => ['live', 'live auction'].includes(draftType)
export const isAutoDraft = (draftType: string) => ['auto', 'auto auction'].includes(draftType)

type Moment = Pick<LeagueSettings, 'draftDate' | 'draftDateTime' | 'draftTime' | 'draftType'>

/** The league's draft date and time as values of the options below; "" if not set. */
export const getDraftMoment = ({ draftDate, draftDateTime, draftTime, draftType }: Moment) => {
  const moment = parseDate(draftDateTime) ?? parseDate(draftTime)
  if (!moment) return { draftDate: draftDate ?? '', draftTime: '' }
  return {
    draftDate: isAutoDraft(draftType ?? '') ? dayOfAutoDraft(moment) : dateOption(moment).value,
    draftTime: timeOption(moment).value,
  }
}

const offered = (options: readonly DateOption[]) =>
  unique({ data: options, keyExtractor: ({ value }) => value })

/** Adds the league's choice if it is no longer offered, so that it still shows. */
const withChosen = (options: DateOption[], chosen: string, optionOf: () => DateOption) =>
  !chosen || options.some(({ value }) => value === chosen) ? options : [...options, optionOf()]

const daysOf = (draftType: string, { autoDraftDates, liveDraftDates }: DraftTimes) => {
  if (isLiveDraft(draftType)) return liveDraftDates.map(dateOption)
  return isAutoDraft(draftType) ? autoDraftDates.map(autoDraftOption) : []
}

/** When the league drafts, or the first time at which it could. */
const nextDraft = (
  { draftDate, draftDateTime, draftTime, draftType }: Moment,
  times: DraftTimes,
) => {
  const moment = parseDate(draftDateTime) ?? parseDate(draftTime)
  if (isLiveDraft(draftType ?? '')) return moment ?? times.liveDraftDates[0]
  if (isAutoDraft(draftType ?? '')) {
    return moment ?? momentOfAutoDraft(draftDate ?? '') ?? times.autoDraftDates[0]
  }
  // The teams of an offline draft can be entered at any time.
  return new Date()
}

/**
 * Leaves out the start weeks whose first games begin before the league's draft can end. `rules`: the
 * league's own, with the changes that the user hasn't saved.
 */
export const startWeeksInReach = <Week extends { readonly value: number | string }>(
  weeks: readonly Week[],
  times: DraftTimes,
  settings: LeagueSettings,
  rules: Moment & Rules = settings,
): readonly Week[] => {
  const draft = nextDraft(rules, times)
  if (!draft) return weeks
  const next = { autoDraftDates: [draft], liveDraftDates: [draft] }
  const kind = isLiveDraft(rules.draftType ?? '') ? 'liveDraftDates' : 'autoDraftDates'
  return weeks.filter(({ value }) => {
    const inReach = timesInReach(next, settings, { ...rules, startWeek: value })
    return inReach[kind].length > 0
  })
}

interface DateChoice extends DraftTimes {
  readonly draftType: string
  readonly selectedDraftDate?: string
}

export const getDraftDateOptions = ({
  draftType,
  selectedDraftDate = '',
  ...times
}: DateChoice): DateOption[] =>
  withChosen(offered(daysOf(draftType, times)), selectedDraftDate, () =>
    dateOption(parseDateWithNoTime(selectedDraftDate)),
  )

interface TimeChoice extends Pick<DraftTimes, 'liveDraftDates'> {
  readonly selectedDraftDate: string
  readonly selectedDraftDateTime?: string
}

export const getDraftTimeOptions = ({
  liveDraftDates,
  selectedDraftDate,
  selectedDraftDateTime = '',
}: TimeChoice): DateOption[] => {
  const moments = liveDraftDates.filter((moment) => dateOption(moment).value === selectedDraftDate)
  return withChosen(offered(moments.map(timeOption)), selectedDraftDateTime, () =>
    timeOption(selectedDraftDateTime),
  )
}
