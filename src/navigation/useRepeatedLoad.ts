import { useEffect, useEffectEvent } from 'react'
import { useIsInFront } from '@/platform/system/useIsInFront'
import { repeatedLoad } from '@/util/repeatedLoad'
import type { Subject } from './useShown'

/** Loads, and again after the milliseconds that the load answers with, or no more after null. */
export const usePolling = (
  isOn: boolean,
  load: () => Promise<number | null>,
  subject: Subject = [],
) => {
  const run = useEffectEvent(load)
  const polled = isOn && JSON.stringify(subject)
  useEffect(() => {
    if (polled) return repeatedLoad(() => run())
  }, [polled])
}

/** The same for a screen: it rests while out of view, or while another app lies over this one. */
export const useRepeatedLoad: typeof usePolling = (isShown, load, subject) => {
  const isInFront = useIsInFront()
  usePolling(isShown && isInFront, load, subject)
}

/** How often new messages and items are loaded, in milliseconds. */
const BETWEEN_NEWS = 30_000

/** Loads what others have posted, again and again while the screen is in view. */
export const useNews = (isShown: boolean, load: () => void, subject: Subject = []) => {
  const run = useEffectEvent(load)
  const isInFront = useIsInFront()
  const followed = isShown && isInFront && JSON.stringify(subject)
  useEffect(() => {
    if (!followed) return
    const timer = setInterval(() => run(), BETWEEN_NEWS)
    return () => clearInterval(timer)
  }, [followed])
}
