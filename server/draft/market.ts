import { startingPlaces } from '../leagues/rosters/lineups'
import { fits, slotOf } from '../leagues/rosters/slots'
import type { League } from '../leagues/types'
import type { Player, Position } from '../season/types'

/** A player who can be drafted. */
export interface Candidate {
  readonly player: Player
  /** 1 is the player whom most teams would take first. */
  readonly rank: number
  /** Expected price in a salary-cap draft. */
  readonly price: number
}

/**
 * When the best player of a position is drafted, and the last one whom a team needs for its lineup:
 * 0 is the start of the draft, 1 its end.
 */
const DRAFT_TIMES: Readonly<Record<Position, readonly [first: number, last: number]>> = {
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

/** Leagues with individual defenders would have twice as many, most of whom are never drafted. */
const MOST_PLAYERS = 1000

/** Share of all picks after which prices have fallen to about a third. */
const FALL = 0.2

interface Rules extends Pick<League, 'slots'> {
  /** Number of teams. */
  readonly teams: number
  /** Per team. */
  readonly budget: number
  /** Of all teams together. */
  readonly picks: number
}

/** How many players of a position a team starts; a slot for several positions counts in part. */
const startedBy = (rules: Rules, position: Position) =>
  startingPlaces(rules).reduce((sum, slotId) => {
    const positions = slotOf(slotId)?.positions ?? []
    return positions.includes(position) ? sum + 1 / positions.length : sum
  }, 0)

/** The players who fit the league's lineups, in the likely order of the draft. */
export const rankPlayers = (
  players: readonly Player[],
  points: (player: Player) => number,
  rules: Rules,
): Candidate[] => {
  const { budget, picks, teams } = rules
  const places = startingPlaces(rules)
  const positions = new Set(players.map(({ position }) => position))
  const turnOf = (position: Position, place: number) => {
    const [first, last] = DRAFT_TIMES[position]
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
