import { draftTimesActions } from '@/store/actionTypes/draftTimes'
import { operations, sliceReducer } from '@/store/sliceReducer'
import { textsOrNone } from '@/util/conversions'
import { parseDate } from '@/util/dates'
import { valueAt } from '@/util/shapeRecord'
import { doesExist } from '@/util/values'
import { zoneClock } from '@/util/zoneClock'

export interface DraftTimesState {
  readonly status: string
  /** A moment of each day on which automatic drafts are held. */
  readonly autoDraftDates: readonly Date[]
  readonly liveDraftDates: readonly Date[]
}

const NO_TIMES = { autoDraftDates: [], liveDraftDates: [] }

export const getInitialDraftTimesState = (): DraftTimesState => ({
  ...NO_TIMES,
  status: draftTimesActions.DRAFT_TIMES_START,
})

const forget = (state: DraftTimesState): DraftTimesState => ({ ...state, ...NO_TIMES })

const pacific = zoneClock('America/Los_Angeles')

/** Automatic drafts are held at three in the night there. */
const momentOfDay = (day: string) => {
  const shown = parseDate(`${day}T03:00:00Z`)
  return shown && pacific.momentOf(shown)
}

const takeTimes = (state: DraftTimesState, times: unknown): DraftTimesState => ({
  ...state,
  autoDraftDates: textsOrNone(valueAt(times, 'auto')).map(momentOfDay).filter(doesExist),
  liveDraftDates: textsOrNone(valueAt(times, 'live')).map(parseDate).filter(doesExist),
})

export const draftTimesReducer = sliceReducer<DraftTimesState>({
  initial: getInitialDraftTimesState,
  operations: operations(draftTimesActions, {
    DRAFT_TIMES: { pending: forget, success: takeTimes, failure: forget },
  }),
  on: { [draftTimesActions.PURGE_ALL]: forget },
})
