import { draftTimesActions } from '@/store/actionTypes/draftTimes'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'

export interface DraftTimesState {
  readonly status: string
}

export const getInitialDraftTimesState = (): DraftTimesState => ({
  status: draftTimesActions.DRAFT_TIMES_START,
})

export const draftTimesReducer = sliceReducer<DraftTimesState>({
  initial: getInitialDraftTimesState,
  on: { [draftTimesActions.PURGE_ALL]: getInitialDraftTimesState },
  statuses: Object.values(draftTimesActions),
  foreground: pendingOnForeground(draftTimesActions, ['DRAFT_TIMES']),
})
