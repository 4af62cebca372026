import { configActions } from './actionTypes/config'
import { pendingOnForeground, sliceReducer } from './sliceReducer'

interface Place {
  readonly country?: string | undefined
  readonly dma?: string | undefined
  readonly zip?: string | undefined
}

/** The server's settings by dotted key, and where it takes the device to be. */
export interface Bootstrap {
  readonly [key: string]: unknown
  readonly geo?: Place | undefined
}

export interface ConfigState {
  readonly status: string
  /** Null after a failed load. */
  readonly bootstrap?: Bootstrap | null
  readonly error?: unknown
}

export const getInitialConfigState = (): ConfigState => ({
  status: configActions.GET_BOOTSTRAP_START,
})

export const configReducer = sliceReducer<ConfigState>({
  initial: getInitialConfigState,
  on: {
    [configActions.GET_BOOTSTRAP_PENDING]: ({ error: _cleared, ...state }) => state,
    [configActions.GET_BOOTSTRAP_SUCCESS]: (
      state,
      { bootstrap }: { readonly bootstrap: Bootstrap },
    ) => ({ ...state, bootstrap }),
    [configActions.GET_BOOTSTRAP_FAILURE]: (state, error: unknown) => ({
      ...state,
      bootstrap: null,
      error,
    }),
    [configActions.SET_COUNTRY_SUCCESS]: (state, { code }: { readonly code: string }) => ({
      ...state,
      bootstrap: { ...state.bootstrap, geo: { ...state.bootstrap?.geo, country: code } },
    }),
  },
  becomes: { [configActions.SET_COUNTRY_SUCCESS]: null },
  foreground: pendingOnForeground(configActions, ['GET_BOOTSTRAP']),
})
