import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react'

/** In milliseconds. */
const LONGEST_WAIT = 500

/**
 * Like `useDeferredValue`, but at most half a second late. During a quick series of changes, React
 * may never get to draw the deferred value. The newest value is then used directly.
 */
export const useBrieflyDeferred = <Value>(value: Value): Value => {
  const deferred = useDeferredValue(value)
  const [overdue, setOverdue] = useState<{ readonly since: Value; readonly value: Value }>()
  const catchUp = useEffectEvent(() => setOverdue({ since: deferred, value }))
  const isBehind = deferred !== value
  useEffect(() => {
    if (!isBehind) return
    const timer = setInterval(() => catchUp(), LONGEST_WAIT)
    return () => clearInterval(timer)
  }, [isBehind])
  return overdue?.since === deferred ? overdue.value : deferred
}
