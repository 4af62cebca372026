/*
 * Keeps short-lived signals for the screens: a list of alerts and two times that mark changed
 * trades or waivers. An alert gets its defaults in the action creator, is appended by the reducer
 * and stays until an action hides it by its id. The slice stores `timeout` but doesn't count it
 * down.
 */
import { flowActions } from './actionTypes/flow'
import { sliceReducer } from './sliceReducer'

export interface Alert {
  readonly id: string
  readonly message: string
  /** In ms. */
  readonly timeout: number
  readonly type: 'success' | 'warning'
  readonly action?: { readonly text?: string; readonly onPress?: () => void }
}

export interface FlowState {
  readonly status: string
  /** Oldest first. */
  readonly alerts: readonly Alert[]
  /** A change of either timestamp makes the screens in view load again. */
  readonly tradesUpdatedTimestamp?: number
  readonly waiversUpdatedTimestamp?: number
}

/**
 * Writes a random fraction in base 36, drops the leading '0.' and keeps at most nine characters.
 * For example, 0.5 is '0.i' and gives 'i'.
 */
const randomId = () => Math.random().toString(36).slice(2, 11)

/** Defaults of a notice that disappears by itself; `timeout` is in ms. */
export const passingNotice = () => ({ id: randomId(), timeout: 3000 })

/**
 * The caller's fields come last and win: a `timeout` of 5000 replaces the default 3000. Pass an
 * `id` to be able to hide the alert later.
 */
export const showAlert = (alert: Omit<Alert, 'id' | 'timeout'> & Partial<Alert>) => ({
  type: flowActions.SHOW_ALERT,
  payload: { ...passingNotice(), ...alert },
})

export const hideAlert = (id: string) => ({ type: flowActions.HIDE_ALERT, payload: id })
export const tradesUpdated = () => ({ type: flowActions.SET_TRADES_UPDATED_TIMESTAMP })
export const waiversUpdated = () => ({ type: flowActions.SET_WAIVERS_UPDATED_TIMESTAMP })
export const purgeAll = () => ({ type: flowActions.PURGE_ALL })

export const getInitialFlowState = (): FlowState => ({ alerts: [], status: flowActions.START })

export const flowReducer = sliceReducer<FlowState>({
  initial: getInitialFlowState,
  on: {
    [flowActions.SHOW_ALERT]: (state, alert: Alert) => ({
      ...state,
      alerts: [...state.alerts, alert],
    }),
    // An id that isn't in the list removes nothing, and alerts that share an id disappear
    // together.
    [flowActions.HIDE_ALERT]: (state, id: string) => ({
      ...state,
      alerts: state.alerts.filter((alert) => alert.id !== id),
    }),
    [flowActions.SET_TRADES_UPDATED_TIMESTAMP]: (state) => ({
      ...state,
      tradesUpdatedTimestamp: Date.now(),
    }),
    [flowActions.SET_WAIVERS_UPDATED_TIMESTAMP]: (state) => ({
      ...state,
      waiversUpdatedTimestamp: Date.now(),
    }),
  },
})
