import { type ComponentRef, useLayoutEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { inert } from '../system/keyboard'
import type { ScreenInViewProps } from './screenInView'

/** The screens themselves, which hold the focus until the user goes on to one of their controls. */
const screens = new WeakSet<Element>()

/** A screen leaves the focus to the one around it, whose header comes first. */
const isFree = (focused: Element | null, screen: Element) =>
  focused === null ||
  focused === document.body ||
  focused.closest('[inert]') !== null ||
  (screens.has(focused) && screen.contains(focused))

/**
 * Keeps the keyboard and the screen reader in the screen in view: a browser goes through the others
 * too, hidden or not. A new screen takes the focus, and who comes back finds it where he left it.
 */
export const ScreenInView = ({ children, isInView }: ScreenInViewProps) => {
  const view = useRef<ComponentRef<typeof View>>(null)
  const left = useRef<HTMLElement>(null)

  useLayoutEffect(() => {
    const screen = view.current
    if (!(isInView && screen instanceof HTMLElement)) return
    screens.add(screen)
    if (isFree(document.activeElement, screen))
      (left.current ?? screen).focus({ preventScroll: true })
    return () => {
      const { activeElement } = document
      const isInside = activeElement instanceof HTMLElement && screen.contains(activeElement)
      left.current = isInside ? activeElement : null
    }
  }, [isInView])

  return (
    <View {...inert(!isInView)} ref={view} style={styles.screen} tabIndex={-1}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
})
