/** What users have typed and not sent, by user and discussion. It waits until the app closes. */
const replies = new Map<string, string>()

interface Discussion {
  readonly leagueId: string
  readonly messageId: string
  readonly userId: string
}

const keyOf = ({ leagueId, messageId, userId }: Discussion) => `${userId} ${leagueId} ${messageId}`

export const unsentReplies = {
  get: (discussion: Discussion): string => replies.get(keyOf(discussion)) ?? '',
  keep: (discussion: Discussion, text: string) => replies.set(keyOf(discussion), text),
}
