/*
 * Holds a list of country codes and the outcome of its latest load. A new load clears the error
 * but keeps the old list until the reply replaces it or a failure removes it.
 */
import { countryCodesActions } from './actionTypes/countryCodes'
import { textOfError } from './errors'
import { operations, sliceReducer } from './sliceReducer'

export interface CountryCodesState {
  readonly status: string
  /** Null after a failed load. */
  readonly countryCodes?: readonly string[] | null
  readonly error?: string
}

/** Nothing in this app dispatches the actions of this slice or reads it. */
export const countryCodesReducer = sliceReducer<CountryCodesState>({
  // `countryCodes` is absent here, which tells "not loaded yet" from the null after a failure.
  initial: () => ({ status: 'start' }),
  operations: operations(countryCodesActions, {
    GET_COUNTRY_CODES: {
      pending: ({ error: _cleared, ...state }) => state,
      success: (state, { countryCodes }: { readonly countryCodes: readonly string[] }) => ({
        ...state,
        countryCodes,
      }),
      // Stores text, not the error: `new Error('offline')` becomes 'offline'.
      failure: (state, error: unknown) => ({
        ...state,
        countryCodes: null,
        error: textOfError(error),
      }),
    },
  }),
  becomes: {
    [countryCodesActions.GET_COUNTRY_CODES_PENDING]: 'pending',
    [countryCodesActions.GET_COUNTRY_CODES_SUCCESS]: 'success',
    [countryCodesActions.GET_COUNTRY_CODES_FAILURE]: 'failure',
  },
})
