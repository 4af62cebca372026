import type { VuzazadLeague, VuzazadTeam } from './types'
import { isOffseason } from './weeks'

type Standing = VuzazadTeam['stats']['season'][string]

/** A team's rank in the standings, or its final place after the playoffs. */
export const getTeamRank = (
  league: Pick<VuzazadLeague, 'settings'> | undefined,
  standing: Standing | undefined,
): number =>
  (isOffseason({ leagueSettings: league?.settings }) ? standing?.place : standing?.rank) ?? 0
