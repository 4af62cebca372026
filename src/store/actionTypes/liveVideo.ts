/*
 * Types for loading the live stream's data and purging it.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const liveVideoActions = {
  ...actionTypes('LIVE_VIDEO_', ['START', 'PURGE_ALL']),
  ...asyncActionTypes('LIVE_VIDEO_', ['GET_LIVE_STREAM_DATA']),
}
