import { draftPicksActions } from '@/store/actionTypes/draftPicks'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'

export interface DraftPicksState {
  readonly status: string
}

export const getInitialDraftPicksState = (): DraftPicksState => ({
  status: draftPicksActions.START,
})

export const draftPicksReducer = sliceReducer<DraftPicksState>({
  initial: getInitialDraftPicksState,
  on: { [draftPicksActions.PURGE_ALL]: getInitialDraftPicksState },
  statuses: [
    draftPicksActions.GET_DRAFT_PICKS_PENDING,
    draftPicksActions.GET_DRAFT_PICKS_SUCCESS,
    draftPicksActions.GET_DRAFT_PICKS_FAILURE,
  ],
  foreground: pendingOnForeground(draftPicksActions, ['GET_DRAFT_PICKS']),
})
