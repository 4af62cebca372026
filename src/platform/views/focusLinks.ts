import type { ComponentRef } from 'react'
import { findNodeHandle, type View } from 'react-native'

export type Direction = 'down' | 'left' | 'right' | 'up'

export type FindNeighbour = (direction: Direction) => ComponentRef<typeof View> | null

/** For a view that a remote control leads from: each arrow goes where it is told to. */
export const focusLinks = (find: FindNeighbour): object => ({
  nextFocusDown: findNodeHandle(find('down')),
  nextFocusLeft: findNodeHandle(find('left')),
  nextFocusRight: findNodeHandle(find('right')),
  nextFocusUp: findNodeHandle(find('up')),
})
