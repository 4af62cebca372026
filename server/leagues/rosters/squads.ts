import { remember } from '../../season/collections'
import type { Player, Position } from '../../season/types'
import type { League } from '../types'
import { arrangePlayers, rosterSize, startingPlaces } from './lineups'
import { isStarterSlot, RESERVE, slotOf } from './slots'

/** The best lineup of some players, and the points of all of them and of the starters. */
export interface Squad {
  readonly all: number
  readonly lineup: ReadonlyMap<Player, string>
  readonly starting: number
}

const byId = (one: Player, other: Player) => Number(one.id) - Number(other.id)

/**
 * Returns a function that adds players to a squad. That is quick for those who are too weak to
 * start: they go to the bench, and the lineup stays.
 */
export const createSquad = (
  league: Pick<League, 'slots'>,
  players: readonly Player[],
  worth: (player: Player) => number,
) => {
  const sum = (some: readonly Player[], start = 0) =>
    some.reduce((total, player) => total + worth(player), start)
  const arrange = (some: readonly Player[]) => {
    const lineup = arrangePlayers(league, some, worth)
    const starters = some.filter((player) => isStarterSlot(lineup.get(player) ?? ''))
    return { all: sum(some), lineup, starters, starting: sum(starters) }
  }
  const own = arrange(players)
  const room = rosterSize(league) - players.length

  /** Points of the weakest starter in a slot for the position; -Infinity if one is empty. */
  const weakest = remember((position: Position): number => {
    const places = startingPlaces(league).filter((id) => slotOf(id)?.positions.includes(position))
    const rivals = own.starters.filter((player) => places.includes(own.lineup.get(player) ?? ''))
    return rivals.length < places.length ? -Infinity : Math.min(...rivals.map(worth))
  })

  return (coming: readonly Player[]): Squad => {
    // A squad with too many players puts injured ones in reserve, which can change its lineup.
    const isSame =
      (coming.length <= room || !league.slots[RESERVE]) &&
      coming.every((player) => worth(player) < weakest(player.position))
    if (isSame) return { ...own, all: sum(coming, own.all) }
    // The order decides between equal players. Rosters have this one, too.
    return arrange([...players, ...coming].sort(byId))
  }
}
