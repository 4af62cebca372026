import { useCallback, useState } from 'react'
import { toggled } from '@/util/toggled'

/** The ids of ticked items, in the order of the taps, and a function to tick or untick one. */
export const useTicks = (first: readonly string[] = []) => {
  const [ticked, setTicked] = useState(first)
  const toggle = useCallback((id: string) => setTicked((held) => toggled(held, id)), [])
  return [ticked, toggle] as const
}
