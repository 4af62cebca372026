/*
 * Defines the roster slots in one table and tells which players may stand in them. The rows become
 * objects, and a map finds these by id; `fits` goes through that map, so nobody fits an unknown
 * slot. Bench and reserve take every position, and the injury rule for the reserve is a separate
 * check.
 */
import type { Player, Position } from '../../season/types'
import type { PositionCategory } from '../stats'

interface RosterSlot {
  readonly id: string
  readonly abbreviation: string
  readonly name: string
  readonly category: PositionCategory | ''
  readonly positions: readonly Position[]
}

const EVERYBODY: readonly Position[] = ['DB', 'DEF', 'DL', 'K', 'LB', 'QB', 'RB', 'TE', 'WR']

type Row = readonly [
  id: string,
  abbreviation: string,
  name: string,
  category: RosterSlot['category'],
  positions: readonly Position[],
]

/**
 * The order of the rows is the order of display, not that of the ids: '10' comes before '9'.
 */
const ROWS: readonly Row[] = [
  ['1', 'QB', 'Quarterback', 'O', ['QB']],
  ['2', 'RB', 'Running Back', 'O', ['RB']],
  ['3', 'WR', 'Wide Receiver', 'O', ['WR']],
  ['4', 'TE', 'Tight End', 'O', ['TE']],
  ['5', 'W/R', 'WR / RB', 'O', ['WR', 'RB']],
  ['6', 'W/T', 'WR / TE', 'O', ['WR', 'TE']],
  ['10', 'R/W/T', 'RB / WR / TE', 'O', ['RB', 'WR', 'TE']],
  ['9', 'Q/R/W/T', 'QB / RB / WR / TE', 'O', ['QB', 'RB', 'WR', 'TE']],
  ['7', 'K', 'Kicker', 'K', ['K']],
  ['8', 'DEF', 'Defensive Team', 'DT', ['DEF']],
  ['11', 'DL', 'Defensive Line', 'DP', ['DL']],
  ['12', 'LB', 'Linebacker', 'DP', ['LB']],
  ['13', 'DB', 'Defensive Back', 'DP', ['DB']],
  ['14', 'DP', 'Flex IDP', 'DP', ['DL', 'LB', 'DB']],
  ['20', 'BN', 'Bench', '', EVERYBODY],
  ['21', 'RES', 'Reserve', '', EVERYBODY],
]

/** In the order of the lineup. */
export const ROSTER_SLOTS: readonly RosterSlot[] = ROWS.map(
  ([id, abbreviation, name, category, positions]) => ({
    id,
    abbreviation,
    name,
    category,
    positions,
  }),
)

/**
 * These two ids must match the last two rows.
 */
export const BENCH = '20'
export const RESERVE = '21'

const slotById = new Map(ROSTER_SLOTS.map((slot) => [slot.id, slot]))
export const slotOf = (slotId: string) => slotById.get(slotId)

/**
 * Also true for an id that is in no row, so callers pass BENCH for a player without a place.
 */
export const isStarterSlot = (slotId: string) => slotId !== BENCH && slotId !== RESERVE

/**
 * A tight end fits '4', '6', '9' and '10', but not '5'.
 */
export const fits = (player: Player, slotId: string) =>
  slotOf(slotId)?.positions.includes(player.position) ?? false

/** Whether the player's injury allows a reserve slot. */
export const mayBeReserved = ({ injury }: Player) => injury === 'O' || injury === 'IR'

/**
 * Positions that are missing here count as offense, 'O'.
 */
const CATEGORY_OF: Readonly<Partial<Record<Position, PositionCategory>>> = {
  K: 'K',
  DEF: 'DT',
  DL: 'DP',
  LB: 'DP',
  DB: 'DP',
}
export const categoryOf = (position: Position): PositionCategory => CATEGORY_OF[position] ?? 'O'
