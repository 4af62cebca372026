import { useEffect, useState } from 'react'

/** How long something rests before it is acted upon, in milliseconds. */
const PAUSE = 300

/** The value as it was when it last stood still, as for a text that is being typed. */
export const useRested = <Value>(value: Value) => {
  const [rested, setRested] = useState(value)
  useEffect(() => {
    const timer = setTimeout(() => setRested(value), PAUSE)
    return () => clearTimeout(timer)
  }, [value])
  return rested
}
