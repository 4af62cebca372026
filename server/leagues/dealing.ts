import { DAY, MINUTE } from '@/util/durations'
import type { Player, Season } from '../season/types'
import type { Due, Turn } from './due'
import { LeagueRuleError } from './LeagueRuleError'
import { roomFrom } from './rosterChanges'
import type { Scorebook } from './scorebook'
import { BENCH, RESERVE } from './slots'
import { createTradeEffects } from './tradeEffects'
import { findTradeIdeas, isFair, type TradeIdea, withoutRepeats } from './tradeIdeas'
import { hasLapsed } from './tradeRules'
import type { Trade, Trades } from './trades'
import type { LeagueTeam, TradeSide } from './types'
import { isKeptIn } from './undroppable'

const OFFERS = [
  'Helps us both, I think.',
  'I have too many of one kind, you of another.',
  'What do you say?',
  'Take your time. But not too much.',
]

/** How many somebody who plays has to answer at a time. */
const MOST_OFFERS = 3

/** What a pick is worth in points, for each round that it comes before another. */
const WORTH_OF_A_ROUND = 2

const roundsOf = ({ draftPicks }: TradeSide) =>
  draftPicks.reduce((sum, { round }) => sum + round, 0)

/** An idea of the coach's as the one side of an offer. */
export const offeredSide = ({ player, teamId }: TradeIdea['trader']): TradeSide => ({
  teamId,
  playerIds: [player.id],
  draftPicks: [],
  dropPlayerIds: [],
})

interface Books {
  readonly season: Season
  readonly scorebook: Scorebook
  readonly trades: Trades
}

/** How managers deal with those who play, and what they think of other people's trades. */
export const createDealing = ({ season, scorebook, trades }: Books) => {
  const effectsIn = createTradeEffects(season, scorebook)
  const playersIn = ({ playerIds }: TradeSide) => playerIds.flatMap((id) => season.player(id) ?? [])

  /** Whom the team can do without, to have room for everybody whom it gets. */
  const dropsFor = (turn: Turn, team: LeagueTeam, { tradee, trader }: Trade) => {
    const { league, week } = turn
    const roster = team.rosters[week] ?? {}
    const going = tradee.playerIds.filter((id) => roster[id] !== RESERVE)
    const tooMany = trader.playerIds.length - going.length - roomFrom(league, team, week)
    const { of: effectsOn, worth } = effectsIn(league, turn)
    const { after } = effectsOn(team)
    return Object.keys(roster)
      .filter((id) => roster[id] === BENCH && !tradee.playerIds.includes(id))
      .flatMap((id) => season.player(id) ?? [])
      .filter((player) => !isKeptIn(league, player))
      .map((player) => ({ player, cost: -Math.round(after([player], []).starting) }))
      .sort((one, other) => one.cost - other.cost || worth(one.player) - worth(other.player))
      .slice(0, Math.max(0, tooMany))
      .map(({ player }) => player)
  }

  const isGoodFor = (
    turn: Turn,
    team: LeagueTeam,
    { tradee, trader }: Trade,
    drops: readonly Player[],
  ) => {
    const gives = [...playersIn(tradee), ...drops]
    const { bench, starting } = effectsIn(turn.league, turn)
      .of(team)
      .after(gives, playersIn(trader))
    const picks = (roundsOf(tradee) - roundsOf(trader)) * WORTH_OF_A_ROUND
    const gain = Math.round((starting + picks) * 100)
    return gain > 0 || (gain === 0 && bench > 0)
  }

  const decide = (turn: Turn, team: LeagueTeam, trade: Trade) => {
    const drops = dropsFor(turn, team, trade)
    try {
      if (isGoodFor(turn, team, trade, drops)) {
        const dropPlayerIds = drops.map(({ id }) => id)
        return trades.accept(turn.league, trade.id, dropPlayerIds, turn.at)
      }
    } catch (error) {
      // What the league doesn't allow is turned down, or the other side would wait for ever.
      if (!(error instanceof LeagueRuleError)) throw error
    }
    trades.withdraw(turn.league, trade.id)
  }

  return {
    /** Somebody who plays hears within a minute what the other manager makes of his offer. */
    answerOffer: (turn: Turn, trade: Trade): Due[] => {
      const team = turn.teams.find(({ id }) => id === trade.tradee.teamId)
      if (!team) return []
      // He can still think better of it.
      const at = turn.at + Math.round((0.5 + turn.random.next() / 2) * MINUTE)
      return [{ at, happen: () => decide({ ...turn, at }, team, trade) }]
    },

    /** To everybody who plays, unless he has enough to think about. It stands for some days. */
    makeOffers: (turn: Turn): Due[] => {
      const { at, league, random, teams, week } = turn
      const open = trades
        .of(league.id)
        .filter((trade) => trade.status === 'proposed' && !hasLapsed(league, trade))
      const playing = league.teams.filter((team) => team.ownerUserId && !teams.includes(team))
      return playing.flatMap((own) => {
        const waiting = open.filter(({ tradee }) => tradee.teamId === own.id)
        if (waiting.length >= MOST_OFFERS) return []
        const { ideas } = findTradeIdeas(effectsIn, league, own, { at, partners: teams, week })
        const [idea] = random.shuffle(withoutRepeats(ideas))
        if (!idea) return []
        const [trader, tradee] = [offeredSide(idea.tradee), offeredSide(idea.trader)]
        const { id } = trades.propose(league, { comments: random.pick(OFFERS), trader, tradee }, at)
        return [{ at: at + 3 * DAY, happen: () => trades.withdraw(league, id) }]
      })
    },

    /** Where the league votes, most are against a trade that robs one side. */
    voteOnTrades: (turn: Turn): Due[] => {
      const { league, random, teams } = turn
      if (league.settings.tradeReviewType !== 'league') return []
      const { worth } = effectsIn(league, turn)
      const worthOf = (side: TradeSide) =>
        playersIn(side).reduce((sum, player) => sum + worth(player), 0)
      for (const { id, status, tradee, trader, votedAgainstTeamIds } of trades.of(league.id)) {
        if (status !== 'accepted' || isFair(worthOf(trader), worthOf(tradee))) continue
        for (const team of teams) {
          const hasNoVote = [tradee.teamId, trader.teamId, ...votedAgainstTeamIds].includes(team.id)
          if (!hasNoVote && random.chance(0.8)) trades.voteAgainst(league, id, team.id)
        }
      }
      return []
    },
  }
}
