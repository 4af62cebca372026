import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { useIsInFront } from '@/platform/system/useIsInFront'
import type { Subject } from './useShown'

/** In ms. Most answers arrive within this time. */
const MOMENT = 1000

/** Whether to wait before drawing what stands below a section that is still loading. */
export const useShortWait = (isSectionLoading: boolean) => {
  const [isOver, setOver] = useState(false)
  useEffect(() => {
    if (!isSectionLoading) return
    const timer = setTimeout(() => setOver(true), MOMENT)
    return () => clearTimeout(timer)
  }, [isSectionLoading])
  return isSectionLoading && !isOver
}

/**
 * Whether an optional section above other content has a place on the page. That changes only when
 * the screen comes into view or its `subject` changes, so that nothing moves while the user reads.
 */
export const useKeptPlace = (isFocused: boolean, isThere: boolean, subject: Subject = []) => {
  const isInFront = useIsInFront()
  const shown = isFocused && isInFront && JSON.stringify(subject)
  const [hasPlace, setPlace] = useState(isThere)
  const isFixed = useRef(false)
  const follow = useEffectEvent(() => setPlace(isThere))
  useLayoutEffect(() => {
    if (!isFixed.current) setPlace(isThere)
  }, [isThere])
  useLayoutEffect(() => {
    if (!shown) return
    follow()
    let isStillShown = true
    // This runs after a returning screen has got the store's latest changes, but before the user
    // sees the screen. A timer would run later, and on a busy phone much later.
    queueMicrotask(() => {
      isFixed.current = isStillShown
    })
    return () => {
      isStillShown = false
      isFixed.current = false
    }
  }, [shown])
  return hasPlace
}
