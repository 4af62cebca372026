import { NAVIGATORS, ROOT, type Stack, TABS } from '@/navigation/navigators'
import { SCREENS } from '@/navigation/screens'
import type { ScreenRow } from '@/navigation/screenTable'
import type { ViewTrackingData } from './trackingData'

/** A page view, or a function that makes it from the route's parameters. `undefined` sends none. */
export type TrackedPage =
  | ViewTrackingData
  | ((
      path: string,
      params: Readonly<Record<string, unknown>> | undefined,
    ) => ViewTrackingData | undefined)

const wayTo = (stack: Stack): readonly string[] => {
  if (stack === ROOT) return []
  return TABS.some((tab) => tab === stack) ? [NAVIGATORS.MAIN, NAVIGATORS.APP, stack] : [stack]
}

const rows: readonly ScreenRow[] = Object.values(SCREENS)

/** Path of routes → the view that page tracking sends. */
export const pathDictionary: Readonly<Record<string, TrackedPage>> = Object.fromEntries(
  rows.flatMap(({ KEY, in: [home = ROOT], view }) =>
    view ? [[[...wayTo(home), KEY].join('/'), view]] : [],
  ),
)
