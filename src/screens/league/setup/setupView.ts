import { getUserId } from '@/auth/userSelectors'
import { getTeamManagerNames } from '@/domain/league/names'
import { isLeagueManager, isQorManagedLeague } from '@/domain/league/roles'
import type { LeagueUsers, VuzazadLeague, VuzazadTeam } from '@/domain/league/types'
import { getSelectedLeague } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'
import { keepUnchanged } from '@/util/deepMerge'
import { memoize } from '@/util/memoize'
import { divisionTitle } from '../divisionTitle'

/** With as many teams a league can draft. */
const ENOUGH_TEAMS = 4

interface People {
  readonly loginUserId: string
  readonly users: LeagueUsers | undefined
}

const shapeTeam = (teamId: string, team: VuzazadTeam | undefined, people: People) => {
  if (!team?.managerUserId) return { open: true as const, teamId }
  return {
    ...getTeamManagerNames({ ...people, team }),
    open: false as const,
    teamId,
    teamLogoUrl: team.imageUrlLarge ?? '',
    teamName: team.name ?? '',
  }
}

export type PredraftTeamRow = ReturnType<typeof shapeTeam>

/** The league's places by division; a team that no division names stands at the end. */
const shapeDivisions = (league: VuzazadLeague, people: People) => {
  const { divisions = {}, settings, teams } = league
  const blocks = Object.entries(divisions).map(([divisionId, { name, teamIds }]) => ({
    divisionId,
    divisionTitle: settings?.hasDivisions ? divisionTitle(divisionId, name) : undefined,
    teamIds,
  }))
  const placed = new Set(blocks.flatMap(({ teamIds }) => teamIds))
  const others = Object.values(teams).filter(({ id, managerUserId }) => {
    return managerUserId && !placed.has(id)
  })
  const unplaced = {
    divisionId: '',
    divisionTitle: undefined,
    teamIds: others.map(({ id }) => id),
  }
  return [...blocks, ...(others.length ? [unplaced] : [])].map(({ teamIds, ...division }) => ({
    ...division,
    teams: teamIds.map((teamId) => shapeTeam(teamId, teams[teamId], people)),
  }))
}

export type PredraftDivision = ReturnType<typeof shapeDivisions>[number]

const shapeSetup = (league: VuzazadLeague, people: People) => {
  const { maxTeams, numTeams, settings } = league
  const draftTime = settings?.draftDateTime || league.draftDateTime
  return {
    divisions: shapeDivisions(league, people),
    draft: settings?.draftType ? { draftTime, type: settings.draftType } : undefined,
    hasEnoughTeams: numTeams >= ENOUGH_TEAMS,
    // A league that doesn't tell its size has always room.
    isFull: maxTeams > 0 && numTeams >= maxTeams,
    isManager: isLeagueManager({ league, userId: people.loginUserId }),
    isMembersInvite: settings?.isMembersInvite === true,
    isOfficeLeague: isQorManagedLeague(league),
    leagueId: league.id,
    maxTeams,
    numTeams,
  }
}

export type LeagueSetup = ReturnType<typeof shapeSetup>

/** What a league before its draft shows; a change in another league leaves it the same object. */
export const createSetupView = () => {
  let held: LeagueSetup | undefined
  const update = memoize(
    (league: VuzazadLeague, loginUserId: string, users: LeagueUsers | undefined) => {
      held = keepUnchanged(held, shapeSetup(league, { loginUserId, users }))
      return held
    },
  )
  return (state: RootState) => {
    const league = getSelectedLeague(state)
    return league && update(league, getUserId(state.userState), state.leagueState.users)
  }
}
