import { startingPlaces } from '../leagues/lineups'
import { fits, slotOf } from '../leagues/slots'
import type { League } from '../leagues/types'
import type { Player, Position } from '../season/types'

/** Somebody who can be drafted. */
export interface Candidate {
  readonly player: Player
  /** 1 for whom most would take first. */
  readonly rank: number
  /** What he should cost in a salary-cap draft. */
  readonly price: number
}

/**
 * How long managers wait with a position, as shares of the draft: until the best one goes, and
 * until as many have gone as the league starts.
 */
const PATIENCE: Readonly<Record<Position, readonly [first: number, last: number]>> = {
  RB: [0, 0.34],
  WR: [0.01, 0.37],
  TE: [0.08, 0.6],
  QB: [0.12, 0.55],
  LB: [0.4, 0.85],
  DL: [0.45, 0.9],
  DB: [0.45, 0.9],
  DEF: [0.68, 0.97],
  K: [0.78, 1],
}

/** In leagues with single defenders there would be twice as many, whom nobody drafts. */
const MOST_PLAYERS = 1000

/** Of all picks, after how many prices have fallen to a third. */
const FALL = 0.2

interface Rules extends Pick<League, 'slots'> {
  /** How many there are. */
  readonly teams: number
  /** Of each team. */
  readonly budget: number
  /** All together. */
  readonly picks: number
}

/** How many of a position a team starts; a place for several counts in part. */
const startedBy = (rules: Rules, position: Position) =>
  startingPlaces(rules).reduce((sum, slotId) => {
    const positions = slotOf(slotId)?.positions ?? []
    return positions.includes(position) ? sum + 1 / positions.length : sum
  }, 0)

/** Everybody whom the league could use, as the market sees them: the best first. */
export const rankPlayers = (
  players: readonly Player[],
  points: (player: Player) => number,
  rules: Rules,
): Candidate[] => {
  const { budget, picks, teams } = rules
  const places = startingPlaces(rules)
  const positions = new Set(players.map(({ position }) => position))
  const turnOf = (position: Position, place: number) => {
    const [first, last] = PATIENCE[position]
    const started = Math.max(1, startedBy(rules, position) * teams)
    return first + ((last - first) * place) / started
  }
  const ranked = [...positions]
    .flatMap((position) =>
      players
        .filter((player) => player.position === position)
        .filter((player) => places.some((slotId) => fits(player, slotId)))
        .sort((one, other) => points(other) - points(one))
        .map((player, place) => ({ player, turn: turnOf(position, place) })),
    )
    .sort((one, other) => one.turn - other.turn)
    .slice(0, MOST_PLAYERS)

  const fall = FALL * picks
  const highest = (teams * budget - picks) / fall
  return ranked.map(({ player }, index) => ({
    player,
    rank: index + 1,
    price: 1 + Math.max(0, Math.round(highest * Math.exp(-index / fall))),
  }))
}
