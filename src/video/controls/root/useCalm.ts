import { useEffect, useState } from 'react'
import type { ControlsProps } from '../controlsProps'

/** Most leaps load for less than these milliseconds. */
const SHORT = 250

/**
 * The player as its controls show it: a short wait leaves them as they are, and so does a long one
 * while the viewer is dragging one of them. Otherwise they would go from under his finger.
 */
export const useCalm = <Player extends Pick<ControlsProps, 'controlsVisible' | 'loading'>>(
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
