import { useState } from 'react'
import { rememberPlace } from '@/navigation/rememberPlace'

/**
 * For a button that sends something. `isPending` is true until the answer comes. `isHere` then
 * tells `send` whether the user is still on the same screen.
 */
export const useSubmission = (send: (isHere: () => boolean) => Promise<unknown>) => {
  const [isPending, setPending] = useState(false)
  const submit = () => {
    setPending(true)
    return send(rememberPlace()).finally(() => setPending(false))
  }
  return { isPending, submit }
}
