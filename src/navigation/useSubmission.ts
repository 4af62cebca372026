import { useState } from 'react'
import { useStillWanted } from './useStillWanted'

/**
 * Sends a form. `isPending` is for its button. After the answer, `isWanted` tells `send` whether
 * the screen is still open.
 */
export const useSubmission = (send: (isWanted: () => boolean) => Promise<unknown>) => {
  const [isPending, setPending] = useState(false)
  const ask = useStillWanted()
  const submit = () => {
    setPending(true)
    return send(ask()).finally(() => setPending(false))
  }
  return { isPending, submit }
}
