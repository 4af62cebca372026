import { useEffect, useEffectEvent } from 'react'

/** Of what a screen shows something: ids, a filter, a tab. */
export type Subject = readonly (string | number | boolean | null | undefined)[]

/** Runs when a screen comes into view, and anew when what it shows is of something else. */
export const useShown = (isShown: boolean, run: () => void, subject: Subject = []) => {
  const onShown = useEffectEvent(run)
  const shown = isShown && JSON.stringify(subject)
  useEffect(() => {
    if (shown) onShown()
  }, [shown])
}
