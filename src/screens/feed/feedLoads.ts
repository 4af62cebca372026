import {
  getLeagueFeed,
  getMessage,
  getMessageComments,
  postMessage,
} from '@/api/vuzazad/actions/feed'
import { Analytics } from '@/config/analytics/Analytics'
import { getFeedLeague } from '@/domain/feed/selectors'
import { feedActions } from '@/store/actionTypes/feed'
import { hasWorked } from '@/store/outcome'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'

// Each says whether it worked, so that its screen can say when it didn't.

export const loadFeedPage = (page: Parameters<typeof getLeagueFeed>[0]) =>
  hasWorked('feedState', feedActions.GET_FEED_SUCCESS, getLeagueFeed(page))

interface Discussion {
  readonly leagueId: string
  readonly messageId: string
}

const REPLIES_PER_PAGE = 20

export const loadReplies = ({ leagueId, messageId }: Discussion, offset = 0) =>
  hasWorked(
    'feedState',
    feedActions.GET_MESSAGE_COMMENTS_SUCCESS,
    getMessageComments({
      count: REPLIES_PER_PAGE,
      leagueId,
      offset,
      parentMessageId: messageId,
      sort: 1,
    }),
  )

/** A message with its first replies. */
export const loadDiscussion =
  (discussion: Discussion): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    await dispatch(getMessage(discussion))
    const { messages } = getFeedLeague({ ...getState(), ...discussion }) ?? {}
    return messages?.[discussion.messageId] ? dispatch(loadReplies(discussion)) : false
  }

export const POST_FAILURE = 'Error posting message'

/** A new discussion, or a reply to the one that `message` names. */
export const sendPost =
  (message: Parameters<typeof postMessage>[0]): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const post = postMessage(message)
    const isPosted = await dispatch(hasWorked('feedState', feedActions.POST_MESSAGE_SUCCESS, post))
    const isReply = Boolean(message.parentFeedItemId || message.parentMessageId)
    if (isPosted) {
      Analytics.shared.trackAction({
        ...trackingValues.action.feedDiscussionPost,
        linkName: isReply ? 'Post Message' : 'Post New Discussion',
      })
    }
    return isPosted
  }
