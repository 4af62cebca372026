import type { Player } from '../season/types'
import type { Effect, TradeEffects } from './tradeEffects'
import type { League, LeagueTeam } from './types'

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

/** Nobody gives somebody for what is worth much less. */
export const isFair = (one: number, other: number) =>
  Math.abs(one - other) <= 0.25 * Math.max(one, other)

const MOST_IDEAS = 5

/** Looks for trades that make two lineups better, the best first. */
export const findTradeIdeas = (
  effectsIn: TradeEffects,
  league: League,
  own: LeagueTeam,
  { partners = league.teams, week }: { partners?: readonly LeagueTeam[]; week: number },
) => {
  const { of: effectsOn, worth } = effectsIn(league, week)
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
      if (ours.starting <= 0) return []
      const theirs = tradee.after([gets], [gives])
      if (theirs.starting <= 0) return []
      return [
        {
          trader: { ...ours, teamId: own.id, player: gives, value: worth(gives) },
          tradee: { ...theirs, teamId: team.id, player: gets, value: worth(gets) },
          rating: ours.starting + theirs.starting,
        },
      ]
    })
    .sort((one, other) => other.rating - one.rating)
  return { ideas: ideas.slice(0, MOST_IDEAS), evaluated: pairs.length }
}
