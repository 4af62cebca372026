import { observed } from '@/util/observed'

/** What lies over the foot of the app, in its right corner, such as a docked film; in points. */
export interface CoveredFoot {
  /** From the window's lower edge up. */
  readonly height: number
  readonly width: number
}

export const NOTHING_COVERED: CoveredFoot = { height: 0, width: 0 }

export const coveredFoot = observed(NOTHING_COVERED)
