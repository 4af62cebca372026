import { draftPicksActions } from '@/store/actionTypes/draftPicks'
import { operations, sliceReducer } from '@/store/sliceReducer'

export interface DraftPicksState {
  readonly status: string
}

export const getInitialDraftPicksState = (): DraftPicksState => ({
  status: draftPicksActions.START,
})

export const draftPicksReducer = sliceReducer<DraftPicksState>({
  initial: getInitialDraftPicksState,
  operations: operations(draftPicksActions, { GET_DRAFT_PICKS: {} }),
  on: { [draftPicksActions.PURGE_ALL]: getInitialDraftPicksState },
})
