import { useEffect, useRef } from 'react'
import { useHeroSize } from '../hero/useHeroSize'

export interface HeroCallbacks {
  /** Called when the player closes, docked or not. */
  readonly onDismissHero?: (() => void) | undefined
  readonly onDockHero?: (() => void) | undefined
  readonly onPresentHero?: (() => void) | undefined
}

/** Calls `callbacks` when a player over the app opens, docks or closes. */
export const useHeroCallbacks = (isHero: boolean, callbacks: HeroCallbacks): void => {
  const latest = useRef(callbacks)
  useEffect(() => {
    latest.current = callbacks
  })
  useEffect(() => {
    if (!isHero) return
    latest.current.onPresentHero?.()
    return () => latest.current.onDismissHero?.()
  }, [isHero])
  const isDocked = useHeroSize() === 'docked'
  useEffect(() => {
    if (isHero && isDocked) latest.current.onDockHero?.()
  }, [isDocked, isHero])
}
