/*
 * Keeps the start times of the automatic and live drafts as dates. A new request empties both
 * lists at once, a successful reply fills them and a failure leaves them empty, so old times never
 * outlast a new request. Entries that give no date are left out.
 */
import { draftTimesActions } from '@/store/actionTypes/draftTimes'
import { operations, sliceReducer } from '@/store/sliceReducer'
import { textsOrNone } from '@/util/conversions'
import { parseDate } from '@/util/dates'
import { valueAt } from '@/util/shapeRecord'
import { doesExist } from '@/util/values'
import { momentOfAutoDraft } from './autoDraftDay'

export interface DraftTimesState {
  readonly status: string
  /** Start of the automatic drafts on each day. */
  readonly autoDraftDates: readonly Date[]
  readonly liveDraftDates: readonly Date[]
}

const NO_TIMES = { autoDraftDates: [], liveDraftDates: [] }

export const getInitialDraftTimesState = (): DraftTimesState => ({
  ...NO_TIMES,
  status: draftTimesActions.DRAFT_TIMES_START,
})

/**
 * `NO_TIMES` is spread last, so it replaces both lists and leaves `status` alone. Its two arrays
 * are reused, so repeated resets keep the same references.
 */
const forget = (state: DraftTimesState): DraftTimesState => ({ ...state, ...NO_TIMES })

const takeTimes = (state: DraftTimesState, times: unknown): DraftTimesState => ({
  ...state,
  autoDraftDates: textsOrNone(valueAt(times, 'auto')).map(momentOfAutoDraft).filter(doesExist),
  liveDraftDates: textsOrNone(valueAt(times, 'live')).map(parseDate).filter(doesExist),
})

export const draftTimesReducer = sliceReducer<DraftTimesState>({
  initial: getInitialDraftTimesState,
  operations: operations(draftTimesActions, {
    DRAFT_TIMES: { pending: forget, success: takeTimes, failure: forget },
  }),
  on: { [draftTimesActions.PURGE_ALL]: forget },
})
