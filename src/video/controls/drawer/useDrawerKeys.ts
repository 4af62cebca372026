/*
 * Connects a drawer to the remote control through two effects: one turns keys into
 * `onToggleDrawer` calls, the other moves the focus once `showDrawer` has really changed. The
 * returned handlers belong on the drawer's title, since they tell the key listener whether it has
 * the focus.
 */
import { useEffect, useRef } from 'react'
import { useRemoteControl } from '../television/RemoteControl'
import type { DrawerControl } from './drawerProps'

export interface DrawerInput {
  readonly drawer: DrawerControl
  readonly isForTelevision: boolean
  readonly isShowingContentGuide?: boolean | undefined
  readonly onToggleDrawer: (isOpen: boolean) => void
  readonly showDrawer: boolean
}

/** On a remote control, "down" opens the drawer and "up" closes it. */
export const useDrawerKeys = (input: DrawerInput) => {
  const { isForTelevision, isShowingContentGuide, onToggleDrawer, showDrawer } = input
  const { firstItemFocusId = 'drawerItem' } = input.drawer.drawerProps
  const remote = useRemoteControl()
  // A ref, since the listener reads it when a key arrives and a focus change needs no new render.
  const hasFocus = useRef(false)
  // Holds the last state handled, so that mounting, or a change of another dependency, doesn't
  // move the focus.
  const wasOpen = useRef(showDrawer)
  useEffect(() => {
    if (!isForTelevision || isShowingContentGuide) return
    return remote.onKey((key) => {
      if (key === 'up' && showDrawer) onToggleDrawer(false)
      // If another control has the focus, "down" moves to the next control instead.
      if (key === 'down' && !showDrawer && hasFocus.current) onToggleDrawer(true)
    })
  }, [isForTelevision, isShowingContentGuide, onToggleDrawer, remote, showDrawer])
  useEffect(() => {
    if (!isForTelevision || showDrawer === wasOpen.current) return
    wasOpen.current = showDrawer
    if (showDrawer) remote.focusById(firstItemFocusId)
    else {
      remote.remember(undefined)
      remote.focusFirst()
    }
  }, [firstItemFocusId, isForTelevision, remote, showDrawer])
  return {
    onBlur: () => {
      hasFocus.current = false
    },
    onFocus: () => {
      hasFocus.current = true
    },
  }
}
