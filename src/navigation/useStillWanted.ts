import { useEffect, useRef } from 'react'

/**
 * For answers that come late. Call the returned function before a request: it gives an `isWanted`
 * that is false after a newer request, or once the screen has closed.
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
