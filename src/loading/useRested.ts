import { useEffect, useState } from 'react'

/** In ms. */
const PAUSE = 300

/** The value, once it has stopped changing. For texts that the user is typing. */
export const useRested = <Value>(value: Value) => {
  const [rested, setRested] = useState(value)
  useEffect(() => {
    const timer = setTimeout(() => setRested(value), PAUSE)
    return () => clearTimeout(timer)
  }, [value])
  return rested
}
