import { actionTypes } from '@/util/actionTypes'

export const homeActions = actionTypes('HOME_', ['START', 'KEEP_LEAGUES'])
