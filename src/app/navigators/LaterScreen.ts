import { onDemand } from '@/components/onDemand/onDemand'

/** Whatever a route draws that the first view does without: its code is read when one is opened. */
export const LaterScreen = onDemand(() =>
  import('./ScreenOfRoute').then(({ ScreenOfRoute }) => ScreenOfRoute),
)
