import { useState } from 'react'
import { keepTyped, readTyped } from '@/components/textInput/useTypedText'
import type { RouteName } from '@/navigation/jumps'
import { keyOfOpen } from './useLastStep'

type Id = number | string

interface Trade {
  readonly leagueId: Id
  readonly tradeePlayerIds: readonly Id[]
  readonly tradeeTeamId: Id
  readonly traderPlayerIds: readonly Id[]
}

/** For `keepTyped`. */
export const commentField = ({ leagueId, tradeeTeamId, ...players }: Trade) => {
  const playerIds = [...players.tradeePlayerIds, ...players.traderPlayerIds]
  return `tradeComment.${[leagueId, tradeeTeamId, ...playerIds].join()}`
}

let written = { flow: '', text: '' }

/**
 * The comment on a trade. It is kept if the user goes back to change the trade, and in browsers also
 * if they reload the page.
 */
export const useComment = (name: RouteName, trade: Trade) => {
  const [flow] = useState(() => keyOfOpen(name) ?? '')
  const field = commentField(trade)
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
