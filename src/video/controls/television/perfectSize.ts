import { isTelevision, windowSize } from '@/platform/system/device'

/** Televisions are designed for a screen of this size. */
export const DESIGN = { height: 1080, width: 1920 } as const

const diagonal = ({ height, width }: { readonly height: number; readonly width: number }) =>
  Math.hypot(height, width)

const SCALE = isTelevision ? diagonal(windowSize()) / diagonal(DESIGN) : 1

/** A length of the television's design on this screen; everywhere else it stays as it is. */
export const perfectSize = (size: number): number => size * SCALE
