import { useCallback } from 'react'
import { useKeptIds } from '@/components/rosterPicker/useKeptIds'
import { toggled } from '@/util/toggled'

/** The ids of ticked items, in the order of the taps, and a function to tick or untick one. */
export const useTicks = (field: string, first: readonly string[] = []) => {
  const [ticked, setTicked] = useKeptIds(field, first)
  const toggle = useCallback((id: string) => setTicked((held) => toggled(held, id)), [setTicked])
  return [ticked, toggle] as const
}
