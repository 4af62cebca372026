import { useEffect, useSyncExternalStore } from 'react'
import { observed } from '@/util/observed'

const heights = observed<readonly number[]>([])

/** Keeps what stands at the foot of a screen in reach: no docked film lies over it. In points. */
export const useStandingFoot = (height: number) =>
  useEffect(() => {
    heights.set([...heights.get(), height])
    return () => {
      const others = [...heights.get()]
      others.splice(others.indexOf(height), 1)
      heights.set(others)
    }
  }, [height])

/** Of the highest foot in view; 0 without one. */
export const useHighestFoot = () =>
  Math.max(0, ...useSyncExternalStore(heights.subscribe, heights.get))
