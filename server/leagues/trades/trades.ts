/*
 * Keeps the trades of all leagues and moves each from offer to acceptance to its end. An accepted
 * trade waits for its review or, in a league without reviews, is carried out at once. Whatever the
 * way, a trade that takes effect passes through `carryOut`, which makes its checks before it
 * touches a roster and then closes the trade in the feed. Trades are immutable records in one
 * shared list, and a change swaps in a new record. Reviews don't end by themselves: a caller has
 * to ask `next` for the one due first and run it.
 */
import { DAY } from '@/util/durations'
import { range } from '@/util/values'
import { remember } from '../../season/collections'
import { nameOf } from '../../season/people'
import type { Season } from '../../season/types'
import { earliest } from '../due'
import { addNews, addNotice } from '../feed'
import { LeagueRuleError } from '../LeagueRuleError'
import { replaceRosters } from '../rosters/lineupsAhead'
import { isLocked } from '../rosters/locks'
import { refuseCrowded } from '../rosters/room'
import { findPlayer } from '../rosters/rosterChanges'
import { BENCH } from '../rosters/slots'
import { refuseToDrop } from '../rosters/undroppable'
import type { League, LeagueTeam, Roster, TradeSide } from '../types'
import { putOnWaivers } from '../waivers/waiverRuns'
import { refuseAgreement, refusePicks, refuseRepeated, reviewDaysOf } from './tradeRules'

/**
 * A record is never changed in place, so one that was read earlier can be out of date. Look it up
 * again by id before acting on it.
 */
export interface Trade {
  readonly id: string
  readonly leagueId: string
  /** `trader` made the offer, `tradee` has to answer it. */
  readonly trader: TradeSide
  readonly tradee: TradeSide
  readonly comments: string
  readonly proposedAt: number
  /**
   * `closed` is final and covers trades that were carried out, vetoed, withdrawn or impossible in
   * the end.
   */
  readonly status: 'proposed' | 'accepted' | 'closed'
  /** Null for offers and in leagues without reviews. */
  readonly reviewEndsAt: number | null
  readonly votedAgainstTeamIds: readonly string[]
}

/**
 * What the trade rules need to know. A stored `Trade` fits as well, so the same checks run on new
 * offers and on accepted trades.
 */
export type TradeOffer = Pick<Trade, 'comments' | 'tradee' | 'trader'>

/**
 * Only builds the error. Callers have to throw it.
 */
const refuse = (id: string, message: string) => new LeagueRuleError(id, message)

/** The trade with only those drops that really happened. */
const withDrops = ({ tradee, trader, ...trade }: Trade, dropped: readonly string[]): Trade => {
  const dropping = (side: TradeSide): TradeSide => ({
    ...side,
    dropPlayerIds: side.dropPlayerIds.filter((id) => dropped.includes(id)),
  })
  return { ...trade, tradee: dropping(tradee), trader: dropping(trader) }
}

export const createTrades = (season: Season, leagues: readonly League[]) => {
  // Closed trades stay in the list, which `history` and the numbering of new trades rely on.
  // Changes assign a new array, so a loop over an earlier one isn't disturbed.
  let trades: readonly Trade[] = []

  // Builds on the record passed in, not on the stored one. That is how `accept` saves the chosen
  // drops along with the status, but an outdated record would undo later changes.
  const replace = (trade: Trade, change: Partial<Trade>) => {
    trades = trades.map((one) => (one.id === trade.id ? { ...trade, ...change } : one))
  }
  // An unknown id, another league's trade and a trade in the wrong status all end in the same
  // error.
  const find = (league: League, tradeId: string, status: Trade['status']) => {
    const found = trades.find(({ id, leagueId }) => id === tradeId && leagueId === league.id)
    if (found?.status === status) return found
    throw refuse('tradeNotFound', 'This trade is no longer open.')
  }
  const teamIn = ({ teams }: League, teamId: string): LeagueTeam => {
    const team = teams.find(({ id }) => id === teamId)
    if (team) return team
    throw refuse('teamNotFound', 'This team isn’t in the league.')
  }

  /** The week in which the trade takes effect: the next one if any of its players is locked. */
  const firstWeek = (league: League, { tradee, trader }: TradeOffer, at: number) => {
    // Before the season starts, the trade counts from the league's first week.
    const week = Math.max(season.weekAt(at), league.calendar.startWeek)
    const playerIds = [trader, tradee].flatMap((side) => [...side.playerIds, ...side.dropPlayerIds])
    const hasBegun = playerIds.some((id) =>
      isLocked(season, league, findPlayer(season, id), week, at),
    )
    // One locked player delays the whole trade for both teams. In the last week this gives a week
    // after the season: with an end week of 17, a lock leads to 18, and `rostersAfter` then
    // refuses the trade.
    return hasBegun ? week + 1 : week
  }

  // Works on a copy, so a refusal leaves the team as it was. A player listed twice in `playerIds`
  // is refused too, as the first pass has removed him already.
  const rosterAfter = (team: LeagueTeam, gives: TradeSide, gets: TradeSide, before: Roster) => {
    const roster = { ...before }
    for (const playerId of gives.playerIds) {
      if (!roster[playerId]) {
        const name = nameOf(findPlayer(season, playerId))
        throw refuse('playerNotOwned', `${name} isn’t on ${team.name}.`)
      }
      delete roster[playerId]
    }
    // A player to be dropped may have left the team already.
    for (const playerId of gives.dropPlayerIds) delete roster[playerId]
    for (const playerId of gets.playerIds) roster[playerId] = BENCH
    return roster
  }

  /** Both teams' rosters after the trade, from its first week to the end of the season. */
  const rostersAfter = (league: League, offer: TradeOffer, at: number) => {
    // Changes nothing yet. Both teams are worked out from their present rosters, and a player has
    // to be on his team in each remaining week: if he leaves in week 12, a trade from week 9 is
    // refused.
    const { tradee, trader } = offer
    const weeks = range(firstWeek(league, offer, at), league.calendar.endWeek)
    if (weeks.length === 0) throw refuse('seasonOver', 'This league’s season is over.')
    for (const playerId of [...trader.dropPlayerIds, ...tradee.dropPlayerIds]) {
      refuseToDrop(league, findPlayer(season, playerId))
    }
    const after = (gives: TradeSide, gets: TradeSide) => {
      const team = teamIn(league, gives.teamId)
      const changed = remember((before: Roster) => rosterAfter(team, gives, gets, before))
      const rosters = weeks.map((week) => [week, changed(team.rosters[week] ?? {})] as const)
      return { team, rosters }
    }
    return { trader: after(trader, tradee), tradee: after(tradee, trader) }
  }
  type TeamAfter = ReturnType<typeof rostersAfter>['trader']

  // Takes a list so that an offer can be checked for the trader alone and an agreed trade for both
  // teams.
  const refuseWithoutRoom = (league: League, sides: readonly TeamAfter[]) => {
    for (const { rosters, team } of sides) refuseCrowded(league, rosters, `"${team.name}"`)
  }

  /** Closes a trade that took effect or was vetoed, and announces it in the feed. */
  const close = (league: League, trade: Trade, isVetoed: boolean, at: number) => {
    // Stores and announces the record as passed in, so callers first reduce its drops to those
    // that happened.
    const { tradee, trader } = trade
    replace(trade, { status: 'closed' })
    addNews(league, {
      kind: 'trade',
      at,
      week: season.weekAt(at),
      userId: teamIn(league, trader.teamId).ownerUserId,
      teamId: trader.teamId,
      playerIds: [trader, tradee].flatMap((side) => [...side.playerIds, ...side.dropPlayerIds]),
      trade: { tradee, trader, isVetoed },
    })
  }

  // Everything that can refuse the trade comes before `replaceRosters`, so a trade that fails a
  // rule leaves both teams untouched. The trade deadline isn't checked again here, which lets a
  // review run past it.
  const carryOut = (league: League, trade: Trade, at: number) => {
    const { tradee, trader } = trade
    const after = Object.values(rostersAfter(league, trade, at))
    refusePicks(season, league, trade)
    refuseWithoutRoom(league, after)
    // Has to be read before the rosters are replaced, because the dropped players are gone
    // afterwards. If a side drops A, B and C, but A has left the team and B is traded away, only C
    // goes on waivers.
    const dropped = [trader, tradee].flatMap(({ dropPlayerIds, playerIds, teamId }) => {
      const roster = teamIn(league, teamId).rosters[league.calendar.endWeek] ?? {}
      return dropPlayerIds.filter((id) => roster[id] && !playerIds.includes(id))
    })
    for (const { rosters, team } of after) replaceRosters(season, league, team, rosters, at)
    putOnWaivers(season, league, dropped, at)
    close(league, withDrops(trade, dropped), false, at)
  }

  // No drop took place, so both drop lists are emptied. As vetoed, the trade doesn't count towards
  // the season's trade limit.
  const stop = (league: League, trade: Trade, at: number) =>
    close(league, withDrops(trade, []), true, at)

  /** More than half of the other teams have to vote against a trade to stop it. */
  const isVotedDown = ({ teams }: League, { votedAgainstTeamIds }: Trade) =>
    votedAgainstTeamIds.length > (teams.length - 2) / 2

  // Posts a plain notice without the trade, so a trade that fell through doesn't use up the teams'
  // trade limit.
  const tellOfFailure = (league: League, { tradee, trader }: Trade, reason: string, at: number) => {
    const [first, second] = [trader, tradee].map(({ teamId }) => teamIn(league, teamId).name)
    const body = `The trade between "${first}" and "${second}" fell through. ${reason}`
    addNotice(season, league, body, at)
  }

  /** If the trade isn't possible any more, the feed says why. */
  const endReview = (league: League, trade: Trade, at: number) => {
    try {
      carryOut(league, trade, at)
    } catch (error) {
      // Only broken league rules end the trade quietly. Other errors are passed on and leave it
      // accepted.
      if (!(error instanceof LeagueRuleError)) throw error
      // Without closing it, `next` would keep returning this trade as due.
      replace(trade, { status: 'closed' })
      tellOfFailure(league, trade, error.message, at)
    }
  }

  const tradesIn = ({ id }: League, wanted: Trade['status']) =>
    trades.filter(({ leagueId, status }) => leagueId === id && status === wanted)

  return {
    of: (leagueId: string) =>
      trades.filter((trade) => trade.leagueId === leagueId && trade.status !== 'closed'),

    /** All trades that were ever proposed, also closed ones. */
    history: (leagueId: string) => trades.filter((trade) => trade.leagueId === leagueId),

    propose: (league: League, offer: TradeOffer, at = season.now()): Trade => {
      const { tradee, trader } = offer
      if (!league.isDrafted) throw refuse('notDrafted', 'You can trade players after the draft.')
      if (trader.teamId === tradee.teamId || !trader.playerIds.length || !tradee.playerIds.length) {
        throw refuse('tradeIncomplete', 'Choose at least one player from each team.')
      }
      // Compares with open offers only, so an offer that was rejected or withdrawn can be made
      // again.
      refuseRepeated(offer, tradesIn(league, 'proposed'))
      refuseAgreement(season, league, offer, tradesIn(league, 'accepted'), at)
      // The other team can make room when it accepts.
      refuseWithoutRoom(league, [rostersAfter(league, offer, at).trader])
      // The number counts the trades of all leagues. As none is ever removed, it isn't given out
      // twice: the third trade overall gets its league's id followed by `0003`.
      const trade: Trade = {
        ...offer,
        id: `${league.id}${String(trades.length + 1).padStart(4, '0')}`,
        leagueId: league.id,
        proposedAt: at,
        status: 'proposed',
        reviewEndsAt: null,
        votedAgainstTeamIds: [],
      }
      trades = [...trades, trade]
      return trade
    },

    accept: (
      league: League,
      tradeId: string,
      dropPlayerIds: readonly string[],
      at = season.now(),
    ) => {
      const trade = find(league, tradeId, 'proposed')
      // The trader named its drops with the offer. The other team names its own only now.
      const agreed = { ...trade, tradee: { ...trade.tradee, dropPlayerIds } }
      // Checked again, since the league may have changed since the offer. This trade must still be
      // `proposed` here, or its own players would count as promised.
      refuseAgreement(season, league, agreed, tradesIn(league, 'accepted'), at)
      const reviewDays = reviewDaysOf(league)
      // If this fails, the error goes to the caller and the offer stays open.
      if (reviewDays === 0) return carryOut(league, agreed, at)
      // The rosters are worked out only to refuse the trade early. They are worked out anew when
      // the review ends.
      refuseWithoutRoom(league, Object.values(rostersAfter(league, agreed, at)))
      const reviewEndsAt = at + reviewDays * DAY
      replace(agreed, { status: 'accepted', reviewEndsAt })
    },

    // Unlike at the end of a review, a broken rule is reported to the caller and the trade stays
    // under review.
    approve: (league: League, tradeId: string) =>
      carryOut(league, find(league, tradeId, 'accepted'), season.now()),

    veto: (league: League, tradeId: string, at = season.now()) =>
      stop(league, find(league, tradeId, 'accepted'), at),

    /** Rejects or cancels an offer. */
    withdraw: (league: League, tradeId: string) =>
      replace(find(league, tradeId, 'proposed'), { status: 'closed' }),

    /**
     * Ends the offers, trades under review and votes of a team without managers. The league hears of
     * the trades, on which the other team has counted.
     */
    endWith: (league: League, { id, name }: LeagueTeam) => {
      for (const trade of trades.filter(({ leagueId }) => leagueId === league.id)) {
        const { status, tradee, trader, votedAgainstTeamIds } = trade
        if (status === 'closed') continue
        // A trade between other teams goes on and only loses this team's vote: votes of A and B
        // become B alone when A leaves.
        if (![trader.teamId, tradee.teamId].includes(id)) {
          const votes = votedAgainstTeamIds.filter((teamId) => teamId !== id)
          replace(trade, { votedAgainstTeamIds: votes })
          continue
        }
        replace(trade, { status: 'closed' })
        // Offers that nobody had accepted end without a notice.
        if (status === 'accepted') {
          tellOfFailure(league, trade, `"${name}" no longer has a manager.`, season.now())
        }
      }
    },

    /** Stops the trade as soon as enough teams have voted against it. */
    voteAgainst: (
      league: League,
      tradeId: string,
      teamIds: readonly string[],
      at = season.now(),
    ) => {
      const trade = find(league, tradeId, 'accepted')
      // Several teams can vote in one call, but if one of them is part of the trade, none of the
      // votes count.
      const isPartOfIt = [trade.trader, trade.tradee].some(({ teamId }) => teamIds.includes(teamId))
      if (league.settings.tradeReviewType !== 'league' || isPartOfIt) {
        throw refuse('notAllowed', 'Your team can’t vote on this trade.')
      }
      // A team counts once however often it votes: A, then A and B, makes two votes.
      const votedAgainstTeamIds = [...new Set([...trade.votedAgainstTeamIds, ...teamIds])]
      const voted = { ...trade, votedAgainstTeamIds }
      if (isVotedDown(league, voted)) stop(league, voted, at)
      else replace(trade, { votedAgainstTeamIds })
    },

    /** Accepted trades happen now, because the league has given up reviews. */
    endReviews: (league: League) => {
      // Each trade ends on its own, so one that breaks a rule doesn't keep the others from being
      // carried out.
      for (const trade of tradesIn(league, 'accepted')) endReview(league, trade, season.now())
    },

    /** The accepted trade whose review ends first. */
    next: () =>
      earliest(
        trades.flatMap((trade) => {
          const league = leagues.find(({ id }) => id === trade.leagueId)
          const at = trade.reviewEndsAt
          if (!league || at === null || trade.status !== 'accepted') return []
          // Uses the moment the review ended, even if it's run later, so weeks and locks are
          // judged as of then. It holds the record as it is now, so ask `next` again after a
          // change.
          return [{ at, happen: () => endReview(league, trade, at) }]
        }),
      ),
  }
}

export type Trades = ReturnType<typeof createTrades>
