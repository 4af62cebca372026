/*
 * Makes the changes that are reserved for a league's commissioner. Each request passes through
 * `managedLeague` before anything is touched, so one from another user ends in a `LeagueRuleError`
 * with the league unchanged. The imported functions then work on the league object. Changes to
 * settings, divisions and teams are announced in the feed through `tell`; publishing, deleting,
 * inviting a manager and removing one don't go through it.
 */
import type { Season } from '../season/types'
import type { CommissionerChanges, LeagueReads } from './contract'
import type { Fans } from './directory/fans'
import { editDivisions } from './divisionEdits'
import { addNews } from './feed'
import type { Invitations } from './invitations'
import { LeagueRuleError } from './LeagueRuleError'
import type { ManagersOwn } from './managersOwn'
import { publish } from './publishing'
import { editSettings } from './settings/editSettings'
import { checkInvitation, removeManager } from './teamManagers'
import { removeTeams } from './teamRemoval'
import { reviewDaysOf } from './trades/tradeRules'
import type { Trades } from './trades/trades'
import type { League, SettingChange, TeamAct } from './types'
import { hasWaivers } from './waivers/waiverRuns'
import type { Waivers } from './waivers/waivers'

interface Books {
  readonly fans: Pick<Fans, 'answer' | 'find'>
  readonly invitations: Invitations
  readonly leagues: League[]
  readonly managersOwn: ManagersOwn
  readonly trades: Trades
  readonly waivers: Waivers
}

type LeagueAct = Omit<TeamAct, 'teamId'>

/** The league, if the user is its commissioner; otherwise throws. */
export const managedLeague = (reads: LeagueReads, { leagueId, userId }: LeagueAct): League => {
  const league = reads.league(leagueId)
  if (league.managerUserIds.includes(userId)) return league
  throw new LeagueRuleError('notCommissioner', 'Only the commissioner can do this.')
}

export const createCommissionerChanges = (
  season: Season,
  reads: LeagueReads,
  { fans, invitations, leagues, managersOwn, trades, waivers }: Books,
): CommissionerChanges => {
  /** Announces the changes in the league's feed. */
  const tell = ({ leagueId, userId }: LeagueAct, changes: readonly SettingChange[]) => {
    // A commissioner may have no team in the league; the news then carries null.
    const teamId = reads.teamOf(leagueId, userId)?.id ?? null
    // Read once, so that all changes of one request bear the same time and week.
    const when = { at: season.now(), week: season.currentWeek() }
    for (const change of changes) {
      addNews(reads.league(leagueId), { kind: 'setting', ...when, userId, teamId, change })
    }
  }

  return {
    editSettings: ({ edits, ...act }) => {
      const league = managedLeague(reads, act)
      // Calls the imported function, not this method. It runs before `tell`, so if it throws,
      // nothing is announced.
      tell(act, editSettings(season, league, edits))
      // This check and the next have to follow the edit, since they read the new settings. A
      // review period of 0 days ends the reviews; a longer one leaves them alone.
      if (reviewDaysOf(league) === 0) trades.endReviews(league)
      if (!hasWaivers(league)) waivers.freeUnclaimed(league)
      return league
    },
    editDivisions: ({ divisions, ...act }) =>
      tell(act, editDivisions(managedLeague(reads, act), divisions)),
    removeTeams: ({ teamIds, ...act }) => {
      tell(act, [removeTeams(managedLeague(reads, act), teamIds, season.now())])
    },
    removeManager: ({ managerUserId, teamId, ...act }) => {
      const league = managedLeague(reads, act)
      const team = removeManager(league, teamId, managerUserId, season.now())
      managersOwn.endWithLast(league, team)
    },
    inviteManager: ({ email, role, teamId, ...act }) => {
      const league = managedLeague(reads, act)
      // Accounts come before fans. Letter case is ignored here, so an address typed in capitals
      // still finds its account.
      const person =
        reads.people.find((one) => one.email.toLowerCase() === email.toLowerCase()) ??
        fans.find(email)
      // Has to come before `invite`, so that a forbidden invitation is never created.
      checkInvitation(league, { person, role, teamId })
      const teamName = league.teams.find(({ id }) => id === teamId)?.name
      fans.answer(league, invitations.invite(league, { email, role, teamId, teamName }))
    },
    publishLeague: ({ leagueId, userId, ...listing }) => {
      const league = managedLeague(reads, { leagueId, userId })
      publish(league, listing, season.now())
      return league
    },
    deleteLeague: (act) => {
      const league = managedLeague(reads, act)
      if (league.hasDraftBegun) {
        throw new LeagueRuleError('leagueDrafted', 'You can only delete a league before its draft.')
      }
      // Cuts the league out of the array in place, because others hold the same array; a filtered
      // copy would leave them with the deleted league.
      leagues.splice(leagues.indexOf(league), 1)
    },
  }
}
