import { useEffect, useEffectEvent, useRef } from 'react'

/** Runs when a value changes, but not for the first value. */
export const useChange = (value: unknown, run: () => void) => {
  const before = useRef(value)
  const onChange = useEffectEvent(run)
  useEffect(() => {
    if (before.current === value) return
    before.current = value
    onChange()
  }, [value])
}
