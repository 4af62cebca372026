/** Replies by what was asked; none are held but while somebody shares them. */
let held: Map<string, Promise<unknown>> | undefined

/**
 * Until the returned function is called, equal loads share one reply, so that a load can be sent
 * before its turn. One that has failed is sent anew.
 */
export const shareReplies = () => {
  const own = new Map<string, Promise<unknown>>()
  held = own
  return () => {
    if (held === own) held = undefined
  }
}

export const sharedReply = (question: object, ask: () => Promise<unknown>): Promise<unknown> => {
  if (!held) return ask()
  const replies = held
  const key = JSON.stringify(question)
  const reply = replies.get(key)
  if (reply) return reply
  const own = ask()
  replies.set(key, own)
  own.catch(() => replies.delete(key))
  return own
}
