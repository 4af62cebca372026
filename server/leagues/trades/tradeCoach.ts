import { remember } from '../../season/collections'
import type { Player, Season } from '../../season/types'
import { offeredSide } from '../inventedManagers/dealing'
import { LeagueRuleError } from '../LeagueRuleError'
import { isLocked } from '../rosters/locks'
import { createWeeklyEffects } from '../rosters/weeklyEffects'
import type { Scorebook } from '../scorebook'
import type { League, LeagueTeam } from '../types'
import { createTradeEffects } from './tradeEffects'
import {
  findTradeIdeas,
  isGain,
  judgeSwap,
  mostHelpfulFirst,
  type TradeIdea,
  withoutRepeats,
} from './tradeIdeas'
import { refuseAgreement } from './tradeRules'
import type { Trades } from './trades'

interface When {
  readonly at: number
  readonly week: number
}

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

  /** Measures the ideas week by week. That takes too long for all possible trades. */
  const measure = (league: League, ideas: readonly TradeIdea[], { at, week }: When) => {
    const effectsFrom = remember((first: number) =>
      remember((team: LeagueTeam) => {
        const weeks = [first, league.calendar.endWeek] as const
        const effectOf = createWeeklyEffects(season, scorebook, league, team, weeks)
        return remember((add: Player) => effectOf(add, at))
      }),
    )
    return ideas
      .flatMap((idea) => {
        const sides = [idea.trader, idea.tradee]
        // A trade with a locked player takes effect in the next week.
        const hasBegun = sides.some(({ player }) => isLocked(season, league, player, week, at))
        const effectsOn = effectsFrom(hasBegun ? week + 1 : week)
        const effectOn = ({ player, teamId }: TradeIdea['trader'], gets: Player) => {
          const team = league.teams.find(({ id }) => id === teamId)
          return team && effectsOn(team)(gets)(player)
        }
        const ours = effectOn(idea.trader, idea.tradee.player)
        const theirs = ours && isGain(ours) && effectOn(idea.tradee, idea.trader.player)
        return theirs ? judgeSwap(idea, ours, theirs) : []
      })
      .sort(mostHelpfulFirst)
  }

  return (league: League, own: LeagueTeam) => {
    const week = Math.max(season.currentWeek(), league.calendar.startWeek)
    const when = { at: season.now(), week }
    const { evaluated, ideas: all } = findTradeIdeas(effectsIn, league, own, when)
    const allowed = all.filter((idea) => !isForbidden(league, idea))
    const found = measure(league, allowed, when)
    const key = `${league.id}/${own.id}`
    const before = told.get(key) ?? { ids: [], week }
    // Ideas also keep their order, so that they don't change places when they load again.
    const standing = before.ids.flatMap((id) => found.find((idea) => idea.id === id) ?? [])
    const kept = before.week === week ? standing : standing.slice(0, KEPT)
    const fresh = found.filter((idea) => !standing.includes(idea))
    const ideas = withoutRepeats([...kept, ...fresh, ...standing])
    told.set(key, { ids: ideas.map(({ id }) => id), week })
    return { evaluated, found, ideas }
  }
}

export type TradeCoach = ReturnType<typeof createTradeCoach>
