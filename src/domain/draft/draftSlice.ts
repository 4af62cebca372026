import { draftActions } from '@/store/actionTypes/draft'
import { sliceReducer } from '@/store/sliceReducer'

export interface DraftState {
  readonly status: string
  /** The room's league and the user's team in it; "" while no room is open. */
  readonly leagueId: string
  readonly teamId: string
}

export const getInitialDraftState = (): DraftState => ({
  leagueId: '',
  status: draftActions.START,
  teamId: '',
})

export const draftReducer = sliceReducer<DraftState>({
  initial: getInitialDraftState,
  on: { [draftActions.PURGE_ALL]: getInitialDraftState },
})
