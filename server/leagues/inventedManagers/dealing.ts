import { DAY, MINUTE } from '@/util/durations'
import type { Player, Season } from '../../season/types'
import type { Due, Turn } from '../due'
import { LeagueRuleError } from '../LeagueRuleError'
import { roomFrom } from '../rosters/room'
import { BENCH, RESERVE } from '../rosters/slots'
import { isKeptIn } from '../rosters/undroppable'
import type { Scorebook } from '../scorebook'
import { createTradeEffects } from '../trades/tradeEffects'
import { findTradeIdeas, isFair, type TradeIdea, withoutRepeats } from '../trades/tradeIdeas'
import { hasLapsed, promisedIn } from '../trades/tradeRules'
import type { Trade, Trades } from '../trades/trades'
import type { LeagueTeam, TradeSide } from '../types'

const OFFERS = [
  'I think this helps us both.',
  'We each have extra players the other could use.',
  'What do you think?',
  'Take your time. Just not too much.',
]

/** Invented managers make no more offers to a user who has this many open ones. */
const MOST_OFFERS = 3

/** A draft pick is worth this many points more than one a round later. */
const WORTH_OF_A_ROUND = 2

const roundsOf = ({ draftPicks }: TradeSide) =>
  draftPicks.reduce((sum, { round }) => sum + round, 0)

/** Turns a side of a trade idea into a side of an offer. */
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

/** How invented managers answer and make trade offers, and how they vote on trades. */
export const createDealing = ({ season, scorebook, trades }: Books) => {
  const effectsIn = createTradeEffects(season, scorebook)
  const playersIn = ({ playerIds }: TradeSide) => playerIds.flatMap((id) => season.player(id) ?? [])

  /** Players whom the team would drop to make room for the trade, the least useful first. */
  const dropsFor = (turn: Turn, team: LeagueTeam, { tradee, trader }: Trade) => {
    const { league, week } = turn
    const roster = team.rosters[week] ?? {}
    const going = tradee.playerIds.filter((id) => roster[id] !== RESERVE)
    const tooMany = trader.playerIds.length - going.length - roomFrom(league, team, week)
    const { of: effectsOn, worth } = effectsIn(league, turn)
    const { after } = effectsOn(team)
    const leaving = [...tradee.playerIds, ...promisedIn(trades.of(league.id))]
    return Object.keys(roster)
      .filter((id) => roster[id] === BENCH && !leaving.includes(id))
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
      // The offer is rejected if the league doesn't allow the trade; otherwise it would stay open
      // for ever.
      if (!(error instanceof LeagueRuleError)) throw error
    }
    trades.withdraw(turn.league, trade.id)
  }

  return {
    /** The invented manager answers within a minute. */
    answerOffer: (turn: Turn, trade: Trade): Due[] => {
      const team = turn.teams.find(({ id }) => id === trade.tradee.teamId)
      if (!team) return []
      // The user has at least half a minute to cancel the offer.
      const at = turn.at + Math.round((0.5 + turn.random.next() / 2) * MINUTE)
      return [{ at, happen: () => decide({ ...turn, at }, team, trade) }]
    },

    /** Offers a trade to each user who has few open offers, and withdraws it after three days. */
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

    /** In leagues that vote on trades, most invented managers vote against unfair ones. */
    voteOnTrades: (turn: Turn): Due[] => {
      const { league, random, teams } = turn
      if (league.settings.tradeReviewType !== 'league') return []
      const { worth } = effectsIn(league, turn)
      const worthOf = (side: TradeSide) =>
        playersIn(side).reduce((sum, player) => sum + worth(player), 0)
      for (const { id, status, tradee, trader, votedAgainstTeamIds } of trades.of(league.id)) {
        if (status !== 'accepted' || isFair(worthOf(trader), worthOf(tradee))) continue
        const withoutVote = [tradee.teamId, trader.teamId, ...votedAgainstTeamIds]
        const against = teams
          .map((team) => team.id)
          .filter((teamId) => !withoutVote.includes(teamId) && random.chance(0.8))
        trades.voteAgainst(league, id, against, turn.at)
      }
      return []
    },
  }
}
