import { groupBy } from '@/util/values'
import type { Player, Season } from '../../season/types'
import { createOutlook, type Weeks } from '../outlook'
import { createLineupEffects, type Effect } from '../rosters/lineupEffects'
import { bestLineup, isWorthABench } from '../rosters/lineups'
import { openPart } from '../rosters/optimizing'
import { BENCH, isStarterSlot } from '../rosters/slots'
import { isKeptIn } from '../rosters/undroppable'
import type { Scorebook } from '../scorebook'
import { isFair } from '../trades/tradeIdeas'
import type { League, LeagueTeam } from '../types'
import type { createWinChances } from '../winChances'

/** A player to add, and the one whom the team should drop for them. */
export interface WaiverIdea extends Effect {
  readonly add: Player
  readonly drop: Player
  readonly wins: number
  /** The slot that the added player would fill. */
  readonly slotId: string
}

export interface WaiverQuestion {
  readonly players: readonly Player[]
  readonly weeks: Weeks
}

/** Only this many players per position are considered, the best first. */
const MOST_OF_A_POSITION = 12

const inHundredths = (points: number) => Math.round(points * 100)

/** What the team would gain by adding each player. */
export const createWaiverIdeas =
  (season: Season, scorebook: Scorebook, winChances: ReturnType<typeof createWinChances>) =>
  (league: League, team: LeagueTeam, { players, weeks }: WaiverQuestion): WaiverIdea[] => {
    const { calendar, waivers } = league
    const [first, last] = weeks
    const now = season.now()
    const rosterWeek = Math.max(season.currentWeek(), calendar.startWeek)
    const roster = team.rosters[rosterWeek]
    if (!roster || first > last) return []

    // Players on waivers can't play before they are free.
    const freeAt = ({ id }: Player) => Math.max(now, waivers[id] ?? 0)
    const worth = createOutlook(season, scorebook, league, weeks, freeAt)
    const lasting = createOutlook(
      season,
      scorebook,
      league,
      [rosterWeek, calendar.endWeek],
      () => now,
    )

    const { movable, slots } = openPart(season, league, roster, { week: last })
    const after = createLineupEffects({ slots }, movable, worth)
    const winsWith = winChances(league, team, weeks)
    const own = Object.keys(roster).flatMap((id) => season.player(id) ?? [])
    const droppable = movable.filter((player) => !isKeptIn(league, player))

    // A usual starter is only dropped for a player of the same position who, for the rest of the
    // season, is better or about as good.
    const usual = bestLineup(league, own, lasting)
    const isNeeded = ({ id }: Player) => isStarterSlot(usual[id] ?? BENCH)
    const isAsGood = (add: Player, drop: Player) =>
      add.position === drop.position &&
      (lasting(add) >= lasting(drop) || isFair(lasting(add), lasting(drop)))
    const canReplace = (drop: Player, add: Player) =>
      (!isNeeded(drop) || isAsGood(add, drop)) &&
      isWorthABench(
        add,
        own.filter((player) => player !== drop),
      )

    const ideaOf = (add: Player): WaiverIdea[] => {
      const [best] = droppable
        .filter((drop) => canReplace(drop, add))
        .map((drop) => ({
          drop,
          ...after([drop], [add]),
          isAlike: drop.position === add.position && lasting(drop) <= lasting(add),
        }))
        .sort(
          (one, other) =>
            inHundredths(other.starting) - inHundredths(one.starting) ||
            Number(other.isAlike) - Number(one.isAlike) ||
            lasting(one.drop) - lasting(other.drop),
        )
      if (!best) return []
      const { bench, drop, starting } = best
      const staying = movable.filter((player) => player !== drop)
      const slotId = bestLineup({ slots }, [...staying, add], worth)[add.id] ?? ''
      const wins = winsWith(starting / (last - first + 1))
      return [{ add, bench, drop, slotId, starting, wins }]
    }

    return [...groupBy(players, ({ position }) => position).values()].flatMap((rivals) =>
      rivals
        .filter((player) => worth(player) > 0)
        .sort((one, other) => worth(other) - worth(one))
        .slice(0, MOST_OF_A_POSITION)
        .flatMap(ideaOf),
    )
  }
