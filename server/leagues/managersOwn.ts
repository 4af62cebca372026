import type { Drafts } from '../draft/drafts'
import type { Season } from '../season/types'
import type { Applications } from './directory/applications'
import type { Autopicks } from './drafts/autopicks'
import type { Keepers } from './keepers'
import { forgetPlans } from './rosters/lineupsAhead'
import type { Trades } from './trades/trades'
import { isManaged } from './turnout'
import type { League, LeagueTeam, ManagersChoices } from './types'
import type { Waivers } from './waivers/waivers'

interface Books {
  readonly applications: Pick<Applications, 'withdraw'>
  readonly autopicks: Pick<Autopicks, 'withdraw'>
  readonly drafts: Pick<Drafts, 'instant' | 'vacate'>
  readonly keepers: Pick<Keepers, 'locksAt'>
  readonly trades: Pick<Trades, 'endWith'>
  readonly waivers: Pick<Waivers, 'endWith'>
}

const CHOICES: Readonly<Record<keyof ManagersChoices, true>> = {
  alertIds: true,
  backupPlayerIds: true,
  keeperIds: true,
  lineupMode: true,
  watchedPlayerIds: true,
}

/**
 * Everything that waits for a decision or acts later for a manager. It ends with them, in whichever
 * way they leave, so that nothing happens for somebody who has no say any more.
 */
export const createManagersOwn = (
  season: Season,
  { applications, autopicks, drafts, keepers, trades, waivers }: Books,
) => ({
  /** Called after a manager has left the team. What belongs to a team stays while one is left. */
  endWithLast: (league: League, team: LeagueTeam) => {
    if (isManaged(team)) return
    // Locked keepers stay: the other teams draft by them, and a new manager couldn't choose any.
    const areKeepersLocked = season.now() >= keepers.locksAt(league.id)
    for (const choice of Object.keys(CHOICES)) {
      if (choice !== 'keeperIds' || !areKeepersLocked) Reflect.deleteProperty(team, choice)
    }
    forgetPlans(season, league, team)
    drafts.vacate(league.id, team.id)
    trades.endWith(league, team)
    waivers.endWith(league, team)
  },
  /** Called when a user deletes their account: ends their ways to get further teams. */
  endWithAccount: (userId: string) => {
    applications.withdraw(userId)
    autopicks.withdraw(userId)
    drafts.instant.leave(userId)
  },
})

export type ManagersOwn = ReturnType<typeof createManagersOwn>
