import { type PropsWithChildren, useId, useInsertionEffect, useLayoutEffect, useState } from 'react'
import { heroes, type WantedHero } from './heroes'

type Props = PropsWithChildren<Omit<WantedHero, 'children' | 'onFailed' | 'owner'>>

/** Shows its children over the whole app for as long as it is drawn, or until the user leaves them. */
export const Hero = (hero: Props) => {
  const owner = useId()
  const [failure, setFailure] = useState<Error>()
  useLayoutEffect(() => heroes.show({ children: null, ...hero, onFailed: setFailure, owner }))
  // Effects of the other kinds also end when an error view hides the screen; its video plays on.
  useInsertionEffect(() => () => queueMicrotask(() => heroes.hide(owner)), [owner])
  // The screen tells it, and tries again.
  if (failure) throw failure
  return null
}
