import { useState } from 'react'
import { rememberPlace } from '@/navigation/rememberPlace'
import { useStillWanted } from './useStillWanted'

/**
 * For a button that sends something. `isPending` is true until the answer comes. `isWanted` then
 * tells `send` whether the user is still on the same screen.
 */
export const useSubmission = (send: (isWanted: () => boolean) => Promise<unknown>) => {
  const [isPending, setPending] = useState(false)
  const ask = useStillWanted()
  const submit = () => {
    setPending(true)
    const isOpen = ask()
    const isHere = rememberPlace()
    return send(() => isOpen() && isHere()).finally(() => setPending(false))
  }
  return { isPending, submit }
}
