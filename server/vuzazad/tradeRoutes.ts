import { RequestError } from '../http/RequestError'
import type { Trade } from '../leagues/trades'
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'
import { projectedLeagueRecord, userRecords } from './leagueRecords'
import { leaguePlayerRecord, playerRecords } from './playerRecords'
import { leagueOfMember, teamActOf } from './rights'

const tradeRecord = (trade: Trade) => ({
  tradeId: trade.id,
  status: trade.status,
  traderTeamId: trade.trader.teamId,
  tradeeTeamId: trade.tradee.teamId,
  traderPlayerIds: trade.trader.playerIds,
  tradeePlayerIds: trade.tradee.playerIds,
  // No league here lets its teams trade picks.
  traderDraftPicks: [],
  tradeeDraftPicks: [],
  traderComments: trade.comments,
  proposedTimestamp: new Date(trade.proposedAt).toISOString(),
  ...(trade.reviewEndsAt && {
    reviewEndDate: new Date(trade.reviewEndsAt).toISOString().slice(0, 10),
  }),
  votedAgainstTeamIds: trade.votedAgainstTeamIds,
})

type Shown = (trade: Trade, ownTeamId: string | undefined) => boolean

const isAccepted: Shown = ({ status }) => status === 'accepted'

/** An offer is between its two teams until it is accepted. */
const isOwnOffer: Shown = ({ status, tradee, trader }, teamId) =>
  status === 'proposed' && [trader.teamId, tradee.teamId].includes(teamId ?? '')

const isEither: Shown = (trade, teamId) => isAccepted(trade, teamId) || isOwnOffer(trade, teamId)

const tradesReply = (call: GameCall, isShown: Shown) => {
  const { leagues, season } = call
  const league = leagueOfMember(call)
  const own = leagues.teamOf(league.id, call.user().userId)
  const trades = leagues.trades(league.id).filter((trade) => isShown(trade, own?.id))
  const playerIds = trades.flatMap(({ tradee, trader }) => [
    ...trader.playerIds,
    ...tradee.playerIds,
  ])
  const week = season.currentWeek()
  const more = {
    trades: Object.fromEntries(trades.map((trade) => [trade.id, tradeRecord(trade)])),
    players: Object.fromEntries(
      playerIds.map((id) => [id, leaguePlayerRecord(call, league, id, week)]),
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

const listing = (isShown: Shown) => (call: GameCall) => tradesReply(call, isShown)

/** After a change the reply tells how the trades of its kind now stand. */
const changing = (isShown: Shown, change: (call: GameCall) => void) => (call: GameCall) => {
  change(call)
  return tradesReply(call, isShown)
}

const propose = ({ fields, leagues, user }: GameCall) => {
  if (fields.maybe('traderDraftPicks') || fields.maybe('tradeeDraftPicks')) {
    throw new RequestError(400, 'draftPicks', 'The teams of this league keep their draft picks.')
  }
  const [traderTeamId, tradeeTeamId] = [fields.text('traderTeamId'), fields.text('tradeeTeamId')]
  leagues.proposeTrade({
    leagueId: fields.text('leagueId'),
    teamId: traderTeamId,
    userId: user().userId,
    comments: fields.maybe('traderComments') ?? '',
    trader: {
      teamId: traderTeamId,
      playerIds: fields.list('traderPlayerIds'),
      dropPlayerIds: fields.list('traderDropPlayerIds'),
    },
    tradee: { teamId: tradeeTeamId, playerIds: fields.list('tradeePlayerIds'), dropPlayerIds: [] },
  })
}

const teamTrade = (call: GameCall) => ({
  ...teamActOf(call),
  tradeId: call.fields.text('tradeId'),
})

const leagueTrade = ({ fields, user }: GameCall) => ({
  leagueId: fields.text('leagueId'),
  tradeId: fields.text('tradeId'),
  userId: user().userId,
})

export const TRADE_ROUTES: readonly GameRoute[] = [
  ['GET', '/league/team/proposedtrades', listing(isOwnOffer)],
  ['GET', '/league/acceptedtrades', listing(isAccepted)],
  ['POST', '/league/team/proposetrade', changing(isOwnOffer, propose)],
  [
    'POST',
    '/league/team/accepttrade',
    changing(isEither, (call) => {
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
