import type { ComponentRef } from 'react'
import { findNodeHandle, type View } from 'react-native'

export type Direction = 'down' | 'left' | 'right' | 'up'

export type FindNeighbour = (direction: Direction) => ComponentRef<typeof View> | null

/** Sets the views that the arrow keys of a remote control lead to. */
export const focusLinks = (find: FindNeighbour): object => ({
  nextFocusDown: findNodeHandle(find('down')),
  nextFocusLeft: findNodeHandle(find('left')),
  nextFocusRight: findNodeHandle(find('right')),
  nextFocusUp: findNodeHandle(find('up')),
})
