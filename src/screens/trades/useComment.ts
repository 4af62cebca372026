import { useState } from 'react'
import type { RouteName } from '@/navigation/jumps'
import { keyOfOpen } from './useLastStep'

let written = { flow: '', text: '' }

/** The comment on a trade. It is kept if the user goes back to change the trade. */
export const useComment = (name: RouteName) => {
  const [flow] = useState(() => keyOfOpen(name) ?? '')
  const [comment, setComment] = useState(flow && written.flow === flow ? written.text : '')
  const write = (text: string) => {
    written = { flow, text }
    setComment(text)
  }
  return [comment, write] as const
}
