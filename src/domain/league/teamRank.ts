import type { VuzazadLeague, VuzazadTeam } from './types'
import { isOffseason } from './weeks'

type Standing = VuzazadTeam['stats']['season'][string]

/** A team's place in the standings, and once the playoffs are over the one that they gave it. */
export const getTeamRank = (
  league: Pick<VuzazadLeague, 'settings'> | undefined,
  standing: Standing | undefined,
): number =>
  (isOffseason({ leagueSettings: league?.settings }) ? standing?.place : standing?.rank) ?? 0
