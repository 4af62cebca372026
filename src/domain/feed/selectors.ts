import type { DiscussionComment, FeedState } from './types'

interface InFeed {
  readonly feedState: Pick<FeedState, 'leagues'>
  readonly leagueId: string
}

/** Undefined until a part of the league's feed has loaded; null without `leagueId`. */
export const getFeedLeague = ({ feedState, leagueId }: InFeed) =>
  leagueId ? feedState.leagues?.[leagueId] : null

const NONE: readonly DiscussionComment[] = []

/** The loaded replies of a discussion, oldest first. */
export const getMessageComments = ({
  messageId,
  ...inFeed
}: InFeed & { readonly messageId: string }) =>
  getFeedLeague(inFeed)?.messageComments?.[messageId] ?? NONE
