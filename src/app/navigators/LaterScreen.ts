import { onDemand, whenReadAhead } from '@/components/onDemand/onDemand'

/** Any screen that the first view doesn't need. The code loads in idle time, or when one opens. */
export const LaterScreen = onDemand(() =>
  import('./ScreenOfRoute').then(({ ScreenOfRoute }) => ScreenOfRoute),
)

// Parts of home that load with the code of the other screens.
export const TeamAhead = whenReadAhead(() =>
  import('./ScreenOfRoute').then((module) => module.TeamAhead),
)
export const WatchButton = whenReadAhead(() =>
  import('./ScreenOfRoute').then((module) => module.WatchButton),
)
export const WatchLiveCallToAction = whenReadAhead(() =>
  import('./ScreenOfRoute').then((module) => module.WatchLiveCallToAction),
)
