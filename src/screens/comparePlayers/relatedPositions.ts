import { rosterSlotPositionIds } from '@/domain/constants'

/** Positions of one group can be compared with each other, all others only with themselves. */
const RELATED_POSITION_GROUPS = [
  ['RB', 'WR', 'TE'],
  ['DL', 'LB', 'DB'],
]

const POSITION_IDS = new Map(Object.entries(rosterSlotPositionIds).map(([id, abbr]) => [abbr, id]))

/** Id of the place for a defender of any position. */
const ANY_DEFENDER = '14'
const DEFENDERS = ['11', '12', '13']

const withDefenders = (positionIds: readonly string[]) =>
  positionIds.includes(ANY_DEFENDER) ? [...positionIds, ...DEFENDERS] : positionIds

type Position = string | null | undefined

/**
 * Ids of the positions that can be compared with `position`, which comes first. Without a
 * `position`, all can be compared.
 */
export const getRelatedPositions = (position: Position, positionIds: readonly string[]) => {
  if (!position) return positionIds
  const group = RELATED_POSITION_GROUPS.find((related) => related.includes(position)) ?? []
  return [...new Set([position, ...group])]
    .map((related) => POSITION_IDS.get(related) ?? '')
    .filter((id) => withDefenders(positionIds).includes(id))
}

export const isOfPositions = (position: Position, positionIds: readonly string[]) =>
  withDefenders(positionIds).includes(POSITION_IDS.get(position ?? '') ?? '')
