import type { RosterSlotConfig } from '@/domain/game/types'

export type RosterUpdate = 'added' | 'optimized' | 'swapped'

/** One entry of a team's week: a player in a slot. */
export interface RosterPlayerSlot {
  /** A starting slot's id, or that of the bench or the reserve. */
  readonly rosterSlotId: string
  /** "" for an empty place. */
  readonly playerId: string
  readonly positionCategory: string
  /** Whether the server still lets the entry move this week. */
  readonly isEditable: boolean
  /** Whether the player may fill a reserve slot. */
  readonly isReserveStatus: boolean
  /** How the last change moved the player. */
  readonly updateType?: RosterUpdate
}

/** One place of a roster that is laid out against its league's slots. */
export interface TeamRosterSlot {
  readonly slot: RosterPlayerSlot
  readonly slotConfig: RosterSlotConfig
}

export interface TeamRoster {
  readonly starters: readonly TeamRosterSlot[]
  readonly bench: readonly TeamRosterSlot[]
  readonly reserve: readonly TeamRosterSlot[]
}

/** One place of two teams side by side. */
export interface MatchupRosterRow {
  readonly homeSlot: RosterPlayerSlot
  /** None where the away team has fewer places. */
  readonly awaySlot?: RosterPlayerSlot | undefined
  readonly homeTeamId?: string | undefined
  readonly awayTeamId?: string | undefined
  readonly rosterSlotConfig: RosterSlotConfig
}
