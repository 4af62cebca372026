import { useEffect, useState } from 'react'
import type { ControlsProps } from '../controlsProps'

/** In ms. Most seeks load faster than this. */
const SHORT = 250

/**
 * Delays `loading`, so that the controls don't flicker when the video loads only briefly, or
 * disappear while the user drags the scrubber.
 */
export const useSteadyLoading = <Player extends Pick<ControlsProps, 'controlsVisible' | 'loading'>>(
  player: Player,
  isScrubbing: boolean,
): Player => {
  const { controlsVisible, loading } = player
  const [settled, setSettled] = useState({ controlsVisible, loading })
  useEffect(() => {
    const settle = () => setSettled({ controlsVisible, loading })
    if (!loading) return settle()
    if (isScrubbing) return
    const wait = setTimeout(settle, SHORT)
    return () => clearTimeout(wait)
  }, [controlsVisible, isScrubbing, loading])
  return loading ? { ...player, ...settled } : player
}
