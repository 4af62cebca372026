import { highestFirst, rememberWeakly } from '../../season/collections'
import type { Player, Position } from '../../season/types'
import type { League, LeagueTeam, Roster } from '../types'
import { BENCH, fits, isStarterSlot, mayBeReserved, RESERVE, slotOf } from './slots'

type Worth = (player: Player) => number

/** One slot id per starter; slots for few positions come first. */
const placesOf = rememberWeakly((slots: League['slots']) =>
  Object.entries(slots)
    .filter(([slotId]) => isStarterSlot(slotId))
    .flatMap(([slotId, count]) => Array.from({ length: count }, () => slotId))
    .sort((a, b) => (slotOf(a)?.positions.length ?? 0) - (slotOf(b)?.positions.length ?? 0)),
)
export const startingPlaces = ({ slots }: Pick<League, 'slots'>) => placesOf(slots)

/** The starting places that remain when these slots are taken. */
export const emptyPlaces = (league: Pick<League, 'slots'>, taken: readonly string[]) => {
  const left = [...taken]
  return startingPlaces(league).filter((slotId) => {
    const index = left.indexOf(slotId)
    if (index >= 0) left.splice(index, 1)
    return index < 0
  })
}

/** Player → slot id. The best players start, injured ones go to reserve, the rest to the bench. */
export const arrangePlayers = (
  league: Pick<League, 'slots'>,
  players: readonly Player[],
  worth: Worth,
): ReadonlyMap<Player, string> => {
  const lineup = new Map<Player, string>()
  const left = highestFirst(players, worth)
  const place = (player: Player | undefined, slotId: string) => {
    if (!player) return
    lineup.set(player, slotId)
    left.splice(left.indexOf(player), 1)
  }

  const reserve = league.slots[RESERVE] ?? 0
  const surplus = Math.min(reserve, Math.max(0, players.length - rosterSize(league)))
  const fillReserve = (count: number) => {
    for (let free = count; free > 0; free--) place(left.find(mayBeReserved), RESERVE)
  }

  // A roster that is too large needs its injured players in reserve.
  fillReserve(surplus)
  for (const slotId of startingPlaces(league)) {
    place(
      left.find((player) => fits(player, slotId)),
      slotId,
    )
  }
  fillReserve(reserve - surplus)
  for (const player of left) lineup.set(player, BENCH)
  return lineup
}

/** The lineup of `arrangePlayers`, by player id. */
export const bestLineup = (...lineup: Parameters<typeof arrangePlayers>): Roster =>
  Object.fromEntries([...arrangePlayers(...lineup)].map(([{ id }, slotId]) => [id, slotId]))

/** Number of players that each team drafts: one for every slot except the reserve. */
export const rosterSize = ({ slots }: Pick<League, 'slots'>) =>
  Object.entries(slots).reduce((size, [id, count]) => size + (id === RESERVE ? 0 : count), 0)

/** How much better a player is than the best one at the position who would start for no team. */
const valueOver = (
  league: Pick<League, 'maxTeams' | 'slots'>,
  pool: readonly Player[],
  worth: Worth,
) => {
  const starters = startingPlaces(league)
  const replacement = new Map<string, number>()
  for (const { position } of pool) {
    if (replacement.has(position)) continue
    const rivals = pool.filter((player) => player.position === position)
    const started = starters.reduce((sum, slotId) => {
      const positions = slotOf(slotId)?.positions ?? []
      return positions.some((allowed) => allowed === position) ? sum + 1 / positions.length : sum
    }, 0)
    const last = rivals.map(worth).sort((a, b) => b - a)[Math.round(started * league.maxTeams)]
    replacement.set(position, last ?? 0)
  }
  return (player: Player) => worth(player) - (replacement.get(player.position) ?? 0)
}

export interface DraftPick {
  readonly teamId: string
  readonly playerId: string
}

interface DraftingLeague extends Pick<League, 'maxTeams' | 'slots'> {
  readonly teams: readonly Pick<LeagueTeam, 'id'>[]
}

/**
 * A snake draft. Each team gets enough players for its lineup and its bench. A player whom it keeps
 * from last season costs it one of its first turns.
 */
export const draftTeams = (
  league: DraftingLeague,
  players: readonly Player[],
  worth: Worth,
  kept: readonly DraftPick[] = [],
): DraftPick[] => {
  const places = startingPlaces(league)
  const pool = players.filter((player) => places.some((slotId) => fits(player, slotId)))
  const value = valueOver(league, pool, worth)
  const keptBy = new Map(kept.map(({ playerId, teamId }) => [playerId, teamId]))
  const board = highestFirst(pool, value).filter(({ id }) => !keptBy.has(id))
  const squads = new Map<string, Player[]>(
    league.teams.map((team) => [team.id, players.filter(({ id }) => keptBy.get(id) === team.id)]),
  )
  const picks = [...kept]
  const rounds = rosterSize(league)

  for (let round = 0; round < rounds; round++) {
    const order = round % 2 === 0 ? league.teams : league.teams.toReversed()
    for (const { id: teamId } of order) {
      const own = squads.get(teamId) ?? []
      if (own.length > round) continue
      const open = openPlaces(league, own)
      const mustFill = open.length >= rounds - round
      const isWanted = (player: Player) =>
        open.some((slotId) => fits(player, slotId)) || (!mustFill && isWorthABench(player, own))
      const index = board.findIndex(isWanted)
      for (const player of board.splice(Math.max(0, index), 1)) {
        own.push(player)
        picks.push({ teamId, playerId: player.id })
      }
    }
  }
  return picks
}

const openPlaces = (league: Pick<League, 'slots'>, own: readonly Player[]) =>
  emptyPlaces(league, [...arrangePlayers(league, own, () => 0).values()])

/** A team with this many players at a position wants no more of them for its bench. */
const ENOUGH: Readonly<Record<Position, number>> = {
  QB: 2,
  RB: 6,
  WR: 6,
  TE: 2,
  K: 1,
  DEF: 1,
  DL: 1,
  LB: 2,
  DB: 1,
}

export const isWorthABench = ({ position }: Player, own: readonly Player[]) =>
  own.filter((player) => player.position === position).length < ENOUGH[position]
