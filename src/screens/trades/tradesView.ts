/*
 * Shapes the store's trades into what the trades screen shows: the offers by or to the user's
 * team, the accepted trades of the league, one suggestion and the league's rules. `shapeView`
 * reads the slices once and builds a single side reader, which the shaping functions share to look
 * up teams, players and picks. Each trade then goes through `shapeProposed` or `shapeAccepted`,
 * depending on its status. The view's types are derived from these functions, so a change to what
 * they return reaches the components.
 */
import { tradeReview } from '@/domain/constants'
import type { LeagueDraftPick } from '@/domain/draftPicks/draftPicksSlice'
import { getCurrentSeason, hidesPlayerRank } from '@/domain/game/selectors'
import { isLeagueManager } from '@/domain/league/roles'
import { getLeague, getLeagueSettings, getTeam, getUser } from '@/domain/league/selectors'
import { getPlayerFeedCardProps } from '@/domain/player/cards'
import { withLeagueOf } from '@/domain/player/playerSources'
import { getPlayerByQorGlobalEntityId } from '@/domain/player/selectors'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { getLeagueAcceptedTrades, getTeamProposedTrades } from '@/domain/trade/selectors'
import { getTradeEffect } from '@/domain/trade/tradeEffect'
import type { LeagueTrade } from '@/domain/trade/tradeReplies'
import { keptView } from '@/store/keptView'
import { FIGURES, sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { parseDate } from '@/util/dates'
import { isolateName } from '@/util/isolateName'
import { TRADE_RULES } from './tradeRuleRows'

const slicesOf = sliceReader(...FIGURES, 'teamRosterState', 'tradeState')

type Slices = ReturnType<typeof slicesOf>

type Side = 'trader' | 'tradee'

/**
 * The opposite side. Sides are also used to build field names, as in `traderPlayerIds`, so their
 * spelling must match the fields of `LeagueTrade`.
 */
const OTHER = { trader: 'tradee', tradee: 'trader' } as const

/**
 * Sorts a copy, because `sort` works in place and the list comes from the store. Trades without a
 * readable time count as 0 and go last.
 */
const newestFirst = (trades: readonly LeagueTrade[]) => {
  const proposedAt = ({ proposedTimestamp }: LeagueTrade) =>
    parseDate(proposedTimestamp)?.getTime() ?? 0
  return [...trades].sort((one, other) => proposedAt(other) - proposedAt(one))
}

/** Functions for the names and pictures of the trading teams, and for what each of them gets. */
const createSideReader = (id: SelectedId, { gameState, leagueState, playerState }: Slices) => {
  const season = getCurrentSeason(gameState)
  const league = getLeague({ leagueId: id.leagueId, leagueState })

  // A team or manager that the store doesn't have gives blank texts instead of an error.
  const teamOf = (teamId: string) => {
    const team = getTeam({ league, teamId })
    return {
      managerImageUrl: team?.imageUrl ?? '',
      managerName: getUser({ userId: team?.managerUserId, users: leagueState.users })?.name ?? '',
      teamName: team?.name ?? '',
    }
  }
  const playersOf = (trade: LeagueTrade, side: Side) =>
    trade[`${side}PlayerIds`].map((playerId) =>
      getPlayerFeedCardProps({ playerId, playerState, season, type: 'trade' }),
    )
  // `season` is the pick's own here and hides the current season above. A pick of 2024 in round 2
  // reads "2024 Draft Pick: Round 2".
  const pickOf = ({ id, round, season, teamId }: LeagueDraftPick) => ({
    headerText: `${season} Draft Pick: Round ${round}`,
    id,
    teamName: getTeam({ league, teamId })?.name ?? '',
  })

  /** Both sides of a trade with what they get. `first` is shown first. */
  const sides = (trade: LeagueTrade, first: Side, eventFirst: Side = 'trader') => {
    // Holds the players of both sides in one order, and both entries get the same list.
    // `eventFirst` sets that order separately from `first`, which only orders the entries.
    const eventPlayers = [...playersOf(trade, eventFirst), ...playersOf(trade, OTHER[eventFirst])]
    // A team's entry lists what it receives, so its players and picks come from the opposite side.
    // The tradee's entry, for example, is built from `traderPlayerIds` and `traderDraftPicks`.
    return [first, OTHER[first]].map((side) => ({
      ...teamOf(trade[`${side}TeamId`]),
      draftPicks: trade[`${OTHER[side]}DraftPicks`].map(pickOf),
      eventPlayers,
      players: playersOf(trade, OTHER[side]),
      side,
    }))
  }
  return { sides, teamOf }
}

type Teller = ReturnType<typeof createSideReader>

/**
 * The comment belongs to the trader, even when the user is the tradee. Null means that there is
 * none.
 */
const commentOf = ({ traderComments, traderTeamId }: LeagueTrade, { teamOf }: Teller) =>
  traderComments ? { ...teamOf(traderTeamId), text: traderComments } : null

/** Shapes an open offer by or to the user's team. */
const shapeProposed = (trade: LeagueTrade, { teamId }: SelectedId, teller: Teller) => {
  const { tradeId, tradeeTeamId, traderPlayerIds, traderTeamId } = trade
  // An offer that isn't addressed to the user's team counts as made by it, so only offers that
  // involve this team may be passed in. The user's side is shown first, while `eventPlayers`
  // starts with the players whom the user would get.
  const own = tradeeTeamId === teamId ? 'tradee' : 'trader'
  const other = isolateName(teller.teamOf(trade[`${OTHER[own]}TeamId`]).managerName)
  return {
    comment: commentOf(trade, teller),
    /** A counter offer starts by asking for the players that the user was offered. */
    counter: { tradeePlayerIds: traderPlayerIds, tradeeTeamId: traderTeamId },
    headerText:
      own === 'tradee' ? `${other} proposed a trade to you` : `You proposed a trade to ${other}`,
    isToUser: own === 'tradee',
    proposedTimestamp: trade.proposedTimestamp,
    sides: teller.sides(trade, own, own === 'trader' ? 'tradee' : 'trader'),
    status: 'proposed' as const,
    tradeId,
  }
}

interface Review {
  readonly isManager: boolean
  readonly type: string
}

/**
 * Written from the user's point of view if their team takes part, and neutral for trades between
 * other teams.
 */
const acceptedText = (trade: LeagueTrade, teamId: string, { teamOf }: Teller) => {
  const nameOf = (side: Side) => isolateName(teamOf(trade[`${side}TeamId`]).managerName)
  if (trade.tradeeTeamId === teamId) return `You accepted ${nameOf('trader')}'s trade`
  if (trade.traderTeamId === teamId) return `${nameOf('tradee')} accepted your trade`
  return 'Accepted league trade'
}

/** Shapes an accepted trade, with the answers that the user can give. */
const shapeAccepted = (
  trade: LeagueTrade,
  { teamId }: SelectedId,
  { isManager, type }: Review,
  teller: Teller,
) => {
  const isParty = [trade.traderTeamId, trade.tradeeTeamId].includes(teamId)
  // Votes are counted by team, not by user.
  const hasVoted = trade.votedAgainstTeamIds.includes(teamId)
  // Stays true after the user has voted, so `hasVoted` is needed to tell whether the vote is still
  // open. The two trading teams can't vote on their own trade.
  const canVote = type === tradeReview.league && !isParty
  return {
    canReview: type === tradeReview.commish && isManager,
    canVote,
    hasVoted,
    headerText: acceptedText(trade, teamId, teller),
    isManager,
    isParty,
    needsUser:
      (type === tradeReview.league && !hasVoted) || (type === tradeReview.commish && isManager),
    proposedTimestamp: trade.proposedTimestamp,
    reviewEndDate: trade.reviewEndDate ?? '',
    reviewType: type,
    sides: teller.sides(trade, 'tradee'),
    status: 'accepted' as const,
    tradeId: trade.tradeId,
  }
}

const shapeView = (id: SelectedId, slices: Slices) => {
  const { gameState, leagueState, playerState, tradeState } = slices
  const { leagueId, teamId } = id
  // Can be undefined, in which case the view's `rules` are undefined as well.
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  const teller = createSideReader(id, slices)
  const isManager = isLeagueManager({
    league: getLeague({ leagueId, leagueState }),
    userId: id.userId,
  })
  // The kind of review is a setting of the league, so the same object serves all its accepted
  // trades.
  const review = { isManager, type: leagueSettings?.tradeReviewType ?? '' }
  // Any status other than "proposed" is shaped as accepted.
  const shape = (trade: LeagueTrade) =>
    trade.status === 'proposed'
      ? shapeProposed(trade, id, teller)
      : shapeAccepted(trade, id, review, teller)

  const team = withLeagueOf(id, slices)
  const proposed = newestFirst(getTeamProposedTrades({ leagueId, teamId, tradeState }))
  const ofLeague = tradeState.leagues?.[leagueId]
  // Only the first suggestion is used. Without one, `recommended` is undefined.
  const [suggested] = Object.values(ofLeague?.suggestedTrades ?? {})
  return {
    /** Trade id → when an offer to the user takes effect, and how many players they must drop. */
    effects: Object.fromEntries(
      proposed.map(({ tradeePlayerIds, traderPlayerIds, tradeId }) => {
        // Seen from the tradee, who gets the trader's players and gives their own. An entry
        // therefore describes the user's team only for offers with `isToUser`.
        const exchange = { gets: traderPlayerIds, gives: tradeePlayerIds }
        // `move` stays out of the view apart from its `isWhole`, which becomes `isKnown`.
        const { move, ...effect } = getTradeEffect(exchange, team)
        return [tradeId, { ...effect, isKnown: move.isWhole }]
      }),
    ),
    /** Whether the trades have loaded, even if there are none. */
    hasTrades: Boolean(ofLeague?.acceptedTrades && ofLeague.proposedTrades),
    hidePlayerRank: hidesPlayerRank(gameState),
    id,
    recommended: suggested && {
      position: getPlayerByQorGlobalEntityId({
        playerState,
        qorGlobalEntityId: suggested.theirPlayerId,
      })?.position,
      trade: suggested,
    },
    rules:
      leagueSettings && Object.fromEntries(TRADE_RULES.map((name) => [name, leagueSettings[name]])),
    sections: [
      { title: 'MY TRADES', data: proposed.map(shape) },
      {
        title: 'LEAGUE TRADES',
        data: newestFirst(getLeagueAcceptedTrades({ leagueId, tradeState })).map(shape),
      },
    ].filter(({ data }) => data.length > 0),
  }
}

export type TradesView = ReturnType<typeof shapeView>
export type ProposedTradeView = ReturnType<typeof shapeProposed>
export type AcceptedTradeView = ReturnType<typeof shapeAccepted>
/**
 * Accepted trades have sides of the same shape, since both kinds get them from the same `sides`
 * function.
 */
export type TradeSide = ProposedTradeView['sides'][number]

/**
 * Each call makes an updater of its own, so two views don't share what `keptView` holds. The
 * returned function takes the selected team from the state on each read, so it follows a change of
 * team or league.
 */
export const createTradesView = () => {
  const update = keptView(shapeView)
  return (state: RootState) => update(getSelectedId(state), slicesOf(state))
}
