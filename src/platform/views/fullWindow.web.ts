import { useEffect, useState } from 'react'
import type { FullWindow } from './fullWindow'

const leave = () => {
  if (document.fullscreenElement) document.exitFullscreen()
}

/** Gives the page the whole screen, without the browser around it. */
export const useFullWindow = (): FullWindow => {
  const [isFull, setFull] = useState(false)
  useEffect(() => {
    const follow = () => setFull(document.fullscreenElement !== null)
    document.addEventListener('fullscreenchange', follow)
    return () => {
      document.removeEventListener('fullscreenchange', follow)
      leave()
    }
  }, [])
  const toggle = () => {
    if (isFull) leave()
    else document.documentElement.requestFullscreen()
  }
  return { isFull, toggle: document.fullscreenEnabled ? toggle : undefined }
}
