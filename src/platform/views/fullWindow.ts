import { useEffect, useState } from 'react'
import { lockOrientation } from '../system/orientation'
import { isTablet } from '../system/screenSize'

export interface FullWindow {
  readonly isFull: boolean
  /** Missing where there is nothing to win. */
  readonly toggle: (() => void) | undefined
}

/** Turns a phone on its side, where a wide video is largest. A tablet lies there already. */
export const useFullWindow = (): FullWindow => {
  const [isFull, setFull] = useState(false)
  useEffect(() => {
    if (!isFull) return
    lockOrientation('landscape')
    return () => {
      lockOrientation('portrait')
    }
  }, [isFull])
  return { isFull, toggle: isTablet() ? undefined : () => setFull(!isFull) }
}
