/*
 * Loads its screen through a dynamic import, and picks the named export out of the module.
 */
import { onDemand } from '@/navigation/onDemand'

export const UpcomingScreen = onDemand(() =>
  import('@/screens/upcoming/UpcomingScreen').then((module) => module.UpcomingScreen),
)
