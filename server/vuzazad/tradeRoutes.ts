/*
 * Lists a league's trades and handles each step of one: proposing, accepting, rejecting,
 * canceling, voting, approving and vetoing. A route pairs a change in `leagues` with a `Shown`
 * filter; `changing` runs the change first and `tradesReply` then builds the list from the new
 * state. The rules of trading are left to `leagues`. Here the fields are read, draft picks are
 * looked up, and the reply is given the records of the players its trades name.
 */
import { DAY } from '@/util/durations'
import { RequestError } from '../http/RequestError'
import type { Trade } from '../leagues/trades/trades'
import type { TradeSide } from '../leagues/types'
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'
import { projectedLeagueRecord, userRecords } from './leagueRecords'
import { createFigures } from './playerFigures'
import { leaguePlayerRecord, playerRecords } from './playerRecords'
import { leagueOfMember, managedTeamOf, teamActOf } from './rights'

/**
 * `reviewEndDate` is sent only for a trade with a review end, and a day early: a review that ends
 * on Thursday at 10:00 is sent as Wednesday at 10:00.
 */
const tradeRecord = (trade: Trade) => ({
  tradeId: trade.id,
  status: trade.status,
  traderTeamId: trade.trader.teamId,
  tradeeTeamId: trade.tradee.teamId,
  traderPlayerIds: trade.trader.playerIds,
  tradeePlayerIds: trade.tradee.playerIds,
  traderDraftPicks: trade.trader.draftPicks,
  tradeeDraftPicks: trade.tradee.draftPicks,
  traderComments: trade.comments,
  proposedTimestamp: new Date(trade.proposedAt).toISOString(),
  // The app shows the day after this date. It has a time so that the day is right in all time
  // zones.
  ...(trade.reviewEndsAt && {
    reviewEndDate: new Date(trade.reviewEndsAt - DAY).toISOString(),
  }),
  votedAgainstTeamIds: trade.votedAgainstTeamIds,
})

/**
 * Decides whether a trade is in the reply. `ownTeamId` is undefined for a member without a team,
 * who then sees no offers.
 */
type Shown = (trade: Trade, ownTeamId: string | undefined) => boolean

const isAccepted: Shown = ({ status }) => status === 'accepted'

/** Until an offer is accepted, only its two teams can see it. */
const isOwnOffer: Shown = ({ status, tradee, trader }, teamId) =>
  status === 'proposed' && [trader.teamId, tradee.teamId].includes(teamId ?? '')

/**
 * For replies after accepting or rejecting: an accepted trade has left the offers, and the team's
 * other offers are still open.
 */
const isEither: Shown = (trade, teamId) => isAccepted(trade, teamId) || isOwnOffer(trade, teamId)

/**
 * `alsoNamed` adds players who aren't in any trade shown but whose records the client needs.
 */
const tradesReply = (call: GameCall, isShown: Shown, alsoNamed: readonly string[] = []) => {
  const { leagues, season } = call
  const league = leagueOfMember(call)
  // The user's own team, whatever `teamId` the request contains.
  const own = leagues.teamOf(league.id, call.user().userId)
  const trades = leagues.trades(league.id).filter((trade) => isShown(trade, own?.id))
  const traded = trades.flatMap(({ tradee, trader }) => [...trader.playerIds, ...tradee.playerIds])
  // A player can be in several offers at once, and needs one record.
  const playerIds = [...new Set([...traded, ...alsoNamed])]
  const week = season.currentWeek()
  // Created once for the whole reply and then asked for each player's rank.
  const figures = createFigures(call, league)
  const more = {
    trades: Object.fromEntries(trades.map((trade) => [trade.id, tradeRecord(trade)])),
    players: Object.fromEntries(
      playerIds.map((id) => [
        id,
        { ...leaguePlayerRecord(call, league, id, week), ...figures.seasonRank(id) },
      ]),
    ),
  }
  return envelope(
    season,
    {
      leagues: { [league.id]: projectedLeagueRecord(call, league, more) },
      players: playerRecords(call, playerIds),
    },
    { users: userRecords(call, [league]), results: { status: 'success' } },
  )
}

/** The reply includes the players of the trade coach's ideas, which the coach only names by id. */
const proposed = (call: GameCall) => {
  // Stricter than the other lists, which ask only for a member of the league: this one needs a
  // manager of the team.
  const { league, team } = managedTeamOf(call)
  const { ideas } = call.leagues.tradeAdvice(league.id, team.id)
  const players = ideas.flatMap(({ tradee, trader }) => [tradee.player.id, trader.player.id])
  return tradesReply(call, isOwnOffer, players)
}

/**
 * Makes a handler that only reads, with the filter fixed in the route table.
 */
const listing = (isShown: Shown) => (call: GameCall) => tradesReply(call, isShown)

/** Changes a trade and replies with the current trades. */
const changing = (isShown: Shown, change: (call: GameCall) => void) => (call: GameCall) => {
  // Has to come first. If the change throws, no list is sent; if it succeeds, the list already
  // shows it.
  change(call)
  return tradesReply(call, isShown)
}

const draftPicksIn = ({ fields, leagues }: GameCall, name: string): TradeSide['draftPicks'] => {
  // The picks of all teams in one list, since an id alone doesn't say which team has it.
  const known = Object.values(leagues.draftPicks(fields.text('leagueId'))).flat()
  // An id sent twice counts once. An unknown one refuses the whole request, and `name` tells the
  // client which of the two fields was wrong.
  return [...new Set(fields.list(name))].map((id) => {
    const pick = known.find((one) => one.id === id)
    if (pick) return pick
    throw new RequestError(400, 'draftPickNotFound', 'This league has no such draft pick.', name)
  })
}

/**
 * The proposing team is both the one that acts and the `trader` side. The tradee's drops are empty
 * at this stage, as they are sent with the acceptance.
 */
const propose = (call: GameCall) => {
  const { fields, leagues, user } = call
  const [traderTeamId, tradeeTeamId] = [fields.text('traderTeamId'), fields.text('tradeeTeamId')]
  leagues.proposeTrade({
    leagueId: fields.text('leagueId'),
    teamId: traderTeamId,
    userId: user().userId,
    comments: fields.maybe('traderComments') ?? '',
    trader: {
      teamId: traderTeamId,
      playerIds: fields.list('traderPlayerIds'),
      draftPicks: draftPicksIn(call, 'traderDraftPicks'),
      dropPlayerIds: fields.list('traderDropPlayerIds'),
    },
    tradee: {
      teamId: tradeeTeamId,
      playerIds: fields.list('tradeePlayerIds'),
      draftPicks: draftPicksIn(call, 'tradeeDraftPicks'),
      dropPlayerIds: [],
    },
  })
}

/**
 * For steps that a team takes: the act contains the team as well as the user.
 */
const teamTrade = (call: GameCall) => ({
  ...teamActOf(call),
  tradeId: call.fields.text('tradeId'),
})

/**
 * For approving and vetoing, which concern the league, so no team is sent. Whether the user may do
 * it is left to `leagues`.
 */
const leagueTrade = ({ fields, user }: GameCall) => ({
  leagueId: fields.text('leagueId'),
  tradeId: fields.text('tradeId'),
  userId: user().userId,
})

/**
 * The filter of each route fits the state after its step. A canceled offer is gone from the own
 * offers, and a vetoed trade is gone from the accepted ones, so the client can replace its list
 * with the reply.
 */
export const TRADE_ROUTES: readonly GameRoute[] = [
  ['GET', '/league/team/proposedtrades', proposed],
  ['GET', '/league/acceptedtrades', listing(isAccepted)],
  ['POST', '/league/team/proposetrade', changing(isOwnOffer, propose)],
  [
    'POST',
    '/league/team/accepttrade',
    changing(isEither, (call) => {
      // The accepting team names here whom it drops to make room for the players it gets.
      const dropPlayerIds = call.fields.list('tradeeDropPlayerIds')
      call.leagues.acceptTrade({ ...teamTrade(call), dropPlayerIds })
    }),
  ],
  [
    'POST',
    '/league/team/rejecttrade',
    changing(isEither, (call) => call.leagues.rejectTrade(teamTrade(call))),
  ],
  [
    'POST',
    '/league/team/canceltrade',
    changing(isOwnOffer, (call) => call.leagues.cancelTrade(teamTrade(call))),
  ],
  [
    'POST',
    '/league/team/voteagainsttrade',
    changing(isAccepted, (call) => call.leagues.voteAgainstTrade(teamTrade(call))),
  ],
  [
    'POST',
    '/league/approvetrade',
    changing(isAccepted, (call) => call.leagues.approveTrade(leagueTrade(call))),
  ],
  [
    'POST',
    '/league/vetotrade',
    changing(isAccepted, (call) => call.leagues.vetoTrade(leagueTrade(call))),
  ],
]
