import { useState } from 'react'

/**
 * How far ahead a list draws its rows, in screens. Until the user first scrolls, `atRest` is
 * enough. Without `later`, the platform's own distance applies after that.
 */
export const useRowsAhead = (atRest: number, later?: number) => {
  const [hasScrolled, setScrolled] = useState(false)
  return hasScrolled
    ? { windowSize: later }
    : { onScroll: () => setScrolled(true), windowSize: atRest }
}
