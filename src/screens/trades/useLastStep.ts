import { useState } from 'react'
import { NavigationService } from '@/navigation/NavigationService'
import { useStillWanted } from '@/navigation/useStillWanted'

/** Does what a flow was opened for, once at a time, and closes the flow when that has worked. */
export const useLastStep = (flow: string, act: () => Promise<boolean>) => {
  const [isSending, setSending] = useState(false)
  const ask = useStillWanted()
  const send = async () => {
    const isWanted = ask()
    setSending(true)
    const hasWorked = await act()
    // Whoever has left the flow meanwhile may have begun another one.
    if (!isWanted()) return
    if (hasWorked) NavigationService.goBack(flow)
    else setSending(false)
  }
  return { isSending, send }
}
