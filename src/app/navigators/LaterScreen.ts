import { onDemand, whenReadAhead } from '@/components/onDemand/onDemand'

/** Whatever a route draws that the first view does without: its code is read when one is opened. */
export const LaterScreen = onDemand(() =>
  import('./ScreenOfRoute').then(({ ScreenOfRoute }) => ScreenOfRoute),
)

// Parts of home that need what other screens are made of.
export const TeamAhead = whenReadAhead(() =>
  import('./ScreenOfRoute').then((module) => module.TeamAhead),
)
export const WatchButton = whenReadAhead(() =>
  import('./ScreenOfRoute').then((module) => module.WatchButton),
)
export const WatchLiveCallToAction = whenReadAhead(() =>
  import('./ScreenOfRoute').then((module) => module.WatchLiveCallToAction),
)
