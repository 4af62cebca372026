/*
 * Holds the feed's requests that need more than one step. A discussion is loaded as a message
 * followed by its first page of replies, and later pages use the same reply request with another
 * `offset`. Posting goes through one thunk for new discussions and replies, which also tracks the
 * posts that worked.
 */
import { getMessage, getMessageComments, postMessage } from '@/api/vuzazad/actions/feed'
import { Analytics } from '@/config/analytics/Analytics'
import { getFeedLeague } from '@/domain/feed/selectors'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'

interface Discussion {
  readonly leagueId: string
  readonly messageId: string
}

const REPLIES_PER_PAGE = 20

export const loadReplies = ({ leagueId, messageId }: Discussion, offset = 0) =>
  getMessageComments({
    count: REPLIES_PER_PAGE,
    leagueId,
    offset,
    parentMessageId: messageId,
    sort: 1,
  })

/** A message with its first replies. */
export const loadDiscussion =
  (discussion: Discussion): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const hasCome = await dispatch(getMessage(discussion))
    // The message must be read after the wait, since the state from before may not contain it.
    const { messages } = getFeedLeague({ ...getState(), ...discussion }) ?? {}
    return hasCome && messages?.[discussion.messageId] ? dispatch(loadReplies(discussion)) : false
  }

export const POST_FAILURE = 'Error posting message'

/** A new discussion, or a reply to the one that `message` names. */
export const sendPost =
  (message: Parameters<typeof postMessage>[0]): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const isPosted = await dispatch(postMessage(message))
    // Either parent id makes the post a reply. An empty id counts as none.
    const isReply = Boolean(message.parentFeedItemId || message.parentMessageId)
    if (isPosted) {
      Analytics.shared.trackAction({
        ...trackingValues.action.feedDiscussionPost,
        linkName: isReply ? 'Post Message' : 'Post New Discussion',
      })
    }
    return isPosted
  }
