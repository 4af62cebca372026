import { onDemand, whenReadAhead } from '@/components/onDemand/onDemand'

/** Stands for all screens except home. Their code loads in idle time, or when one of them opens. */
export const LaterScreen = onDemand(() =>
  import('./ScreenOfRoute').then(({ ScreenOfRoute }) => ScreenOfRoute),
)

// Parts of home that load with the code of the other screens.
export const SiteMessage = whenReadAhead(() =>
  import('./ScreenOfRoute').then((module) => module.SiteMessage),
)
export const TeamAhead = whenReadAhead(() =>
  import('./ScreenOfRoute').then((module) => module.TeamAhead),
)
export const WatchButton = whenReadAhead(() =>
  import('./ScreenOfRoute').then((module) => module.WatchButton),
)
export const WatchLiveCallToAction = whenReadAhead(() =>
  import('./ScreenOfRoute').then((module) => module.WatchLiveCallToAction),
)
