import { useEffect, useState } from 'react'
import type { ControlsProps } from '../controlsProps'

/** In ms. Most seeks load faster than this. */
const SHORT = 250

type Input = Pick<ControlsProps, 'controlsVisible' | 'loading'> &
  Partial<Pick<ControlsProps, 'currentTime' | 'duration'>>

/**
 * Delays `loading`, so that the controls don't flicker or move when the video loads only briefly, or
 * disappear while the user drags the scrubber or seeks by quick taps.
 */
export const useSteadyLoading = <Player extends Input>(
  player: Player,
  isScrubbing: boolean,
): Player => {
  const { controlsVisible, currentTime, duration, loading } = player
  const [settled, setSettled] = useState({ controlsVisible, duration, loading })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each seek changes the time and restarts the wait
  useEffect(() => {
    const settle = () => setSettled({ controlsVisible, duration, loading })
    if (!loading) return settle()
    if (isScrubbing) return
    const wait = setTimeout(settle, SHORT)
    return () => clearTimeout(wait)
  }, [controlsVisible, currentTime, duration, isScrubbing, loading])
  return loading ? { ...player, ...settled } : player
}
