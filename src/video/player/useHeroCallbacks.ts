import { useEffect, useRef } from 'react'
import { useHeroSize } from '../hero/useHeroSize'

export interface HeroCallbacks {
  /** The player has been closed, also from its docked state. */
  readonly onDismissHero?: (() => void) | undefined
  /** The player has been docked. */
  readonly onDockHero?: (() => void) | undefined
  readonly onPresentHero?: (() => void) | undefined
}

/** Calls the host of a player over the app when the player opens, docks or closes. */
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
