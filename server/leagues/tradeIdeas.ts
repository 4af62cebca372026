import type { Player } from '../season/types'
import type { Effect } from './lineupEffects'
import type { TradeEffects } from './tradeEffects'
import type { League, LeagueTeam } from './types'

interface Side extends Effect {
  readonly teamId: string
  readonly player: Player
  /** What the player whom it gives should bring until the league's end. */
  readonly value: number
}

/** One player for another, to the good of both teams. */
export interface TradeIdea {
  /** Stays the same while the players stay in their teams. */
  readonly id: string
  readonly trader: Side
  readonly tradee: Side
  /** The higher, the more both gain. */
  readonly rating: number
}

/** Nobody gives somebody for what is worth much less. */
export const isFair = (one: number, other: number) =>
  Math.abs(one - other) <= 0.25 * Math.max(one, other)

const MOST_IDEAS = 5

/** Less than a point in all the weeks that are left is no help. */
const LEAST_GAIN = 1

interface Search {
  readonly partners?: readonly LeagueTeam[]
  readonly week: number
  readonly at: number
}

const lesserGain = ({ tradee, trader }: TradeIdea) => Math.min(trader.starting, tradee.starting)

/** The first ones in which nobody is asked for twice, nor offered more than twice. */
export const withoutRepeats = (ideas: readonly TradeIdea[]) => {
  const named: Player[] = []
  const different = ideas.filter(({ tradee, trader }) => {
    const timesGiven = named.filter((player) => player === trader.player).length
    if (named.includes(tradee.player) || timesGiven > 1) return false
    return named.push(tradee.player, trader.player)
  })
  return different.slice(0, MOST_IDEAS)
}

/** Looks for trades that make two lineups better, the best first. */
export const findTradeIdeas = (
  effectsIn: TradeEffects,
  league: League,
  own: LeagueTeam,
  { partners = league.teams, ...when }: Search,
) => {
  const { of: effectsOn, worth } = effectsIn(league, when)
  const trader = effectsOn(own)
  const pairs = partners
    .filter((team) => team !== own)
    .flatMap((team) => {
      const tradee = effectsOn(team)
      return trader.tradable.flatMap((gives) =>
        tradee.tradable
          .filter((gets) => gets.position !== gives.position && isFair(worth(gives), worth(gets)))
          .map((gets) => ({ gets, gives, team, tradee })),
      )
    })
  const ideas = pairs
    .flatMap(({ gets, gives, team, tradee }): TradeIdea[] => {
      const ours = trader.after([gives], [gets])
      if (ours.starting < LEAST_GAIN) return []
      const theirs = tradee.after([gets], [gives])
      if (theirs.starting < LEAST_GAIN) return []
      return [
        {
          id: [own.id, gives.id, team.id, gets.id].join('-'),
          trader: { ...ours, teamId: own.id, player: gives, value: worth(gives) },
          tradee: { ...theirs, teamId: team.id, player: gets, value: worth(gets) },
          rating: ours.starting + theirs.starting,
        },
      ]
    })
    .sort((one, other) => lesserGain(other) - lesserGain(one))
  return { ideas, evaluated: pairs.length }
}
