/*
 * Derives what the setup card shows from the selected league, the signed-in user and the known
 * users. `createSetupView` reads these from the store and passes them to `shapeSetup`, which
 * combines the division rows, the draft, the size checks and the user's role into one object. The
 * shaping functions read no state themselves, and the exported types are inferred from their
 * results, so changing a returned field changes the props of the components too.
 */
import { getTeamManagerNames } from '@/domain/league/names'
import { fewestTeamsOf } from '@/domain/league/playoffPlan'
import { isLeagueManager, isQorManagedLeague } from '@/domain/league/roles'
import type { LeagueUsers, VuzazadLeague, VuzazadTeam } from '@/domain/league/types'
import { getSelectedLeague } from '@/domain/selected/selectors'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { divisionTitle } from '../divisionTitle'

/** A draft needs an even number of teams. */
const needOfDraft = (league: VuzazadLeague) => {
  const { numTeams } = league
  const fewestTeams = fewestTeamsOf(league)
  // With a minimum of 4, a league of 4 or 6 teams qualifies, 5 fails for being odd and 2 for being
  // too small.
  return { fewestTeams, hasEnoughTeams: numTeams >= fewestTeams && numTeams % 2 === 0 }
}

interface People {
  readonly loginUserId: string
  readonly users: LeagueUsers | undefined
}

/**
 * `as const` keeps `open` a literal `true` or `false`, which lets the row component tell the two
 * shapes apart.
 */
const shapeTeam = (teamId: string, team: VuzazadTeam | undefined, people: People) => {
  // Covers both an id without a team and a team that nobody manages.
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

/** The league's places by division. Teams without a division come last. */
const shapeDivisions = (league: VuzazadLeague, people: People) => {
  const { divisions = {}, settings, teams } = league
  const blocks = Object.entries(divisions).map(([divisionId, { name, teamIds }]) => ({
    divisionId,
    divisionTitle: settings?.hasDivisions ? divisionTitle(divisionId, name) : undefined,
    teamIds,
  }))
  // Collects the ids in all divisions, so that a team listed in one isn't shown again in the last
  // block.
  const placed = new Set(blocks.flatMap(({ teamIds }) => teamIds))
  // Teams without a manager are left out here: open places are shown just for ids that a division
  // lists.
  const others = Object.values(teams).filter(({ id, managerUserId }) => {
    return managerUserId && !placed.has(id)
  })
  const unplaced = {
    divisionId: '',
    divisionTitle: undefined,
    teamIds: others.map(({ id }) => id),
  }
  // Say division 1 lists 1, 2 and 3, and a managed team 4 is in no division. The result is a block
  // with three rows, then a block with an empty `divisionId` holding team 4. Without such a team
  // the extra block is dropped, so no empty heading appears.
  return [...blocks, ...(others.length ? [unplaced] : [])].map(({ teamIds, ...division }) => ({
    ...division,
    teams: teamIds.map((teamId) => shapeTeam(teamId, teams[teamId], people)),
  }))
}

export type PredraftDivision = ReturnType<typeof shapeDivisions>[number]

const shapeSetup = (league: VuzazadLeague, people: People) => {
  const { maxTeams, numTeams, settings } = league
  // `||` lets an empty time in the settings give way to the league's own.
  const draftTime = settings?.draftDateTime || league.draftDateTime
  return {
    divisions: shapeDivisions(league, people),
    draft: settings?.draftType ? { draftTime, type: settings.draftType } : undefined,
    ...needOfDraft(league),
    // `maxTeams` is 0 if the league's size is unknown.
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

/**
 * Call this once per consumer and reuse the returned selector; calling it on each read would
 * discard what the view has kept.
 */
export const createSetupView = () => {
  const getSetup = keptView(shapeSetup)
  return (state: RootState) => {
    const league = getSelectedLeague(state)
    // With no league selected this passes the missing value on, and the card then renders nothing.
    return (
      league &&
      getSetup(league, { loginUserId: getUserId(state.userState), users: state.leagueState.users })
    )
  }
}
