import { decimal, isTrue, orElse, textOrEmpty } from '@/util/conversions'
import { recordAt, valueAt } from '@/util/shapeRecord'

const gain = orElse(decimal, 0)

/** A player who would help the team, and by how much. */
const shapeSuggestion = (resource: unknown) => {
  const attributes = recordAt(resource, 'attributes')
  return {
    deltaBenchPts: gain(attributes.deltaBenchPts),
    deltaStarterPts: gain(attributes.deltaStarterPts),
    deltaWins: gain(attributes.deltaWins),
    /** The player's person id. */
    id: textOrEmpty(valueAt(resource, 'relationships', 'player', 'data', 'id')),
    /** The slot that the player would fill, in the lineup or on the bench. */
    positionId: textOrEmpty(attributes.positionId),
    rostered: isTrue(attributes.rostered),
  }
}

export type ClaimixEntry = ReturnType<typeof shapeSuggestion>

/** The suggested players in a reply, best first. */
export const shapeSuggestions = (resources: readonly unknown[]): readonly ClaimixEntry[] =>
  resources.map(shapeSuggestion).filter(({ id }) => id)
