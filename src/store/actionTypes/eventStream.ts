/*
 * Types for the three connection states of the event stream.
 */
import { actionTypes } from '@/util/actionTypes'

export const eventStreamActions = actionTypes('EVENT_STREAM_', [
  'CONNECTING',
  'CONNECTED',
  'DISCONNECTED',
])
