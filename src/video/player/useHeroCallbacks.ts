import { useEffect, useRef } from 'react'
import { useHeroSize } from '../hero/useHeroSize'

export interface HeroCallbacks {
  /** The player has gone, also from its corner. */
  readonly onDismissHero?: (() => void) | undefined
  /** It plays on in its corner. */
  readonly onDockHero?: (() => void) | undefined
  readonly onPresentHero?: (() => void) | undefined
}

/** Tells the host of a player over the app what becomes of it. */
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
