import type { TrackedPage } from '@/tracking/pathDictionary'
import type { Stack } from './navigators'
import type { Params } from './params'

export interface ScreenRow {
  /** The route's name. Never change it: links, addresses and analytics use it. */
  readonly KEY: string
  readonly TITLE: string
  /** The screen's flow can begin with it, although another screen is the flow's first one. */
  readonly canBeginFlow?: true
  /** The stacks that hold the screen. `view` is only reported in the first one. */
  readonly in: readonly Stack[]
  /**
   * The screen waits until a league is selected, even if its address opens it; a flow waits if one
   * of its screens does. The tabs always have a league.
   */
  readonly needsLeague?: true
  /** No button opens the screen. */
  readonly onlyByAddress?: true
  readonly params?: Params
  /** New parameters start the screen again, instead of updating it. */
  readonly restarts?: true
  /** Name of the parameter that holds the screen's title. */
  readonly titledBy?: string
  /** The page view to report when the screen appears. Some screens report their own instead. */
  readonly view?: TrackedPage
}

/** The first row whose `in` begins with a tab must be the screen that the tab opens with. */
export type ScreenTable = Readonly<Record<string, ScreenRow>>
