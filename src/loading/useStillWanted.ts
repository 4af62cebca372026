import { useEffect, useRef } from 'react'

/**
 * Tells whether a late answer is still wanted. Call the returned function before each request. It
 * gives another function, which returns false after a newer request or once the screen has closed.
 */
export const useStillWanted = () => {
  const latest = useRef(0)
  useEffect(
    () => () => {
      latest.current += 1
    },
    [],
  )
  return () => {
    latest.current += 1
    const own = latest.current
    return () => own === latest.current
  }
}
