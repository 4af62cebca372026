import { groupBy } from '@/util/values'
import { remember } from '../../season/collections'
import type { Player, Season } from '../../season/types'
import { LeagueRuleError } from '../LeagueRuleError'
import { createOutlook, type Weeks } from '../outlook'
import type { Effect } from '../rosters/lineupEffects'
import { bestLineup, isWorthABench } from '../rosters/lineups'
import { roomIn } from '../rosters/room'
import { rostersAfter } from '../rosters/rosterChanges'
import { BENCH, isStarterSlot } from '../rosters/slots'
import { createWeeklyEffects } from '../rosters/weeklyEffects'
import type { Scorebook } from '../scorebook'
import { isFair } from '../trades/tradeIdeas'
import type { Trades } from '../trades/trades'
import type { League, LeagueTeam } from '../types'
import type { createWinChances } from '../winChances'

/** A player to add, and the one on the team whom they would replace. */
export interface WaiverIdea extends Effect {
  readonly add: Player
  readonly drop: Player
  /** Whether the team has a free place, so that `drop` can stay. */
  readonly hasRoom: boolean
  readonly wins: number
  /** The slot that the added player would fill. */
  readonly slotId: string
}

export interface WaiverQuestion {
  readonly players: readonly Player[]
  readonly weeks: Weeks
}

interface Books {
  readonly season: Season
  readonly scorebook: Scorebook
  readonly trades: Pick<Trades, 'of'>
  readonly winChances: ReturnType<typeof createWinChances>
}

/** Only this many players per position are considered, the best first. */
const MOST_OF_A_POSITION = 12

const inHundredths = (points: number) => Math.round(points * 100)

/** What the team would gain by adding each player. */
export const createWaiverIdeas =
  ({ season, scorebook, trades, winChances }: Books) =>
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
    const effectOf = createWeeklyEffects(season, scorebook, league, team, weeks)
    const winsWith = winChances(league, team, weeks)
    const own = Object.keys(roster).flatMap((id) => season.player(id) ?? [])

    const openTrades = trades.of(league.id)
    /** Room on the team in each week after a change, or the id of the rule that forbids it. */
    const roomAfter = (change: { add?: string; at: number; drops: readonly string[] }) => {
      try {
        const rosters = rostersAfter(season, league, team, { ...change, trades: openTrades })
        return rosters.map(([, after]) => roomIn(league, after))
      } catch (error) {
        if (error instanceof LeagueRuleError) return error.id
        throw error
      }
    }
    /** Whether the team can drop a player at that time, and then add any other. */
    const makesRoom = remember((at: number) =>
      remember(({ id }: Player) => {
        const room = roomAfter({ at, drops: [id] })
        return typeof room !== 'string' && room.every((places) => places > 0)
      }),
    )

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
      const at = freeAt(add)
      const room = roomAfter({ add: add.id, at, drops: [] })
      const hasRoom = typeof room !== 'string'
      if (!hasRoom && room !== 'TEAM_OVER_MAX_ROSTER_SIZE') return []
      const effectWithout = effectOf(add, at)
      const replaceable = own.filter((drop) => canReplace(drop, add))
      const droppable = replaceable.filter(makesRoom(at))
      const [best] = (hasRoom && droppable.length === 0 ? replaceable : droppable)
        .map((drop) => ({
          drop,
          effect: effectWithout(drop),
          isAlike: drop.position === add.position && lasting(drop) <= lasting(add),
        }))
        .sort(
          (one, other) =>
            inHundredths(other.effect.starting) - inHundredths(one.effect.starting) ||
            Number(other.isAlike) - Number(one.isAlike) ||
            lasting(one.drop) - lasting(other.drop),
        )
      if (!best) return []
      const effect = hasRoom ? effectWithout() : best.effect
      const wins = winsWith(effect.starting / (last - first + 1))
      return [{ ...effect, add, drop: best.drop, hasRoom, wins }]
    }

    return [...groupBy(players, ({ position }) => position).values()].flatMap((rivals) =>
      rivals
        .filter((player) => worth(player) > 0)
        .sort((one, other) => worth(other) - worth(one))
        .slice(0, MOST_OF_A_POSITION)
        .flatMap(ideaOf),
    )
  }
