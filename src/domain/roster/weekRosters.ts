/*
 * Finds the stored rosters of a week and hands them to `layout`, which arranges them by the
 * league's slots for one team or for both teams of a matchup. A roster that isn't stored is
 * treated as an empty one, so callers needn't check for it.
 */
import type { GameConfig } from '@/domain/game/types'
import type { LeagueSettings } from '@/domain/league/types'
import type { VuzazadMatchup } from '@/domain/matchup/types'
import type { TeamRosterState } from '@/domain/teamRoster/types'
import type { MatchupRosterLayout } from './layout'
import * as layout from './layout'
import type { RosterPlayerSlot, TeamRoster } from './types'

interface InStore {
  readonly gameConfig: GameConfig | null | undefined
  readonly leagueSettings: LeagueSettings | null | undefined
  readonly teamRosterState: Pick<TeamRosterState, 'teamRosters'>
}

export interface TeamWeek {
  readonly leagueId: string
  readonly teamId: string
  readonly week: number
}

/**
 * One shared array, so that repeated reads of a missing roster return the same reference.
 */
const NOBODY: readonly RosterPlayerSlot[] = []

/** A team's roster for a week, in the server's order. */
export const getWeekRoster = ({
  leagueId,
  teamId,
  teamRosterState,
  week,
}: TeamWeek & Pick<InStore, 'teamRosterState'>): readonly RosterPlayerSlot[] =>
  teamRosterState.teamRosters?.[leagueId]?.[teamId]?.[week] ?? NOBODY

/**
 * The slots are undefined until the game config is there, and `layout` receives them like that.
 */
export const getTeamRoster = ({
  gameConfig,
  id,
  leagueSettings,
  teamRosterState,
}: InStore & { readonly id: TeamWeek }): TeamRoster =>
  layout.getTeamRoster({
    leagueSettings,
    roster: getWeekRoster({ ...id, teamRosterState }),
    rosterSlots: gameConfig?.rosterSlots,
  })

export const getMatchupRoster = ({
  gameConfig,
  leagueSettings,
  matchup,
  teamRosterState,
}: InStore & { readonly matchup: VuzazadMatchup }): MatchupRosterLayout => {
  const { leagueId, week } = matchup.id
  // A matchup can lack a team's id, and that side then has no players.
  const rosterOf = (teamId: string | undefined) =>
    teamId ? getWeekRoster({ leagueId, teamId, teamRosterState, week }) : NOBODY
  // League and week come from the matchup's id, so both rosters belong to the same week.
  return layout.getMatchupRoster({
    awayTeamRoster: rosterOf(matchup.awayTeamId),
    homeTeamRoster: rosterOf(matchup.homeTeamId),
    leagueSettings,
    matchup,
    rosterSlots: gameConfig?.rosterSlots,
  })
}
