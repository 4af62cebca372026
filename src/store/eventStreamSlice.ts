import { eventStreamActions } from './actionTypes/eventStream'
import { sliceReducer } from './sliceReducer'

/** Nothing in this app dispatches the actions of this slice or reads it. */
export const eventStreamReducer = sliceReducer<{ readonly status: string }>({
  initial: () => ({ status: eventStreamActions.DISCONNECTED }),
  on: {},
  statuses: Object.values(eventStreamActions),
})
