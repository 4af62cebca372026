/*
 * Loads a discussion into the store and finds its first message there. The screen can show the
 * feed's version of the message at once, and the loaded one replaces it as soon as it arrives.
 */
import { getMessage, getMessageComments } from '@/api/vuzazad/actions/feed'
import { getFeedLeague } from '@/domain/feed/selectors'
import type { FeedMessage } from '@/domain/feed/types'
import { getTeam, getUser } from '@/domain/league/selectors'
import type { AppThunk } from '@/store/types'
import type { FeedSources } from '../cardProps'

interface Discussion {
  readonly leagueId: string
  readonly messageId: string
}

/** One page of replies, oldest first. */
export const REPLIES = { count: 20, sort: 1 } as const

/** Loads a message with its first replies. */
export const loadDiscussion =
  (discussion: Discussion): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { leagueId, messageId: parentMessageId } = discussion
    // The message comes first: if it fails or isn't in the store afterwards, the replies aren't
    // requested, and the result is false.
    const hasCome = await dispatch(getMessage(discussion))
    // The state is read after the request, as an earlier copy wouldn't hold the new message.
    const { messages } = getFeedLeague({ ...getState(), leagueId }) ?? {}
    if (!hasCome || !messages?.[parentMessageId]) return false
    return dispatch(getMessageComments({ ...REPLIES, leagueId, offset: 0, parentMessageId }))
  }

/** The first message of a discussion. Until the discussion has loaded, it comes from the feed. */
export const messageOf = (
  { feed, league, users }: FeedSources,
  messageId: string,
): FeedMessage | undefined => {
  const loaded = feed?.messages?.[messageId]
  const item = feed?.feedItems?.find(({ data }) => data.messageId === messageId)
  // A loaded message wins over the feed's. If neither exists, the result is undefined.
  if (loaded || !item) return loaded
  const { body = '', teamId = '', userId = '' } = item.data
  const { imageUrl = null, name = null } = getTeam({ league, teamId }) ?? {}
  // A user who isn't known keeps the id and gets null as the name.
  const user = { id: userId, name: getUser({ userId, users })?.name ?? null }
  return {
    body,
    commentCount: item.totalCommentCount,
    date: item.createdTimestamp,
    id: messageId,
    team: { id: teamId, imageUrl, name, user },
  }
}
