import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useSyncExternalStore } from 'react'
import { observed } from '@/util/observed'

const heights = observed<readonly number[]>([])

/**
 * While the screen is in view, keeps toasts and a docked video above controls of this height at its
 * bottom.
 */
export const useStandingFoot = (height: number) =>
  useFocusEffect(
    useCallback(() => {
      heights.set([...heights.get(), height])
      return () => {
        const others = [...heights.get()]
        others.splice(others.indexOf(height), 1)
        heights.set(others)
      }
    }, [height]),
  )

/** Height of the tallest of these controls; 0 if there are none. */
export const useHighestFoot = () =>
  Math.max(0, ...useSyncExternalStore(heights.subscribe, heights.get))
