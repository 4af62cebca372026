/*
 * Carries out what users change in their leagues: teams, lineups, claims, trades and messages. A
 * change to a team usually starts in `managedTeam`, which settles what is due and checks that the
 * user manages the team. Then the roster, waiver or trade code called from here applies its own
 * rules, and news is added last where a change makes any. Teams and people are changed in place.
 * What the checks here forbid is thrown as a `LeagueRuleError`.
 */
import { enterDraft } from '../draft/offlineDraft'
import type { Person, Season } from '../season/types'
import { createCommissionerChanges, managedLeague } from './commissioner'
import type { CommissionerChanges, LeagueChanges, LeagueReads } from './contract'
import { leaveLeagues } from './departures'
import type { Fans } from './directory/fans'
import { type Book, settle } from './due'
import { addNews } from './feed'
import type { Managers } from './inventedManagers/managers'
import type { Invitations } from './invitations'
import { LeagueRuleError } from './LeagueRuleError'
import type { ManagersOwn } from './managersOwn'
import { manages } from './membership'
import { checkName } from './names'
import { optimizeLineup, refuseToOptimize } from './rosters/optimizing'
import { changeRoster, movePlayers } from './rosters/rosterChanges'
import type { Scorebook } from './scorebook'
import { createTeamChoices } from './teamChoices'
import type { Trades } from './trades/trades'
import type { League, LeagueTeam, TeamAct } from './types'
import type { Waivers } from './waivers/waivers'

/**
 * Counted as JavaScript counts a string's length, so many emoji take two or more.
 */
const LONGEST_MESSAGE = 1000

interface Books {
  readonly fans: Pick<Fans, 'answer' | 'find'>
  readonly leagues: League[]
  readonly people: Person[]
  /**
   * User id → the ids of the user's leagues, in the order that the user chose.
   */
  readonly orders: Map<string, readonly string[]>
  readonly invitations: Invitations
  readonly managers: Managers
  readonly managersOwn: ManagersOwn
  /** Everything that happens by itself as time passes. */
  readonly agenda: readonly Book[]
  readonly trades: Trades
  readonly waivers: Waivers
}

export const createChanges = (
  season: Season,
  scorebook: Scorebook,
  reads: LeagueReads,
  books: Books,
): LeagueChanges & CommissionerChanges => {
  const { agenda, managers, orders, people, trades, waivers } = books
  const settleNow = () => settle(season, agenda, season.now())
  const managedTeam = ({ leagueId, teamId, userId }: TeamAct): LeagueTeam => {
    // Everything that was due before this change happens first.
    settleNow()
    // Looked up only after settling, so the check and the change see the team as it is now.
    const team = reads.team(leagueId, teamId)
    if (manages(team, userId)) return team
    throw new LeagueRuleError('notYourTeam', 'Only the team’s managers can make changes.')
  }
  /** Refuses users who don't manage the team on that side of the trade. */
  const ownTrade = (act: TeamAct, tradeId: string, side: 'tradee' | 'trader') => {
    // This also settles what is due, so the trade below is looked up in its current state.
    const own = managedTeam(act)
    const trade = trades.of(act.leagueId).find(({ id }) => id === tradeId)
    // A trade that isn't found is not refused here; its id goes on to `trades`. For a known one
    // the side decides: accepting asks for the `tradee`, so the team that made an offer can't
    // accept it itself.
    if (!trade || trade[side].teamId === own.id) return
    throw new LeagueRuleError('notYourTeam', 'Only the other team can answer this trade.')
  }
  // The fields that news and messages have in common, stamped with the current time and week.
  const newsOf = ({ userId, teamId }: TeamAct) => ({
    at: season.now(),
    week: season.currentWeek(),
    userId,
    teamId,
  })

  // The methods of the first two come first, so one below with the same name would replace theirs.
  return {
    ...createCommissionerChanges(season, reads, books),
    ...createTeamChoices(reads, managedTeam, (leagueId, team) => {
      const one = reads.league(leagueId)
      // A league can start later than the season. If it starts in week 5, the lineup of week 5 is
      // set while week 3 is current, and that of week 8 once week 8 has come.
      const week = Math.max(season.currentWeek(), one.calendar.startWeek)
      refuseToOptimize(one)
      // Before the draft there is no lineup to set.
      if (!team.rosters[week]) return
      const worth = scorebook.worth(one, week)
      optimizeLineup(season, one, team, { week, worth })
    }),
    // The new id is one above the highest, not the number of people: after 7 and 12 comes 13. This
    // needs ids that are numbers, and at least one person in the list.
    enrol: (newcomer) => {
      // User ids aren't reused, because leagues still have the messages of deleted users.
      const userId = String(Math.max(...people.map((one) => Number(one.userId))) + 1)
      // The last two fields come after the newcomer's data, so signing up can't choose an id or
      // make somebody an administrator.
      const person = { ...newcomer, userId, isAdministrator: false }
      people.push(person)
      return person
    },
    // No team is given, so `managedTeam` can't settle what is due and it's done here. The inner
    // call is the imported function, not this method.
    leaveLeagues: (userId) => {
      settleNow()
      leaveLeagues(season, reads, books, userId)
    },
    // The name is checked before anything is changed, so if `checkName` throws, the picture stays
    // as it was too. A missing name or picture keeps the present one.
    renameTeam: ({ name, imageUrl, ...act }) => {
      const own = managedTeam(act)
      if (name !== undefined) own.name = checkName(name, 'team')
      own.imageUrl = imageUrl ?? own.imageUrl
      return own
    },
    movePlayers: ({ week, moves, ...act }) => {
      const own = managedTeam(act)
      movePlayers(season, reads.league(act.leagueId), own, { week, moves })
      return own
    },
    optimizeLineup: ({ week, ...act }) => {
      const own = managedTeam(act)
      const one = reads.league(act.leagueId)
      // This sets the week that the user asks for, while the choice above works out its own.
      optimizeLineup(season, one, own, { week, worth: scorebook.worth(one, week) })
      return own
    },
    addPlayer: ({ addPlayerId, dropPlayerIds = [], ...act }) => {
      const own = managedTeam(act)
      const one = reads.league(act.leagueId)
      const change = { add: addPlayerId, drops: dropPlayerIds, trades: trades.of(one.id) }
      // If the roster can't be changed and this throws, no news is written about it.
      changeRoster(season, one, own, change)
      // The news has the first dropped player by itself and everybody involved in a list. Adding
      // 10 and dropping 20 and 30 gives `dropPlayerId` 20 and `playerIds` 10, 20, 30; without
      // drops, `dropPlayerId` is null.
      const [dropPlayerId = null] = dropPlayerIds
      const playerIds = [addPlayerId, ...dropPlayerIds]
      addNews(one, { kind: 'add', ...newsOf(act), addPlayerId, dropPlayerId, playerIds })
      return own
    },
    dropPlayer: ({ dropPlayerId, ...act }) => {
      const own = managedTeam(act)
      const one = reads.league(act.leagueId)
      changeRoster(season, one, own, { drops: [dropPlayerId], trades: trades.of(one.id) })
      addNews(one, { kind: 'drop', ...newsOf(act), dropPlayerId })
      return own
    },
    claimPlayer: ({ addPlayerId, budget, dropPlayerId, ...act }) => {
      const offer = { addPlayerId, budget, dropPlayerId }
      // Arguments are evaluated before the call, so the user is checked and due events are settled
      // before the claim is made. The other waiver methods rely on this too.
      waivers.claim(reads.league(act.leagueId), managedTeam(act), offer)
    },
    withdrawClaim: ({ claimId, ...act }) =>
      waivers.withdraw(reads.league(act.leagueId), managedTeam(act), claimId),
    changeOffer: ({ budget, claimId, ...act }) =>
      waivers.offer(reads.league(act.leagueId), managedTeam(act), claimId, budget),
    orderClaims: ({ claimIds, ...act }) =>
      waivers.order(reads.league(act.leagueId), managedTeam(act), claimIds),
    proposeTrade: ({ comments, tradee, trader, ...act }) => {
      // The team that offers is the one to check, so its id replaces any `teamId` in the request.
      managedTeam({ ...act, teamId: trader.teamId })
      const one = reads.league(act.leagueId)
      // The trade is proposed first, and `managers` then gets the result, so that it can respond
      // to the offer.
      managers.answerOffer(one, trades.propose(one, { comments, tradee, trader }))
    },
    acceptTrade: ({ dropPlayerIds, tradeId, ...act }) => {
      ownTrade(act, tradeId, 'tradee')
      trades.accept(reads.league(act.leagueId), tradeId, dropPlayerIds)
    },
    rejectTrade: ({ tradeId, ...act }) => {
      ownTrade(act, tradeId, 'tradee')
      trades.withdraw(reads.league(act.leagueId), tradeId)
    },
    cancelTrade: ({ tradeId, ...act }) => {
      ownTrade(act, tradeId, 'trader')
      trades.withdraw(reads.league(act.leagueId), tradeId)
    },
    voteAgainstTrade: ({ tradeId, ...act }) =>
      trades.voteAgainst(reads.league(act.leagueId), tradeId, [managedTeam(act).id]),
    approveTrade: ({ tradeId, ...act }) => trades.approve(managedLeague(reads, act), tradeId),
    enterDraft: ({ isFilled, rosters, ...act }) => {
      // Commissioners act for the league and not for a team, so `managedTeam` isn't used and due
      // events are settled here.
      settleNow()
      enterDraft(season, scorebook, managedLeague(reads, act), { isFilled, rosters })
    },
    vetoTrade: ({ tradeId, ...act }) => trades.veto(managedLeague(reads, act), tradeId),
    settle: settleNow,
    postMessage: ({ leagueId, userId, body, parentId }) => {
      // Posting takes membership only: the team is found by the user, not named in the request.
      const own = reads.teamOf(leagueId, userId)
      if (!own) throw new LeagueRuleError('notAMember', 'Join this league to post here.')
      if (body.trim() === '') throw new LeagueRuleError('messageEmpty', 'Write a message first.')
      // Spaces at the ends count here, although the check for an empty message ignores them.
      // Exactly 1000 characters are still accepted.
      if (body.length > LONGEST_MESSAGE) {
        throw new LeagueRuleError('messageTooLong', `Use at most ${LONGEST_MESSAGE} characters.`)
      }
      const { feed } = reads.league(leagueId)
      // The parent must be a message in this same league. Other entries of the feed, such as news
      // of an added player, can't be replied to.
      if (parentId && !feed.some(({ id, kind }) => id === parentId && kind === 'message')) {
        throw new LeagueRuleError('messageNotFound', 'The message you’re replying to was deleted.')
      }
      const act = { leagueId, teamId: own.id, userId }
      const message = { ...newsOf(act), body, parentId: parentId ?? null }
      const written = addNews(reads.league(leagueId), { kind: 'message', ...message })
      // Comes after `addNews`, because `managers` needs the entry as it was written.
      managers.answer(reads.league(leagueId), written)
      return written
    },
    orderLeagues: (userId, leagueIds) => {
      const isOwn = (id: string) => reads.teamOf(id, userId) !== undefined
      // One league of somebody else refuses the whole list, and the saved order stays as it was.
      if (!leagueIds.every(isOwn)) {
        throw new LeagueRuleError('notAMember', 'You can only reorder your own leagues.')
      }
      // A repeated id keeps its first place: a, b, a becomes a, b. The new list replaces the old
      // one entirely.
      orders.set(userId, [...new Set(leagueIds)])
    },
  }
}
