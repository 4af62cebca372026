/** Request → reply; `undefined` while replies aren't shared. */
let held: Map<string, Promise<unknown>> | undefined

/**
 * Until the returned function is called, equal loads share one reply. So start-up can send a load
 * before the step that needs its reply. After a failure, the next equal load is sent again.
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
