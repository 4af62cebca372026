import type { Season } from '../season/types'
import { addNews } from './feed'
import { LeagueRuleError } from './LeagueRuleError'
import { publish } from './publishing'
import { editSettings } from './settingEdits'
import type { CommissionerChanges, League, LeagueReads, TeamAct } from './types'

type LeagueAct = Omit<TeamAct, 'teamId'>

/** The league, for one of those who run it. */
export const managedLeague = (reads: LeagueReads, { leagueId, userId }: LeagueAct): League => {
  const league = reads.league(leagueId)
  if (league.managerUserIds.includes(userId)) return league
  throw new LeagueRuleError('notCommissioner', 'Only the commissioner can decide this.')
}

export const createCommissionerChanges = (
  season: Season,
  reads: LeagueReads,
  leagues: League[],
): CommissionerChanges => ({
  editSettings: ({ edits, ...act }) => {
    const league = managedLeague(reads, act)
    const { leagueId, userId } = act
    const teamId = reads.teamOf(leagueId, userId)?.id ?? null
    const when = { at: season.now(), week: season.currentWeek() }
    for (const change of editSettings(season, leagues, league, edits)) {
      addNews(league, { kind: 'setting', ...when, userId, teamId, change })
    }
    return league
  },
  publishLeague: ({ leagueId, userId, ...listing }) => {
    const league = managedLeague(reads, { leagueId, userId })
    publish(league, listing)
    return league
  },
  deleteLeague: (act) => {
    const league = managedLeague(reads, act)
    if (league.isDrafted) {
      throw new LeagueRuleError('leagueDrafted', 'A league can only be deleted before its draft.')
    }
    leagues.splice(leagues.indexOf(league), 1)
  },
})
