import { type ComponentRef, useEffectEvent, useLayoutEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { inert } from '../system/keyboard'
import { enterScreen, leaveScreen, type Place } from './keptFocus.web'
import type { ScreenInViewProps } from './screenInView'

/**
 * Keeps the keyboard and the screen reader in the visible screen, since browsers also reach hidden
 * ones. A new screen takes the focus. If a screen comes back, the focus returns to where it was.
 */
export const ScreenInView = ({ children, isInView, title }: ScreenInViewProps) => {
  const view = useRef<ComponentRef<typeof View>>(null)
  const left = useRef<Place>([])
  const enter = useEffectEvent((screen: HTMLElement) => enterScreen(screen, title, left.current))

  useLayoutEffect(() => {
    const screen = view.current
    if (!(isInView && screen instanceof HTMLElement)) return
    enter(screen)
    return () => {
      left.current = leaveScreen(screen)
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
