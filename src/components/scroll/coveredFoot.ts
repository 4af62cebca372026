import { observed } from '@/util/observed'

/** The area in the window's lower right corner that a docked video covers, in points. */
export interface CoveredFoot {
  /** Measured from the window's lower edge. */
  readonly height: number
  readonly width: number
}

export const NOTHING_COVERED: CoveredFoot = { height: 0, width: 0 }

export const coveredFoot = observed(NOTHING_COVERED)
