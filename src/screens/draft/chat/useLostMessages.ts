import { useState } from 'react'
import { useShown } from '@/loading/useShown'

interface Chat {
  /** The server's answer to the last login. It's followed by the whole chat. */
  readonly login: unknown
  /** Number of the user's own messages in the chat. */
  readonly ownCount: number
}

/**
 * Finds posted messages that the connection has lost: after the next login, the chat lacks them.
 * Call the returned function with each posted message.
 */
export const useLostMessages = ({ login, ownCount }: Chat, onLoss: (text: string) => void) => {
  const [posted, setPosted] = useState({ login, ownCount, texts: [] as readonly string[] })
  const missing = posted.texts.slice(Math.max(ownCount - posted.ownCount, 0))
  useShown(missing.length > 0 && login !== posted.login, () => {
    setPosted({ login, ownCount, texts: [] })
    onLoss(missing.join('\n'))
  })
  return (text: string) => setPosted({ login, ownCount, texts: [...missing, text] })
}
