/*
 * Types for loading the bootstrap configuration and setting the country.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const configActions = {
  ...actionTypes('CONFIG_', ['GET_BOOTSTRAP_START', 'SET_COUNTRY_SUCCESS']),
  ...asyncActionTypes('CONFIG_', ['GET_BOOTSTRAP']),
}
