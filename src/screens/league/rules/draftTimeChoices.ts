/*
 * Works out which days and times a draft of a given type can take from the available moments, and
 * moves a held day and time onto them. The functions are pure: the day options feed the choice of
 * day, and that day in turn selects the times.
 */
import { autoDraftOption } from '@/domain/draftTimes/autoDraftDay'
import type { DraftTimesState } from '@/domain/draftTimes/draftTimesSlice'
import { type DateOption, dateOption, timeOption } from '@/util/dateOptions'
import { unique } from '@/util/values'

export type DraftTimes = Pick<DraftTimesState, 'autoDraftDates' | 'liveDraftDates'>

interface Draft {
  readonly draftDate: string
  readonly draftType: string
}

export const isLiveDraft = (draftType: string) => ['live', 'live auction'].includes(draftType)
export const isAutoDraft = (draftType: string) => ['auto', 'auto auction'].includes(draftType)

/**
 * Types that are neither live nor automatic get an empty list, so their day later becomes ''.
 */
const daysOf = (draftType: string, { autoDraftDates, liveDraftDates }: DraftTimes) => {
  if (isLiveDraft(draftType)) return liveDraftDates.map(dateOption)
  return isAutoDraft(draftType) ? autoDraftDates.map(autoDraftOption) : []
}

export const getDraftDateOptions = (draftType: string, times: DraftTimes): DateOption[] =>
  unique({ data: daysOf(draftType, times), keyExtractor: ({ value }) => value })

/** Only a live draft begins at a time of the league's choice. */
export const getDraftTimeOptions = ({ draftDate, draftType }: Draft, times: DraftTimes) =>
  isLiveDraft(draftType)
    ? times.liveDraftDates
        .filter((moment) => dateOption(moment).value === draftDate)
        .map(timeOption)
    : []

/**
 * With nothing on offer the result is '', even if a value was held.
 */
const keepOrFirst = (held: string, offered: readonly DateOption[]) =>
  offered.some(({ value }) => value === held) ? held : (offered[0]?.value ?? '')

/** The same day and time where they are on offer, else the first that are. */
export const updateDraftDateAndTime = (
  { draftDate, draftTime, draftType }: Draft & { readonly draftTime: string },
  times: DraftTimes,
) => {
  // The day has to be settled first, because the hours are those of the new day and not of the
  // held one.
  const day = keepOrFirst(draftDate, getDraftDateOptions(draftType, times))
  const hours = getDraftTimeOptions({ draftDate: day, draftType }, times)
  return { draftDate: day, draftTime: keepOrFirst(draftTime, hours) }
}
