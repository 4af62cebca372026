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
import { windowLayer } from './touches'

/** Keeps the focus inside a view. Returns a function that ends this and restores the focus. */
const cover = (view: Element) => {
  const last = document.activeElement
  const parts = [...(view.parentElement?.children ?? [])]
  // Later siblings are above the view and stay usable.
  const covered = parts.slice(0, parts.indexOf(view))
  for (const part of covered) part.toggleAttribute('inert', true)
  if (view instanceof HTMLElement) view.focus()
  return () => {
    for (const part of covered) part.removeAttribute('inert')
    if (last instanceof HTMLElement) last.focus({ preventScroll: true })
  }
}

/** Covers the whole app until it is docked. Its children stay mounted, unlike those of a modal. */
export const DockableLayer = (props: DockableLayerProps) => {
  const { children, isDocked, label, onBack, onEscape } = props
  const view = useRef<ComponentRef<typeof View>>(null)
  const [timesBack, setTimesBack] = useState(0)

  const goBack = useEffectEvent(() => {
    // Going back has removed the layer's history entry. If the layer stays open, it needs another.
    setTimesBack(timesBack + 1)
    onBack()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: `timesBack` adds a new history entry
  useEffect(() => {
    if (!isDocked) return closeOnBack(() => goBack())
  }, [isDocked, timesBack])

  const leave = useEffectEvent(({ key, repeat }: KeyboardEvent) => {
    const isCovered = view.current instanceof Element && view.current.closest('[inert]') !== null
    if (key === 'Escape' && !repeat && !isCovered) onEscape()
  })
  // A layout effect runs before the controls in the layer take the focus.
  useLayoutEffect(() => {
    if (isDocked || !(view.current instanceof Element)) return
    const uncover = cover(view.current)
    const listen = (event: KeyboardEvent) => leave(event)
    // The Escape that leaves the full screen sends no `keydown`, so it doesn't close the layer.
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
      // Both roles use the same HTML element. With another one, React would remount the children.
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
