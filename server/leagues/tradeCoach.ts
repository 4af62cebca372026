import type { Season } from '../season/types'
import type { Scorebook } from './scorebook'
import { createTradeEffects } from './tradeEffects'
import { findTradeIdeas } from './tradeIdeas'
import type { League, LeagueTeam } from './types'

type Advice = ReturnType<typeof findTradeIdeas>

/** Suggests trades to a team, and counts what it has suggested to all of them. */
export const createTradeCoach = (season: Season, scorebook: Scorebook) => {
  const effectsIn = createTradeEffects(season, scorebook)
  const given = new Map<string, { advice: Advice; basis: string }>()

  return (league: League, own: LeagueTeam) => {
    const week = Math.max(season.currentWeek(), league.calendar.startWeek)
    const rosters = league.teams.map(({ rosters }) => rosters[week] ?? {})
    // The same question comes twice in a row, and the answer follows from nothing else.
    const basis = JSON.stringify([week, league.scoring, rosters])
    const key = `${league.id}/${own.id}`
    const held = given.get(key)
    const advice =
      held?.basis === basis ? held.advice : findTradeIdeas(effectsIn, league, own, { week })
    given.set(key, { advice, basis })
    return { ...advice, given: [...given.values()].map((one) => one.advice) }
  }
}

export type TradeCoach = ReturnType<typeof createTradeCoach>
