import { useState } from 'react'
import { useStillWanted } from './useStillWanted'

/**
 * For a button that sends something. `isPending` is true until the answer comes. `isWanted` then
 * tells `send` whether the screen is still open.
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
