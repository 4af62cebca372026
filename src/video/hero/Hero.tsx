import { type PropsWithChildren, useId, useInsertionEffect, useLayoutEffect, useState } from 'react'
import { heroes, type WantedHero } from './heroes'

type Props = PropsWithChildren<Omit<WantedHero, 'children' | 'onFailed' | 'owner'>>

/**
 * Shows its children over the whole app until this component unmounts or the user closes them.
 * Docked children stay open without the component.
 */
export const Hero = (hero: Props) => {
  const owner = useId()
  const [failure, setFailure] = useState<Error>()
  useLayoutEffect(() => heroes.show({ children: null, ...hero, onFailed: setFailure, owner }))
  // Other effects also end when an error view hides the screen, but the video has to keep playing.
  useInsertionEffect(() => () => queueMicrotask(() => heroes.hide(owner)), [owner])
  // The screen's error boundary shows the error, and a button to try again.
  if (failure) throw failure
  return null
}
