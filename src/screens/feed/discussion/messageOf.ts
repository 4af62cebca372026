/*
 * Gives a message by its id: the loaded one if the feed has it, otherwise one put together from
 * the feed item with the same `messageId`, its team and its user. With neither source the result
 * is undefined.
 */
import type { FeedMessage } from '@/domain/feed/types'
import { getTeam, getUser } from '@/domain/league/selectors'
import type { FeedSources } from '../cardProps'

/** What began a discussion, as the feed tells it until the discussion itself has loaded. */
export const messageOf = (
  { feed, league, users }: FeedSources,
  messageId: string,
): FeedMessage | undefined => {
  const loaded = feed?.messages?.[messageId]
  const item = feed?.feedItems?.find(({ data }) => data.messageId === messageId)
  if (loaded || !item) return loaded
  const { body = '', teamId = '', userId = '' } = item.data
  // A name or picture that isn't found becomes null.
  const { imageUrl = null, name = null } = getTeam({ league, teamId }) ?? {}
  const user = { id: userId, name: getUser({ userId, users })?.name ?? null }
  return {
    body,
    commentCount: item.totalCommentCount,
    date: item.createdTimestamp,
    id: messageId,
    team: { id: teamId, imageUrl, name, user },
  }
}
