/*
 * Applies what a team's manager chooses for that team. Each action first gets the team through
 * `managedTeam`, then changes that object in place or hands it to a helper.
 */
import type { LeagueReads, TeamChoices } from './contract'
import { sortBackups } from './rosters/backups'
import type { LeagueTeam, TeamAct } from './types'

export const createTeamChoices = (
  reads: LeagueReads,
  managedTeam: (act: TeamAct) => LeagueTeam,
  setBestLineup: (leagueId: string, team: LeagueTeam) => void,
): TeamChoices => ({
  chooseAlerts: ({ alertIds, ...act }) => {
    managedTeam(act).alertIds = alertIds
  },
  watchPlayers: ({ playerIds, ...act }) => {
    managedTeam(act).watchedPlayerIds = playerIds
  },
  chooseLineupMode: ({ mode, ...act }) => {
    const own = managedTeam(act)
    // The lineup is set before the mode is stored, so if that throws, the team keeps its old mode.
    if (mode === 'auto_optimize_lineup') setBestLineup(act.leagueId, own)
    own.lineupMode = mode
  },
  orderBackups: ({ playerIds, week, ...act }) => {
    const own = managedTeam(act)
    sortBackups(own, reads.backups(act.leagueId, own.id, week), playerIds)
  },
})
