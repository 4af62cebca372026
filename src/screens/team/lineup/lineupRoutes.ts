import { integer, textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

// In a browser the parameters may come from the address.

const weekOf = (params: unknown) => integer(recordAt(params).week) ?? 0

/** The place whose change button was pressed: who stood there, and in which slot. */
export const editedPlaceOf = (params: unknown) => {
  const { playerId, rosterSlotId } = recordAt(params, 'rosterSlot', 'slot')
  return {
    playerId: textOrEmpty(playerId),
    rosterSlotId: textOrEmpty(rosterSlotId),
    week: weekOf(params),
  }
}

export type EditedPlace = ReturnType<typeof editedPlaceOf>

/** The week to set the best lineup for, and the points that it would add, as they are shown. */
export const optimizationOf = (params: unknown) => ({
  points: textOrEmpty(recordAt(params).points),
  request: textOrEmpty(recordAt(params).request),
  week: weekOf(params),
})

export type Optimization = ReturnType<typeof optimizationOf>

// The user's presses that no screen has taken up yet. A reloaded page, or one that the browser
// goes forward to, comes with the parameters of a press that is long over.
const openRequests = new Set<string>()

export const requestOptimization = () => {
  const request = String(Date.now())
  openRequests.add(request)
  return request
}

export const takeOptimizationRequest = (request: string) => openRequests.delete(request)
