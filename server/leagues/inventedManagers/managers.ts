import { HOUR } from '@/util/durations'
import { DAYS, LAST_WEEK } from '../../season/calendar'
import { createRandom, type Random } from '../../season/random'
import type { Season, SeasonStart } from '../../season/types'
import { createAgenda, type Due, type Turn } from '../due'
import { LeagueRuleError } from '../LeagueRuleError'
import type { Scorebook } from '../scorebook'
import type { Trade, Trades } from '../trades/trades'
import type { FeedItem, League } from '../types'
import type { Waivers } from '../waivers/waivers'
import { createDealing } from './dealing'
import { createMoves } from './moves'
import { changeSetting } from './ruleChanges'
import { createTalk } from './talk'

interface World {
  readonly season: Season
  readonly scorebook: Scorebook
  readonly leagues: readonly League[]
  readonly trades: Trades
  readonly waivers: Waivers
  readonly seed: number
  /** Ids of managers who aren't real users. */
  readonly inventedUserIds: ReadonlySet<string>
}

type Deed =
  'changeSetting' | 'makeOffers' | 'talk' | 'voteOnTrades' | keyof ReturnType<typeof createMoves>

type Habit = readonly [
  day: SeasonStart['day'],
  from: number,
  until: number,
  chance: number,
  deed: Deed,
]

/** What happens in a league each week: between which hours, and how likely it is. */
const WEEK: readonly Habit[] = [
  ['Tuesday', 9, 12, 1, 'claimPlayers'],
  ['Tuesday', 12, 20, 0.4, 'changeSetting'],
  ['Tuesday', 18, 23, 1, 'talk'],
  ['Wednesday', 10, 17, 1, 'improveBench'],
  ['Wednesday', 17, 20, 0.5, 'trade'],
  ['Wednesday', 20, 23, 1, 'talk'],
  ['Thursday', 8, 11, 1, 'improveBench'],
  ['Thursday', 12, 12, 1, 'setLineups'],
  ['Thursday', 20, 23, 1, 'talk'],
  ['Friday', 12, 20, 1, 'improveBench'],
  ['Friday', 18, 23, 1, 'talk'],
  ['Saturday', 10, 20, 1, 'improveBench'],
  ['Saturday', 10, 22, 1, 'talk'],
  // On Sunday managers talk before the first games, and once during the late ones.
  ['Sunday', 10, 12, 1, 'talk'],
  ['Sunday', 17.6, 17.8, 1, 'talk'],
  ['Sunday', 21, 23, 1, 'improveBench'],
  ['Monday', 9, 17, 1, 'talk'],
  ['Tuesday', 18, 22, 0.6, 'makeOffers'],
  ['Friday', 9, 20, 0.6, 'makeOffers'],
  // Managers vote each day, so that there is a vote before any review ends.
  ...DAYS.map((day): Habit => [day, 20, 20, 1, 'voteOnTrades']),
]

/** Invented managers. What they do doesn't depend on when the leagues are read. */
export const createManagers = (world: World) => {
  const { season, leagues, seed, inventedUserIds } = world
  const openedAt = season.now()
  const talk = createTalk(season, world.scorebook, seed)
  const dealing = createDealing(world)
  const deeds: Readonly<Record<Deed, (turn: Turn) => readonly Due[]>> = {
    ...createMoves(world),
    changeSetting,
    // No offers in the weeks before the server's start, when users couldn't answer them.
    makeOffers: (turn) => (turn.at < openedAt ? [] : dealing.makeOffers(turn)),
    talk: talk.converse,
    voteOnTrades: dealing.voteOnTrades,
  }

  const { next: nextDeed, plan } = createAgenda()

  const turnIn = (league: League, at: number, week: number, random: Random): Turn => ({
    at,
    league,
    random,
    teams: league.teams.filter(({ ownerUserId }) => inventedUserIds.has(ownerUserId)),
    week,
    canRule: at < openedAt || league.managerUserIds.every((userId) => inventedUserIds.has(userId)),
  })

  /**
   * Leagues are active from their first to their last week. Before the draft managers only talk and
   * change rules.
   */
  const isPossible = (deed: Deed, { calendar, isDrafted }: League, week: number) =>
    isDrafted
      ? calendar.startWeek <= week && week <= calendar.endWeek
      : deed === 'talk' || deed === 'changeSetting'

  const act = (deed: Deed, turn: Turn) => {
    const { at, league, week } = turn
    if (!isPossible(deed, league, week)) return
    // For the weeks before the server's start, users' teams get lineups, too.
    const isForAll = deed === 'setLineups' && at < openedAt
    plan(...deeds[deed](isForAll ? { ...turn, teams: league.teams } : turn))
  }

  const planWeek = (week: number) => {
    const { startsAt } = season.week(week)
    const habitsOf = (league: League) =>
      WEEK.flatMap(([day, from, until, chance, deed], place): Due[] => {
        const random = createRandom(seed, league.id, week, place)
        const hours = DAYS.indexOf(day) * 24 + from + random.next() * (until - from)
        const at = startsAt + Math.round(hours * HOUR)
        if (!random.chance(chance)) return []
        return [{ at, happen: () => act(deed, turnIn(league, at, week, random)) }]
      })
    plan(...leagues.flatMap(habitsOf))
    if (week < LAST_WEEK) {
      const next = season.week(week + 1)
      plan({ at: next.startsAt, happen: () => planWeek(next.week) })
    }
  }
  planWeek(1)

  return {
    next: (): Due | undefined => {
      const deed = nextDeed()
      if (!deed) return undefined
      const happen = () => {
        try {
          deed.happen()
        } catch (error) {
          // The league's rules forbid the deed, so the manager skips it.
          if (!(error instanceof LeagueRuleError)) throw error
        }
      }
      return { at: deed.at, happen }
    },

    /** Invented managers reply to a user's message after a while. */
    answer: (league: League, message: FeedItem) => {
      const { at, id, userId, week } = message
      if (userId === null || inventedUserIds.has(userId)) return
      const random = createRandom(seed, 'answers to', id)
      plan(...talk.answer(turnIn(league, at, week, random), message))
    },

    /** The invented manager answers a user's offer. */
    answerOffer: (league: League, trade: Trade) => {
      const proposer = league.teams.find(({ id }) => id === trade.trader.teamId)
      if (!proposer || inventedUserIds.has(proposer.ownerUserId)) return
      const random = createRandom(seed, 'answer to offer', trade.id)
      const week = Math.max(season.weekAt(trade.proposedAt), league.calendar.startWeek)
      plan(...dealing.answerOffer(turnIn(league, trade.proposedAt, week, random), trade))
    },
  }
}

export type Managers = ReturnType<typeof createManagers>
