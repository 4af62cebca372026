import type { RosterSlotConfig } from '@/domain/game/types'

export type RosterUpdate = 'added' | 'optimized' | 'swapped'

/** A player in a slot of a team's roster for a week. */
export interface RosterPlayerSlot {
  /** Id of a starter's slot, the bench or the reserve. */
  readonly rosterSlotId: string
  /** "" for an empty slot. */
  readonly playerId: string
  readonly positionCategory: string
  /** Whether the server still allows changes this week. */
  readonly isEditable: boolean
  /** Whether the player can be in a reserve slot. */
  readonly isReserveStatus: boolean
  readonly updateType?: RosterUpdate
}

/** A slot of the league, with its player. */
export interface TeamRosterSlot {
  readonly slot: RosterPlayerSlot
  readonly slotConfig: RosterSlotConfig
}

export interface TeamRoster {
  readonly starters: readonly TeamRosterSlot[]
  readonly bench: readonly TeamRosterSlot[]
  readonly reserve: readonly TeamRosterSlot[]
}

/** The same slot of both teams. */
export interface MatchupRosterRow {
  readonly homeSlot: RosterPlayerSlot
  /** Missing if the away team has fewer slots. */
  readonly awaySlot?: RosterPlayerSlot | undefined
  readonly homeTeamId?: string | undefined
  readonly awayTeamId?: string | undefined
  readonly rosterSlotConfig: RosterSlotConfig
}
