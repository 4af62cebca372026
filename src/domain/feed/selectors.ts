import type { DiscussionComment, FeedState } from './types'

interface InFeed {
  readonly feedState: Pick<FeedState, 'leagues'>
  readonly leagueId: string
}

/** Undefined until something of the league's feed has loaded. */
export const getFeedLeague = ({ feedState, leagueId }: InFeed) =>
  leagueId ? feedState.leagues?.[leagueId] : null

const NONE: readonly DiscussionComment[] = []

/** The replies of a discussion that are held, the oldest first. */
export const getMessageComments = ({
  messageId,
  ...inFeed
}: InFeed & { readonly messageId: string }) =>
  getFeedLeague(inFeed)?.messageComments?.[messageId] ?? NONE
