import { useState } from 'react'
import { useStillWanted } from './useStillWanted'

/**
 * Sends a form; its button waits for `isPending` to end. `send` learns by `isWanted` whether the
 * user is still there once the league has answered.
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
