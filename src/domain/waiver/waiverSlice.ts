import { waiverActions } from '@/store/actionTypes/waiver'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'

export interface WaiverState {
  readonly status: string
}

export const getInitialWaiverState = (): WaiverState => ({ status: waiverActions.START })

export const waiverReducer = sliceReducer<WaiverState>({
  initial: getInitialWaiverState,
  on: { [waiverActions.PURGE_ALL]: getInitialWaiverState },
  statuses: Object.values(waiverActions),
  foreground: pendingOnForeground(waiverActions, [
    'DELETE_WAIVER_REQUEST',
    'EDIT_WAIVER_REQUEST_BUDGET',
    'GET_WAIVER_REQUESTS',
    'REORDER_WAIVER_REQUESTS',
  ]),
})
