/*
 * Loads one message of a league's feed and then its first replies. The replies are requested only
 * when the first request has worked and the message is in the store, so the thunk resolves with
 * false if the message is missing.
 */
import { getMessage, getMessageComments } from '@/api/vuzazad/actions/feed'
import { getFeedLeague } from '@/domain/feed/selectors'
import type { AppThunk } from '@/store/types'

interface Discussion {
  readonly leagueId: string
  readonly messageId: string
}

/** A page of replies, the oldest first. */
export const REPLIES = { count: 20, sort: 1 } as const

/** A message with its first replies. */
export const loadDiscussion =
  (discussion: Discussion): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { leagueId, messageId: parentMessageId } = discussion
    const hasCome = await dispatch(getMessage(discussion))
    // This reads the state after the wait, so it includes what the request stored.
    const { messages } = getFeedLeague({ ...getState(), leagueId }) ?? {}
    if (!hasCome || !messages?.[parentMessageId]) return false
    return dispatch(getMessageComments({ ...REPLIES, leagueId, offset: 0, parentMessageId }))
  }
