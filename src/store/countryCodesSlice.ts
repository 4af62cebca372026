import { countryCodesActions } from './actionTypes/countryCodes'
import { textOfError } from './errors'
import { sliceReducer } from './sliceReducer'

export interface CountryCodesState {
  readonly status: string
  /** Null after a failed load. */
  readonly countryCodes?: readonly string[] | null
  readonly error?: string
}

export const countryCodesReducer = sliceReducer<CountryCodesState>({
  initial: () => ({ status: 'start' }),
  on: {
    [countryCodesActions.GET_COUNTRY_CODES_PENDING]: ({ error: _cleared, ...state }) => state,
    [countryCodesActions.GET_COUNTRY_CODES_SUCCESS]: (
      state,
      { countryCodes }: { readonly countryCodes: readonly string[] },
    ) => ({ ...state, countryCodes }),
    [countryCodesActions.GET_COUNTRY_CODES_FAILURE]: (state, error: unknown) => ({
      ...state,
      countryCodes: null,
      error: textOfError(error),
    }),
  },
  becomes: {
    [countryCodesActions.GET_COUNTRY_CODES_PENDING]: 'pending',
    [countryCodesActions.GET_COUNTRY_CODES_SUCCESS]: 'success',
    [countryCodesActions.GET_COUNTRY_CODES_FAILURE]: 'failure',
  },
  foreground: { pending: 'failure' },
})
