import { createContext } from 'react'
import type { HostInstance } from 'react-native'

export interface Viewport {
  /** When the container or its content last changed size, in milliseconds. */
  readonly lastLayoutChange: number
  readonly viewportHeight: number
  readonly viewportWidth: number
  readonly viewportOffsetX: number
  readonly viewportOffsetY: number
  /** What positions are measured against, so that scrolling doesn't change them. */
  readonly viewportHandle: HostInstance | null
}

/** What a scroll container tells the views inside it; outside of any there is nothing to tell. */
export const ViewportContext = createContext<Viewport>({
  lastLayoutChange: 0,
  viewportHeight: 0,
  viewportWidth: 0,
  viewportOffsetX: 0,
  viewportOffsetY: 0,
  viewportHandle: null,
})
