import { rosterSlotPositionIds } from '@/domain/constants'

/** Players of one group can be compared; those of any other position only among themselves. */
const RELATED_POSITION_GROUPS = [
  ['RB', 'WR', 'TE'],
  ['DL', 'LB', 'DB'],
]

const POSITION_IDS = new Map(Object.entries(rosterSlotPositionIds).map(([id, abbr]) => [abbr, id]))

/** A place that any single defender can take. */
const ANY_DEFENDER = '14'
const DEFENDERS = ['11', '12', '13']

const withDefenders = (positionIds: readonly string[]) =>
  positionIds.includes(ANY_DEFENDER) ? [...positionIds, ...DEFENDERS] : positionIds

type Position = string | null | undefined

/** With whom a player of the position can be compared, his own position first. */
export const getRelatedPositions = (position: Position, positionIds: readonly string[]) => {
  if (!position) return positionIds
  const group = RELATED_POSITION_GROUPS.find((related) => related.includes(position)) ?? []
  return [...new Set([position, ...group])]
    .map((related) => POSITION_IDS.get(related) ?? '')
    .filter((id) => withDefenders(positionIds).includes(id))
}

export const isOfPositions = (position: Position, positionIds: readonly string[]) =>
  withDefenders(positionIds).includes(POSITION_IDS.get(position ?? '') ?? '')
