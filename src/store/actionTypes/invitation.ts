/*
 * Types for keeping an invitation and for forgetting it later.
 */
import { actionTypes } from '@/util/actionTypes'

export const invitationActions = actionTypes('INVITATION_', [
  'START',
  'KEEP',
  'FORGET',
  'FORGET_OLD',
])
