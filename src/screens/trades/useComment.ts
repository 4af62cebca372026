import { useState } from 'react'
import { keepTyped, readTyped } from '@/components/textInput/useTypedText'
import type { RouteName } from '@/navigation/jumps'
import { keyOfOpen } from './useLastStep'

/** The teams and players of a trade. */
interface Trade {
  readonly tradeePlayerIds: readonly string[]
  readonly tradeeTeamId: string
  readonly traderPlayerIds: readonly string[]
}

let written = { flow: '', text: '' }

/**
 * The comment on a trade. It is kept if the user goes back to change the trade, and in browsers also
 * if they reload the page.
 */
export const useComment = (name: RouteName, trade: Trade) => {
  const [flow] = useState(() => keyOfOpen(name) ?? '')
  const players = [...trade.tradeePlayerIds, ...trade.traderPlayerIds]
  const field = `tradeComment.${[trade.tradeeTeamId, ...players].join()}`
  const [comment, setComment] = useState(() =>
    flow && written.flow === flow ? written.text : readTyped(field),
  )
  const write = (text: string) => {
    written = { flow, text }
    keepTyped(field, text)
    setComment(text)
  }
  return [comment, write] as const
}
