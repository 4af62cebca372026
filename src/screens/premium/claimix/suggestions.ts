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
    /** The league-wide person id. */
    id: textOrEmpty(valueAt(resource, 'relationships', 'player', 'data', 'id')),
    /** In the best lineup: the slot that he should fill. */
    positionId: textOrEmpty(attributes.positionId),
    rostered: isTrue(attributes.rostered),
  }
}

export type ClaimixEntry = ReturnType<typeof shapeSuggestion>

/** What a reply of the waiver tool suggests, the best first. */
export const shapeSuggestions = (resources: readonly unknown[]): readonly ClaimixEntry[] =>
  resources.map(shapeSuggestion).filter(({ id }) => id)
