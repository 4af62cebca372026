import { useState } from 'react'
import type { RouteName } from '@/navigation/jumps'
import { NavigationService } from '@/navigation/NavigationService'

/** The key of an open flow, or `undefined` if the flow isn't open. */
export const keyOfOpen = (flow: string) =>
  NavigationService.getRootState().routes?.findLast(({ name }) => name === flow)?.key

/** Runs the last action of a flow, such as sending a trade, and closes the flow if it worked. */
export const useLastStep = (flow: RouteName, act: () => Promise<boolean>) => {
  const [isSending, setSending] = useState(false)
  const send = async () => {
    const opened = keyOfOpen(flow)
    setSending(true)
    const hasWorked = await act()
    // The user may have closed this flow and opened a new one meanwhile.
    if (hasWorked && keyOfOpen(flow) === opened) NavigationService.goBack(flow)
    else setSending(false)
  }
  return { isSending, send }
}
