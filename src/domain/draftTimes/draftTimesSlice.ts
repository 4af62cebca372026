import { draftTimesActions } from '@/store/actionTypes/draftTimes'
import { operations, sliceReducer } from '@/store/sliceReducer'

export interface DraftTimesState {
  readonly status: string
}

export const getInitialDraftTimesState = (): DraftTimesState => ({
  status: draftTimesActions.DRAFT_TIMES_START,
})

export const draftTimesReducer = sliceReducer<DraftTimesState>({
  initial: getInitialDraftTimesState,
  operations: operations(draftTimesActions, { DRAFT_TIMES: {} }),
  on: { [draftTimesActions.PURGE_ALL]: getInitialDraftTimesState },
})
