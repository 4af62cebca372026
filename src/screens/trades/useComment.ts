import { useState } from 'react'
import type { RouteName } from '@/navigation/jumps'
import { keyOfOpen } from './useLastStep'

let written = { flow: '', text: '' }

/** A word about a trade. Whoever goes back to change the trade finds it again. */
export const useComment = (name: RouteName) => {
  const [flow] = useState(() => keyOfOpen(name) ?? '')
  const [comment, setComment] = useState(flow && written.flow === flow ? written.text : '')
  const write = (text: string) => {
    written = { flow, text }
    setComment(text)
  }
  return [comment, write] as const
}
