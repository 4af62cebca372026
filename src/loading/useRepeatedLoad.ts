import { useEffect, useEffectEvent } from 'react'
import { useIsInFront } from '@/platform/system/useIsInFront'
import { repeatedLoad } from '@/util/repeatedLoad'
import type { Subject } from './useShown'

/** Polls while `isOn`. `load` resolves with the pause before the next load (ms); `null` ends it. */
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

/** Like `usePolling`, but pauses while the screen is out of view or the app in the background. */
export const useRepeatedLoad: typeof usePolling = (isShown, load, subject) => {
  const isInFront = useIsInFront()
  usePolling(isShown && isInFront, load, subject)
}

/** In ms. */
const BETWEEN_NEWS = 30_000

/** Regularly loads what other managers do, such as posts or trades, while the screen is in view. */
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
