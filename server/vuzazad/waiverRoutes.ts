/*
 * Lists a team's waiver claims and lets its manager delete, reprice or reorder the pending ones.
 * The changing routes share a wrapper that applies the change first and then sends the same reply
 * as a request for pending claims, so the app sees the result at once. One function builds the
 * reply for pending and completed claims alike and decides which claims the asking user may see.
 */
import type { League } from '../leagues/types'
import { dayOfDecision, lastDayOnWaivers } from '../leagues/waivers/waiverRuns'
import { areForSamePlayer, playerToDrop, type WaiverClaim } from '../leagues/waivers/waivers'
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'
import { teamRecord } from './leagueRecords'
import { createFigures } from './playerFigures'
import { leaguePlayerRecord, playerRecords } from './playerRecords'
import { leagueOfMember, teamActOf } from './rights'

/**
 * The outcome separates the two forms of a record. A decided claim keeps the dropped player that
 * was stored with it, while for a pending one that player is worked out from the league as it is
 * now.
 */
const claimRecord = (league: League, claim: WaiverClaim, all: readonly WaiverClaim[]) => {
  const { addPlayerId, budget, endsAt, id, outcome, teamId } = claim
  const rivals = all.filter((other) => areForSamePlayer(other, claim) && other.teamId !== teamId)
  return {
    waiverRequestId: id,
    teamId,
    addPlayerId,
    dropPlayerId: outcome ? claim.dropPlayerId : playerToDrop(league, claim),
    budget,
    endDate: lastDayOnWaivers(endsAt),
    status: outcome ? 'completed' : 'pending',
    ...(outcome && {
      result: outcome.isWon ? 'successful' : 'denied',
      resultReason: outcome.reason,
      processedEndDate: dayOfDecision(endsAt),
      // Other teams' claims stay secret until they are decided.
      otherWaiverRequestIds: rivals.map((rival) => rival.id),
    }),
  }
}

/**
 * Only claims become records; all is searched for rivals and must therefore contain the other
 * teams' claims too.
 */
const recordsById = (league: League, claims: readonly WaiverClaim[], all: readonly WaiverClaim[]) =>
  Object.fromEntries(claims.map((claim) => [claim.id, claimRecord(league, claim, all)]))

/** Pending claims are shown only to their own team, decided ones to the whole league. */
const claimsReply = (call: GameCall, isCompleted: boolean) => {
  const { leagues, season } = call
  const { leagueId, teamId, userId } = teamActOf(call)
  const league = leagueOfMember(call)
  // A member may ask about another team in the league. The list of own claims is then empty, so a
  // request for pending claims reveals none of that team's.
  const isOwn = leagues.teamOf(leagueId, userId)?.id === teamId
  const all = leagues.waiverClaims(leagueId)
  // Decided claims are sorted newest first; pending ones keep the team's order.
  const shown = isCompleted
    ? all.filter(({ outcome }) => outcome).sort((one, other) => other.endsAt - one.endsAt)
    : all.filter(({ outcome }) => !outcome)
  const own = isOwn ? shown.filter((claim) => claim.teamId === teamId) : []
  const told = isCompleted ? shown : own
  // Covers the players of all the claims that the reply shows. A player named in several claims
  // appears here several times but gets one record, because the ids become object keys below.
  const playerIds = told.flatMap(({ addPlayerId, dropPlayerId }) =>
    dropPlayerId ? [addPlayerId, dropPlayerId] : [addPlayerId],
  )
  const week = season.currentWeek()
  const figures = createFigures(call, league)
  const team = {
    ...teamRecord(call, leagues.team(leagueId, teamId)),
    waiverRequestIds: own.map(({ id }) => id),
    waiverRequests: recordsById(league, own, all),
  }
  const block = {
    leagueId,
    players: Object.fromEntries(
      playerIds.map((id) => [
        id,
        { ...leaguePlayerRecord(call, league, id, week), ...figures.seasonRank(id) },
      ]),
    ),
    teams: { [teamId]: team },
    ...(isCompleted && { waiverRequests: recordsById(league, shown, all) }),
  }
  const players = playerRecords(call, playerIds)
  return envelope(season, { leagues: { [leagueId]: block }, players })
}

/** Changes a claim and replies with the pending ones. */
const changing = (change: (call: GameCall) => void) => (call: GameCall) => {
  // If the change throws, no list is built and the error is the reply.
  change(call)
  return claimsReply(call, false)
}

/**
 * A status other than 'completed', or none at all, gives the pending claims.
 */
export const WAIVER_ROUTES: readonly GameRoute[] = [
  [
    'GET',
    '/league/team/waiverrequests',
    (call) => claimsReply(call, call.fields.maybe('status') === 'completed'),
  ],
  [
    'GET',
    '/league/team/deletewaiverrequest',
    changing((call) =>
      call.leagues.withdrawClaim({
        ...teamActOf(call),
        claimId: call.fields.text('waiverRequestId'),
      }),
    ),
  ],
  [
    'GET',
    '/league/team/editwaiverrequestbudget',
    changing((call) =>
      call.leagues.changeOffer({
        ...teamActOf(call),
        claimId: call.fields.text('waiverRequestId'),
        // An empty field means $0.
        budget: Number(call.fields.maybe('waiverBudget') ?? 0),
      }),
    ),
  ],
  [
    'GET',
    '/league/team/reorderwaiverrequests',
    changing((call) =>
      call.leagues.orderClaims({
        ...teamActOf(call),
        claimIds: call.fields.list('waiverRequestIds'),
      }),
    ),
  ],
]
