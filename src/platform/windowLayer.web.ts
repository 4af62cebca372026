import { useEffect, useEffectEvent } from 'react'

const stop = (event: { readonly stopPropagation: () => void }) => event.stopPropagation()

/**
 * For a layer over the whole window. React hands its presses on to the row that drew it, which
 * would open. It takes the focus itself, so that Space doesn't press the first of its buttons.
 */
export const windowLayer: object = { onClick: stop, onKeyDown: stop, tabIndex: -1 }

const isPress = ({ key, target }: KeyboardEvent) =>
  key === ' ' && target instanceof Element && target.closest('[role="button"]') !== null

/** Of the browser, such as Alt and an arrow, which goes back. */
const isShortcut = ({ altKey, ctrlKey, metaKey }: KeyboardEvent) => altKey || ctrlKey || metaKey

/** Keys of the whole window, such as "ArrowLeft", wherever the focus is; `onKey` tells if it took one. */
export const useWindowKeys = (onKey: (key: string) => boolean): void => {
  const take = useEffectEvent((event: KeyboardEvent) => {
    if (!isShortcut(event) && !isPress(event) && onKey(event.key)) event.preventDefault()
  })
  useEffect(() => {
    const listen = (event: KeyboardEvent) => take(event)
    document.addEventListener('keydown', listen, true)
    return () => document.removeEventListener('keydown', listen, true)
  }, [])
}
