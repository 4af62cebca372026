/*
 * Creates last season's leagues and shapes them for replies. `createLastSeason` opens the leagues,
 * fills them with teams and returns them in a map beside a list of reminders; both can be changed
 * by whoever holds the result. `lastSeasonGame` turns a selection of leagues into an entry under
 * last season's game id, which differs from the current one and so can stand beside it in `games`.
 */
import { addTeam, openLeague } from '../leagues/membership'
import { NEWCOMER } from '../leagues/owners'
import type { League } from '../leagues/types'
import type { Person, Season } from '../season/types'
import { gameIdOf } from './envelope'

/** A member asks the commissioner to renew the league. */
export interface Reminder {
  readonly league: League
  readonly person: Person
  readonly note: string
}

/**
 * The length sets both the number of owners and `maxTeams`, so another name enlarges both leagues.
 */
const TEAM_NAMES = [
  'Porch Light Pirates',
  'Second Breakfasts',
  'Hail Marys',
  'The Long Snappers',
  'Gravel Road Gang',
  'Fourth and Forever',
  'Turf Toe Tribe',
  'Laundry on the Field',
]

/** Two leagues of last season that can be renewed. `MAIN_USER` has a team in each. */
export const createLastSeason = (season: Season, people: readonly Person[]) => {
  // Administrators and the newcomer are left out before the cut, so up to eight other people get
  // teams, in the order of `people`.
  const owners = people
    .filter(({ isAdministrator, userId }) => !isAdministrator && userId !== NEWCOMER.userId)
    .slice(0, TEAM_NAMES.length)
  // `commissioner` is an index into `owners`. It also shifts the team names.
  const open = (id: string, name: string, commissioner: number): League => {
    const ownerUserId = owners[commissioner]?.userId ?? ''
    const managerUserIds = [ownerUserId]
    const league = openLeague(season, {
      ...{ id, managerUserIds, name, ownerUserId },
      maxTeams: TEAM_NAMES.length,
    })
    for (const [index, owner] of owners.entries()) {
      // The shift gives an owner a different name in each league: owner 6 gets name 6, "Turf Toe
      // Tribe", in the first, and (6 + 3) % 8 = 1, "Second Breakfasts", in the second. With at
      // most eight owners, no name occurs twice in a league.
      addTeam(league, owner, TEAM_NAMES[(index + commissioner) % TEAM_NAMES.length])
    }
    return league
  }
  const leagues = new Map(
    [open('6001', 'Porch Light Football', 0), open('6002', 'The Rain Delay League', 3)].map(
      (league) => [league.id, league],
    ),
  )
  const reminders: Reminder[] = []
  return {
    gameId: gameIdOf(season.previousYear),
    year: season.previousYear,
    leagues,
    reminders,
  }
}

/**
 * Derived from the function, so the type follows its result.
 */
export type LastSeason = ReturnType<typeof createLastSeason>

/**
 * The draft status is fixed to 'postdraft', whatever the league's own phase. `maxTeams` goes out
 * as a string, but `numTeams` as a number.
 */
const oldLeagueRecord = ({ gameId, year }: LastSeason, league: League, origin: string) => ({
  leagueId: league.id,
  name: league.name,
  gameId,
  season: year,
  draftStatus: 'postdraft',
  draftType: league.settings.draftType,
  isPreActivate: false,
  leagueType: league.type,
  logoImageUrl: `${origin}${league.imageUrl}`,
  leagueManagerUserIds: league.managerUserIds,
  ownerUserId: league.ownerUserId,
  maxTeams: String(league.maxTeams),
  numTeams: league.teams.length,
  teams: Object.fromEntries(
    league.teams.map((team) => [
      team.id,
      {
        teamId: team.id,
        name: team.name,
        imageUrl: `${origin}${team.imageUrl}`,
        ownerUserId: team.ownerUserId,
        isActive: true,
      },
    ]),
  ),
})

/** Last season with these leagues, as an entry for the `games` in a reply. */
export const lastSeasonGame = (
  lastSeason: LastSeason,
  leagues: readonly League[],
  origin: string,
) => ({
  [lastSeason.gameId]: {
    gameId: lastSeason.gameId,
    season: lastSeason.year,
    leagues: Object.fromEntries(
      leagues.map((league) => [league.id, oldLeagueRecord(lastSeason, league, origin)]),
    ),
  },
})
