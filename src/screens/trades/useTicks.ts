import { useCallback, useState } from 'react'
import { toggled } from '@/util/toggled'

/** What is ticked in a list, in that order, and what a tap on an item does. */
export const useTicks = (first: readonly string[] = []) => {
  const [ticked, setTicked] = useState(first)
  const toggle = useCallback((id: string) => setTicked((held) => toggled(held, id)), [])
  return [ticked, toggle] as const
}
