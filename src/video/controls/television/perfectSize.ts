import { isTelevision, windowSize } from '@/platform/system/device'

/** The television layout is designed for a screen of this size. */
export const DESIGN = { height: 1080, width: 1920 } as const

const diagonal = ({ height, width }: { readonly height: number; readonly width: number }) =>
  Math.hypot(height, width)

const SCALE = isTelevision ? diagonal(windowSize()) / diagonal(DESIGN) : 1

/** Scales a length of the television layout to this screen. On other devices it stays the same. */
export const perfectSize = (size: number): number => size * SCALE
