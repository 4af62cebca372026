import type { GameStatConfig, RosterSlotConfig } from '@/domain/game/types'

/** Points of a player in a week, or of a team summed over its starters. */
export interface PlayerPoints {
  readonly actual: number
  /** During games: the points so far plus the rest of the projection. */
  readonly liveProjected: number
  readonly projected: number
}

export interface ScoringRule extends GameStatConfig {
  /** Points per unit; 0 if yards are counted. */
  readonly points: number
  /** Yards per point; 0 if units are counted. */
  readonly yardsPerPoint: number
}

export interface ScoringConfig {
  /** One for each starter. */
  readonly starterSlots: readonly RosterSlotConfig[]
  /** Stat id → rule. */
  readonly stats: Readonly<Record<string, ScoringRule>>
  /** Whether yards can give fractions of a point. */
  readonly fractionalPts: boolean
  /** Whether lost yards cost points. */
  readonly negativePts: boolean
}
