import { useEffect, useState } from 'react'

/** The current time, updated every `pause` milliseconds. */
export const useNow = (pause: number) => {
  const [now, setNow] = useState(Date.now)
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), pause)
    return () => clearInterval(timer)
  }, [pause])
  return now
}
