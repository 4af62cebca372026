import { useEffect, useEffectEvent } from 'react'

/** What a screen's data belongs to, such as ids, a filter or a tab. */
export type Subject = readonly (string | number | boolean | null | undefined)[]

/** Calls `run` when a screen comes into view, and when its `subject` changes while in view. */
export const useShown = (isShown: boolean, run: () => void, subject: Subject = []) => {
  const onShown = useEffectEvent(run)
  const shown = isShown && JSON.stringify(subject)
  useEffect(() => {
    if (shown) onShown()
  }, [shown])
}
