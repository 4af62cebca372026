import type { Player, Season } from '../season/types'
import { bestLineup } from './lineups'
import type { Scorebook } from './scorebook'
import { isStarterSlot } from './slots'
import type { League, LeagueTeam } from './types'

/** What the trade would do for a team: points that a week's lineup and bench gain by it. */
interface Effect {
  readonly starting: number
  readonly bench: number
}

interface Side extends Effect {
  readonly teamId: string
  readonly player: Player
  /** What the player whom it gives should bring in a week. */
  readonly value: number
}

/** One player for another, to the good of both teams. */
export interface TradeIdea {
  readonly trader: Side
  readonly tradee: Side
  /** The higher, the more both gain. */
  readonly rating: number
}

interface Advice {
  readonly ideas: readonly TradeIdea[]
  readonly evaluated: number
}

/** Nobody gives a player for one who is worth much less. */
const LARGEST_GAP = 0.25
const MOST_IDEAS = 5

const sum = (numbers: readonly number[]) => numbers.reduce((total, some) => total + some, 0)

/** Looks for trades that make two lineups better, by what the whole season should bring. */
export const createTradeCoach = (season: Season, scorebook: Scorebook) => {
  const given = new Map<string, Advice>()

  const advise = (league: League, own: LeagueTeam): Advice => {
    const week = Math.max(season.currentWeek(), league.calendar.startWeek)
    const points = scorebook.projectedSeason(league)
    const worth = ({ id }: Player) => (points.get(id) ?? 0) / 17
    const playersOf = ({ rosters }: LeagueTeam) =>
      Object.keys(rosters[week] ?? {}).flatMap((id) => season.player(id) ?? [])
    const strength = (players: readonly Player[]): Effect => {
      const lineup = bestLineup(league, players, worth)
      const starters = players.filter(({ id }) => isStarterSlot(lineup[id] ?? ''))
      const starting = sum(starters.map(worth))
      return { starting, bench: sum(players.map(worth)) - starting }
    }
    const sideOf = (team: LeagueTeam) => {
      const players = playersOf(team)
      const before = strength(players)
      return {
        players,
        after: (player: Player, gets: Player): Side => {
          const after = strength([...players.filter((one) => one !== player), gets])
          return {
            teamId: team.id,
            player,
            value: worth(player),
            starting: after.starting - before.starting,
            bench: after.bench - before.bench,
          }
        },
      }
    }

    const trader = sideOf(own)
    const rivals = league.teams.filter((team) => team !== own).map(sideOf)
    const pairs = rivals.flatMap((tradee) =>
      trader.players.flatMap((gives) =>
        tradee.players
          .filter((gets) => gets.position !== gives.position)
          .filter((gets) => {
            const gap = Math.abs(worth(gives) - worth(gets))
            return gap <= LARGEST_GAP * Math.max(worth(gives), worth(gets))
          })
          .map((gets) => ({ gets, gives, tradee })),
      ),
    )
    const ideas = pairs
      .map(({ gets, gives, tradee }): TradeIdea => {
        const sides = { trader: trader.after(gives, gets), tradee: tradee.after(gets, gives) }
        return { ...sides, rating: sides.trader.starting + sides.tradee.starting }
      })
      .filter((idea) => Math.min(idea.trader.starting, idea.tradee.starting) > 0)
      .sort((one, other) => other.rating - one.rating)
    return { ideas: ideas.slice(0, MOST_IDEAS), evaluated: pairs.length }
  }

  return (league: League, own: LeagueTeam) => {
    const advice = league.isDrafted ? advise(league, own) : { ideas: [], evaluated: 0 }
    given.set(`${league.id}/${own.id}`, advice)
    return { ...advice, given: [...given.values()] }
  }
}

export type TradeCoach = ReturnType<typeof createTradeCoach>
