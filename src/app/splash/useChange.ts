import { useEffect, useEffectEvent, useRef } from 'react'

/** Calls `run` when `value` changes, but not for the first value. */
export const useChange = (value: unknown, run: () => void) => {
  const before = useRef(value)
  const onChange = useEffectEvent(run)
  useEffect(() => {
    if (before.current === value) return
    before.current = value
    onChange()
  }, [value])
}
