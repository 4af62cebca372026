import type { ParamsOf } from '@/navigation/withRouteParams'

/** The place whose change button was pressed: who stood there, and in which slot. */
export const editedPlaceOf = ({ rosterSlot, week }: ParamsOf<'edit-roster-lineup'>) => ({
  ...rosterSlot.slot,
  week,
})

export type EditedPlace = ReturnType<typeof editedPlaceOf>

// The user's presses that no screen has taken up yet. A reloaded page, or one that the browser
// goes forward to, comes with the parameters of a press that is long over.
const openRequests = new Set<string>()

export const requestOptimization = () => {
  const request = String(Date.now())
  openRequests.add(request)
  return request
}

export const takeOptimizationRequest = (request: string) => openRequests.delete(request)
