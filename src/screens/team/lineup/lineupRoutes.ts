import type { ParamsOf } from '@/navigation/withRouteParams'

/** The player, slot and week of the place that is being changed. */
export const editedPlaceOf = ({ rosterSlot, week }: ParamsOf<'edit-roster-lineup'>) => ({
  ...rosterSlot.slot,
  week,
})

export type EditedPlace = ReturnType<typeof editedPlaceOf>

// Requests for the best lineup that no screen has handled yet. After a reload or "forward" in a
// browser, the route still has an old request, which must not change the lineup again.
const openRequests = new Set<string>()

export const requestOptimization = () => {
  const request = String(Date.now())
  openRequests.add(request)
  return request
}

export const takeOptimizationRequest = (request: string) => openRequests.delete(request)
