import { useEffect, useEffectEvent, useRef } from 'react'

/** Runs when a value is no longer what it was, but not for the first one. */
export const useChange = (value: unknown, run: () => void) => {
  const before = useRef(value)
  const onChange = useEffectEvent(run)
  useEffect(() => {
    if (before.current === value) return
    before.current = value
    onChange()
  }, [value])
}
