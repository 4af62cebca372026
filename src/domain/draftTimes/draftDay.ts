import type { LeagueSettings } from '@/domain/league/types'
import { type DateOption, dateOption, parseDateWithNoTime, timeOption } from '@/util/dateOptions'
import { parseDate } from '@/util/dates'
import { WEEK } from '@/util/durations'
import { unique } from '@/util/values'
import { autoDraftOption, dayOfAutoDraft } from './autoDraftDay'
import type { DraftTimesState } from './draftTimesSlice'

// The date of a live draft depends on the user's time zone. An automatic draft has the same date
// everywhere.

export type DraftTimes = Pick<DraftTimesState, 'autoDraftDates' | 'liveDraftDates'>

/**
 * The times at which the league can still draft before its first games. `weeksLater`: by how much
 * the user has put off the league's first week.
 */
export const timesInReach = (
  { autoDraftDates, liveDraftDates }: DraftTimes,
  { maxDraftDateTime }: Pick<LeagueSettings, 'maxDraftDateTime'>,
  weeksLater = 0,
): DraftTimes => {
  const last = parseDate(maxDraftDateTime)?.getTime() ?? Infinity
  const isInReach = (moment: Date) => moment.getTime() < last + weeksLater * WEEK
  return {
    autoDraftDates: autoDraftDates.filter(isInReach),
    liveDraftDates: liveDraftDates.filter(isInReach),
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
