import type { Player } from '../../season/types'
import type { Effect } from '../rosters/lineupEffects'
import type { League, LeagueTeam } from '../types'
import type { TradeEffects } from './tradeEffects'

interface OfferedPlayer {
  readonly teamId: string
  readonly player: Player
  /** Projected points of `player` until the end of the league's season. */
  readonly points: number
}

interface Side extends Effect, OfferedPlayer {
  /** Points that the other team gains with `player`. Those of its bench count only in part. */
  readonly value: number
}

/** A trade of one player for another that helps both teams. */
export interface TradeIdea {
  /** Depends only on the teams and the players. */
  readonly id: string
  readonly trader: Side
  readonly tradee: Side
  /** Points that both lineups gain together. */
  readonly rating: number
}

/** Values can differ by up to a quarter. */
export const isFair = (one: number, other: number) =>
  Math.abs(one - other) <= 0.25 * Math.max(one, other)

const MOST_IDEAS = 5

/** In points, for the rest of the season; smaller gains don't count. */
const LEAST_GAIN = 1

/** Bench points count less than those of the lineup. */
const SHARE_OF_BENCH = 0.1

const tradeValueOf = ({ bench, starting }: Effect) => starting + SHARE_OF_BENCH * bench

export const isGain = (effect: Effect) =>
  Math.min(effect.starting, tradeValueOf(effect)) >= LEAST_GAIN

interface Swap {
  readonly id: string
  readonly trader: OfferedPlayer
  readonly tradee: OfferedPlayer
}

/** An idea for this swap; none if one of the teams gains too little. */
export const judgeSwap = (
  { id, tradee, trader }: Swap,
  ours: Effect,
  theirs: Effect,
): TradeIdea[] => {
  if (!isGain(ours) || !isGain(theirs)) return []
  return [
    {
      id,
      trader: { ...trader, ...ours, value: tradeValueOf(theirs) },
      tradee: { ...tradee, ...theirs, value: tradeValueOf(ours) },
      rating: ours.starting + theirs.starting,
    },
  ]
}

interface Search {
  readonly partners?: readonly LeagueTeam[]
  readonly week: number
  readonly at: number
}

const lesserGain = ({ tradee, trader }: TradeIdea) => Math.min(trader.starting, tradee.starting)

export const mostHelpfulFirst = (one: TradeIdea, other: TradeIdea) =>
  lesserGain(other) - lesserGain(one)

/** The first ideas in which no player is asked for twice or offered more than twice. */
export const withoutRepeats = (ideas: readonly TradeIdea[]) => {
  const named: Player[] = []
  const different = ideas.filter(({ tradee, trader }) => {
    const timesGiven = named.filter((player) => player === trader.player).length
    if (named.includes(tradee.player) || timesGiven > 1) return false
    return named.push(tradee.player, trader.player)
  })
  return different.slice(0, MOST_IDEAS)
}

/** Trades that improve both lineups, the best first. */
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
      if (!isGain(ours)) return []
      const swap = {
        id: [own.id, gives.id, team.id, gets.id].join('-'),
        trader: { teamId: own.id, player: gives, points: worth(gives) },
        tradee: { teamId: team.id, player: gets, points: worth(gets) },
      }
      return judgeSwap(swap, ours, tradee.after([gets], [gives]))
    })
    .sort(mostHelpfulFirst)
  return { ideas, evaluated: pairs.length }
}
