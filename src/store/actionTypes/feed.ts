/*
 * Types for loading the feed, its messages and comments, and for posting.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const feedActions = {
  ...actionTypes('FEED_', ['START', 'PURGE_ALL', 'PURGE_ERRORS']),
  ...asyncActionTypes('FEED_', ['GET_FEED', 'GET_MESSAGE', 'GET_MESSAGE_COMMENTS', 'POST_MESSAGE']),
}
