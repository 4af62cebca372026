import { createContext } from 'react'
import type { HostInstance } from 'react-native'

export interface Viewport {
  /** When the container or its content last changed size, in ms since 1970. */
  readonly lastLayoutChange: number
  readonly viewportHeight: number
  readonly viewportWidth: number
  /** Always 0, as is `viewportY`: the offsets say what is in view. */
  readonly viewportX: number
  readonly viewportY: number
  readonly viewportOffsetX: number
  readonly viewportOffsetY: number
  /** The container's content. Positions relative to it don't change with scrolling. */
  readonly viewportHandle: HostInstance | null
}

/** The viewport before the first layout. */
export const NOTHING_SEEN: Viewport = {
  lastLayoutChange: 0,
  viewportHeight: 0,
  viewportWidth: 0,
  viewportX: 0,
  viewportY: 0,
  viewportOffsetX: 0,
  viewportOffsetY: 0,
  viewportHandle: null,
}

/** The visible part of the scroll container around a view. */
export const ViewportContext = createContext(NOTHING_SEEN)
