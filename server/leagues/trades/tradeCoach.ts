import type { Season } from '../../season/types'
import { offeredSide } from '../inventedManagers/dealing'
import { LeagueRuleError } from '../LeagueRuleError'
import type { Scorebook } from '../scorebook'
import type { League, LeagueTeam } from '../types'
import { createTradeEffects } from './tradeEffects'
import { findTradeIdeas, type TradeIdea, withoutRepeats } from './tradeIdeas'
import { refuseAgreement } from './tradeRules'
import type { Trades } from './trades'

/** How many of last week's ideas are suggested again. */
const KEPT = 2

/** Suggests trades. Each stays for the week, as long as it's allowed and helps both teams. */
export const createTradeCoach = (
  season: Season,
  scorebook: Scorebook,
  trades: Pick<Trades, 'of'>,
) => {
  const effectsIn = createTradeEffects(season, scorebook)
  const told = new Map<string, { readonly week: number; readonly ids: readonly string[] }>()

  /** Whether the league forbids the trade, for example after the trade deadline. */
  const isForbidden = (league: League, { tradee, trader }: TradeIdea) => {
    const offer = { comments: '', tradee: offeredSide(tradee), trader: offeredSide(trader) }
    const underReview = trades.of(league.id).filter(({ status }) => status === 'accepted')
    try {
      refuseAgreement(season, league, offer, underReview, season.now())
      return false
    } catch (error) {
      if (error instanceof LeagueRuleError) return true
      throw error
    }
  }

  return (league: League, own: LeagueTeam) => {
    const week = Math.max(season.currentWeek(), league.calendar.startWeek)
    const when = { at: season.now(), week }
    const { evaluated, ideas: all } = findTradeIdeas(effectsIn, league, own, when)
    const found = all.filter((idea) => !isForbidden(league, idea))
    const key = `${league.id}/${own.id}`
    const before = told.get(key) ?? { ids: [], week }
    const isKnown = ({ id }: { readonly id: string }) => before.ids.includes(id)
    const standing = found.filter(isKnown)
    const kept = before.week === week ? standing : standing.slice(0, KEPT)
    const fresh = found.filter((idea) => !isKnown(idea))
    const ideas = withoutRepeats([...kept, ...fresh])
    told.set(key, { ids: ideas.map(({ id }) => id), week })
    return { evaluated, found, ideas }
  }
}

export type TradeCoach = ReturnType<typeof createTradeCoach>
