import { useEffect, useRef } from 'react'

/**
 * For answers that come late. Whoever asks gets a function that says whether the answer is still
 * wanted: no more once something newer has been asked, or the screen has gone.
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
