/*
 * Keeps the server's settings in the store, along with the location that came with them. A load
 * clears the old error, then either combines the reply with the kept settings or replaces them
 * with null. The country can also change by itself, without a load.
 */
import { keepUnchanged } from '@/util/deepMerge'
import { configActions } from './actionTypes/config'
import { operations, sliceReducer } from './sliceReducer'

interface Place {
  readonly country?: string | undefined
  readonly dma?: string | undefined
  readonly zip?: string | undefined
}

/** The server's settings by dotted key, and the device's location as the server sees it. */
export interface Bootstrap {
  readonly [key: string]: unknown
  readonly geo?: Place | undefined
}

export interface ConfigState {
  readonly status: string
  readonly bootstrap?: Bootstrap | null
  readonly error?: unknown
}

export const getInitialConfigState = (): ConfigState => ({
  status: configActions.GET_BOOTSTRAP_START,
})

export const configReducer = sliceReducer<ConfigState>({
  initial: getInitialConfigState,
  operations: operations(configActions, {
    GET_BOOTSTRAP: {
      // The settings stay during a reload, so readers don't lose them while the request runs.
      pending: ({ error: _cleared, ...state }) => state,
      success: (state, { bootstrap }: { readonly bootstrap: Bootstrap }) => ({
        ...state,
        bootstrap: keepUnchanged(state.bootstrap, bootstrap),
      }),
      failure: (state, error: unknown) => ({ ...state, bootstrap: null, error }),
    },
  }),
  on: {
    // Spreading null or undefined adds nothing, so this works without loaded settings too:
    // `bootstrap` then becomes `{ geo: { country: code } }`.
    [configActions.SET_COUNTRY_SUCCESS]: (state, { code }: { readonly code: string }) => ({
      ...state,
      bootstrap: { ...state.bootstrap, geo: { ...state.bootstrap?.geo, country: code } },
    }),
  },
  becomes: { [configActions.SET_COUNTRY_SUCCESS]: null },
})
