/*
 * Types for requesting the country codes and following that load.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const countryCodesActions = {
  ...actionTypes('COUNTRY_CODES_', ['GET_COUNTRY_CODES_START']),
  ...asyncActionTypes('COUNTRY_CODES_', ['GET_COUNTRY_CODES']),
}
