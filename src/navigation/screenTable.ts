import type { TrackedPage } from '@/tracking/pathDictionary'
import type { Stack } from './navigators'
import type { Params } from './params'

/** What is true of a screen wherever it opens. */
export interface ScreenRow {
  /** The route's name is fixed: jumps, links, addresses and analytics paths go by it. */
  readonly KEY: string
  readonly TITLE: string
  /** The stacks that hold it. In the first one it is at home: there its page is tracked. */
  readonly in: readonly Stack[]
  readonly params?: Params
  /** Other parameters begin it anew, instead of reaching it where it stands. */
  readonly anew?: true
  /** The parameter by which whoever opens it says what it is called. */
  readonly titledBy?: string
  /** The page that is reported when it comes into view; the other screens report theirs. */
  readonly view?: TrackedPage
}

/** A tab opens on the first of its screens. */
export type ScreenTable = Readonly<Record<string, ScreenRow>>
