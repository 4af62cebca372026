import type { GameStatConfig, RosterSlotConfig } from '@/domain/game/types'

/** Points of a player in a week, or of a team summed over its starters. */
export interface PlayerPoints {
  readonly actual: number
  /** What the running game lets expect: the points so far and the rest of the projection. */
  readonly liveProjected: number
  readonly projected: number
}

export interface ScoringRule extends GameStatConfig {
  /** Points for each unit; 0 where yards count. */
  readonly points: number
  /** Yards for one point; 0 where units count. */
  readonly yardsPerPoint: number
}

/** How a league counts points, and the places that count. */
export interface ScoringConfig {
  /** One for each starting place. */
  readonly starterSlots: readonly RosterSlotConfig[]
  /** By stat id. */
  readonly stats: Readonly<Record<string, ScoringRule>>
  /** Yards may give a part of a point. */
  readonly fractionalPts: boolean
  /** Yards may cost points. */
  readonly negativePts: boolean
}
