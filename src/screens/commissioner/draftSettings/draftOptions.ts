import { autoDraftOption } from '@/domain/draftTimes/autoDraftDay'
import type { DraftTimesState } from '@/domain/draftTimes/draftTimesSlice'
import { type DateOption, dateOption, parseDateWithNoTime, timeOption } from '@/util/dateOptions'
import { unique } from '@/util/values'

type DraftTimes = Pick<DraftTimesState, 'autoDraftDates' | 'liveDraftDates'>

const offered = (options: readonly DateOption[]) =>
  unique({ data: options, keyExtractor: ({ value }) => value })

/** What the league has chosen once is still shown when it is no longer on offer. */
const withChosen = (options: DateOption[], chosen: string, optionOf: () => DateOption) =>
  !chosen || options.some(({ value }) => value === chosen) ? options : [...options, optionOf()]

interface DateChoice extends DraftTimes {
  readonly draftType: string
  readonly selectedDraftDate: string
}

/** The days on which a draft of that type can be held. */
export const getDraftDateOptions = (choice: DateChoice) => {
  const { autoDraftDates, draftType, liveDraftDates, selectedDraftDate } = choice
  const days: Readonly<Record<string, readonly DateOption[]>> = {
    auto: autoDraftDates.map(autoDraftOption),
    live: liveDraftDates.map(dateOption),
  }
  return withChosen(offered(days[draftType] ?? []), selectedDraftDate, () =>
    dateOption(parseDateWithNoTime(selectedDraftDate)),
  )
}

interface TimeChoice extends Pick<DraftTimes, 'liveDraftDates'> {
  readonly selectedDraftDate: string
  readonly selectedDraftDateTime: string
}

/** The times of that day at which a live draft can begin. */
export const getDraftTimeOptions = (choice: TimeChoice) => {
  const { liveDraftDates, selectedDraftDate, selectedDraftDateTime } = choice
  const moments = liveDraftDates.filter((moment) => dateOption(moment).value === selectedDraftDate)
  return withChosen(offered(moments.map(timeOption)), selectedDraftDateTime, () =>
    timeOption(selectedDraftDateTime),
  )
}
