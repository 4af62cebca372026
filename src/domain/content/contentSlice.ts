import { contentActions } from '@/store/actionTypes/content'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'

export interface ContentState {
  readonly status: string
}

export const getInitialContentState = (): ContentState => ({ status: contentActions.START })

export const contentReducer = sliceReducer<ContentState>({
  initial: getInitialContentState,
  on: {},
  statuses: Object.values(contentActions),
  foreground: pendingOnForeground(contentActions, ['GET_MIXED']),
})
