import type { Player, Season } from '../../season/types'
import { offeredSide } from '../inventedManagers/dealing'
import { LeagueRuleError } from '../LeagueRuleError'
import { MAIN_USER, TRADER } from '../owners'
import { roomIn } from '../rosters/room'
import type { Scorebook } from '../scorebook'
import type { League, LeagueTeam, TradeSide } from '../types'
import { swapPicks } from './draftPicks'
import { createTradeEffects } from './tradeEffects'
import { findTradeIdeas } from './tradeIdeas'
import { idsIn, reviewDaysOf } from './tradeRules'
import type { TradeOffer, Trades } from './trades'

interface Market {
  readonly season: Season
  readonly scorebook: Scorebook
  readonly leagues: readonly League[]
  readonly trades: Trades
}

const isPlayed = ({ phase }: League) => phase === 'inseason' || phase === 'playoffs'

/**
 * Makes trades when the server starts, in one league of `MAIN_USER` and in those of `TRADER`. In
 * each, the user gets two offers, and has to drop a player to accept the second. If the league
 * reviews trades, one between other teams can still be vetoed.
 */
export const openTrades = ({ season, scorebook, leagues, trades }: Market) => {
  const effectsIn = createTradeEffects(season, scorebook)
  const week = season.currentWeek()
  const now = { at: season.now(), week }

  const offer = (
    league: League,
    sides: Pick<TradeOffer, 'tradee' | 'trader'>,
    comments: string,
  ) => {
    try {
      return trades.propose(league, { ...sides, comments })
    } catch (error) {
      // For example, teams can't trade any more in a league's last days.
      if (!(error instanceof LeagueRuleError)) throw error
      return undefined
    }
  }

  /** Players whom the team can trade and who aren't part of another trade. */
  const freeIn = (league: League, team: LeagueTeam) => {
    const named = trades.of(league.id).flatMap(idsIn)
    return effectsIn(league, now)
      .of(team)
      .tradable.filter(({ id }) => !named.includes(id))
  }

  /** The two players of these teams whose values are closest. */
  const evenSwap = (league: League, own: LeagueTeam, partner: LeagueTeam) => {
    const { worth } = effectsIn(league, now)
    const theirs = freeIn(league, partner)
    const [swap] = freeIn(league, own)
      .flatMap((gives) => theirs.map((gets) => ({ gets, gives })))
      .map((pair) => ({ ...pair, gap: Math.abs(worth(pair.gives) - worth(pair.gets)) }))
      .sort((one, other) => one.gap - other.gap)
    const sideOf = ({ id: teamId }: LeagueTeam, player: Player | undefined): TradeSide => ({
      teamId,
      playerIds: player ? [player.id] : [],
      draftPicks: [],
      dropPlayerIds: [],
    })
    return { trader: sideOf(partner, swap?.gets), tradee: sideOf(own, swap?.gives) }
  }

  /** A trade with so many players for one that the team has to drop somebody. */
  const crowdingSwap = (league: League, own: LeagueTeam, partner: LeagueTeam) => {
    const { trader, tradee } = evenSwap(league, own, partner)
    const { worth } = effectsIn(league, now)
    const more = freeIn(league, partner)
      .filter(({ id }) => !trader.playerIds.includes(id))
      .sort((one, other) => worth(one) - worth(other))
      .slice(0, roomIn(league, own.rosters[week] ?? {}) + 1)
      .map(({ id }) => id)
    return { trader: { ...trader, playerIds: [...trader.playerIds, ...more] }, tradee }
  }

  const open = (league: League, own: LeagueTeam) => {
    const others = league.teams.filter((team) => team !== own)
    // Each trade has other partners, so that no player is in two trades. Only a few teams are
    // compared, to save time.
    const [dealer, ...dealers] = others.slice(0, 3)
    const [first, ...more] = others.slice(3, 6)
    const last = others.at(-1)
    if (!dealer || !dealers[0] || !first || !last) return
    const bestFor = (team: LeagueTeam, partners: readonly [LeagueTeam, ...LeagueTeam[]]) => {
      const [idea] = findTradeIdeas(effectsIn, league, team, { partners, ...now }).ideas
      return idea
        ? { trader: offeredSide(idea.tradee), tradee: offeredSide(idea.trader) }
        : evenSwap(league, team, partners[0])
    }

    if (reviewDaysOf(league) > 0) {
      const deal = bestFor(dealer, [dealers[0], ...dealers.slice(1)])
      const agreed = offer(league, deal, 'My bench, your lineup?')
      if (agreed) trades.accept(league, agreed.id, [])
    }
    const wish = bestFor(own, [first, ...more])
    const picks = swapPicks(season, league, [wish.trader.teamId, own.id], 3)
    const withPicks = (side: TradeSide) => ({ ...side, draftPicks: picks[side.teamId] ?? [] })
    const sides = { trader: withPicks(wish.trader), tradee: withPicks(wish.tradee) }
    offer(league, sides, 'You’re thin at this position, and I’m not.')
    offer(league, crowdingSwap(league, own, last), 'Trading depth for a star.')
  }

  const ownIn = ({ teams }: League, userId: string) =>
    teams.find(({ ownerUserId }) => ownerUserId === userId)
  const played = leagues.filter(isPlayed)
  // Only one of the main user's leagues gets trades.
  const busiest = played.find((league) => ownIn(league, MAIN_USER.userId))
  for (const league of played) {
    const own = ownIn(league, league === busiest ? MAIN_USER.userId : TRADER.userId)
    if (own) open(league, own)
  }
}
