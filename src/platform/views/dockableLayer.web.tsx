import {
  type ComponentRef,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { StyleSheet, View } from 'react-native'
import { closeOnBack } from '../system/browserHistory'
import type { DockableLayerProps } from './dockableLayer'
import { dropRestOfDoubleClick } from './layer.web'
import { windowLayer } from './touches'

/** Keeps the focus in a view, and gives it back after. */
const cover = (view: Element) => {
  const last = document.activeElement
  const parts = [...(view.parentElement?.children ?? [])]
  // What comes after it lies over it.
  const covered = parts.slice(0, parts.indexOf(view))
  for (const part of covered) part.toggleAttribute('inert', true)
  if (view instanceof HTMLElement) view.focus()
  return () => {
    for (const part of covered) part.removeAttribute('inert')
    if (last instanceof HTMLElement) last.focus({ preventScroll: true })
    document.addEventListener('click', dropRestOfDoubleClick, true)
  }
}

/**
 * Lies over the whole app until it is docked. It keeps its children through all that, which a
 * modal can't.
 */
export const DockableLayer = (props: DockableLayerProps) => {
  const { children, isDocked, label, onBack, onEscape } = props
  const view = useRef<ComponentRef<typeof View>>(null)
  const [timesBack, setTimesBack] = useState(0)

  const goBack = useEffectEvent(() => {
    // The browser's entry is used up, and the layer may still be there.
    setTimesBack(timesBack + 1)
    onBack()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each way back takes an entry of its own
  useEffect(() => {
    if (!isDocked) return closeOnBack(() => goBack())
  }, [isDocked, timesBack])

  const leave = useEffectEvent(({ key, repeat }: KeyboardEvent) => {
    const isCovered = view.current instanceof Element && view.current.closest('[inert]') !== null
    if (key === 'Escape' && !repeat && !isCovered) onEscape()
  })
  // Before the player's controls take the focus.
  useLayoutEffect(() => {
    if (isDocked || !(view.current instanceof Element)) return
    const uncover = cover(view.current)
    const listen = (event: KeyboardEvent) => leave(event)
    // Of the Escape that leaves the full screen, the page only hears the end.
    document.addEventListener('keydown', listen, { capture: true })
    return () => {
      document.removeEventListener('keydown', listen, { capture: true })
      uncover()
    }
  }, [isDocked])

  return (
    <View
      {...windowLayer}
      aria-label={label}
      aria-modal={!isDocked || undefined}
      pointerEvents="box-none"
      ref={view}
      // With a role that has an element of its own, React would build all of it anew.
      role={isDocked ? 'group' : 'dialog'}
      style={styles.layer}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
})
