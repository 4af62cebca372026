import { eventStreamActions } from './actionTypes/eventStream'
import { sliceReducer } from './sliceReducer'

export const eventStreamReducer = sliceReducer<{ readonly status: string }>({
  initial: () => ({ status: eventStreamActions.DISCONNECTED }),
  on: {},
  statuses: Object.values(eventStreamActions),
})
