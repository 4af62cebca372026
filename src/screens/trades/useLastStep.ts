import { useState } from 'react'
import type { RouteName } from '@/navigation/jumps'
import { NavigationService } from '@/navigation/NavigationService'

/** Of a flow, as long as it is open. */
export const keyOfOpen = (flow: string) =>
  NavigationService.getRootState().routes?.findLast(({ name }) => name === flow)?.key

/** Does what a flow was opened for, once at a time, and closes the flow when that has worked. */
export const useLastStep = (flow: RouteName, act: () => Promise<boolean>) => {
  const [isSending, setSending] = useState(false)
  const send = async () => {
    const opened = keyOfOpen(flow)
    setSending(true)
    const hasWorked = await act()
    // Whoever has left the flow meanwhile may have begun another one.
    if (hasWorked && keyOfOpen(flow) === opened) NavigationService.goBack(flow)
    else setSending(false)
  }
  return { isSending, send }
}
