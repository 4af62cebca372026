import { NEWCOMER } from '../leagues/owners'
import type { Person, Season } from '../season/types'
import { gameIdOf } from './envelope'

interface OldTeam {
  readonly id: string
  readonly name: string
  readonly ownerUserId: string
}

export interface OldLeague {
  readonly id: string
  readonly name: string
  readonly ownerUserId: string
  readonly teams: readonly OldTeam[]
}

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

const GAMES = 14

/** Last season's leagues that nobody has brought back yet; both have the first person's team. */
export const createLastSeason = (season: Season, people: readonly Person[]) => {
  const members = people.filter(
    ({ isAdministrator, userId }) => !isAdministrator && userId !== NEWCOMER.userId,
  )
  const open = (id: string, name: string, commissioner: number): OldLeague => {
    const owners = members.slice(0, TEAM_NAMES.length)
    const teams = owners.map(({ userId }, index) => ({
      id: String(index + 1),
      name: TEAM_NAMES[(index + commissioner) % TEAM_NAMES.length] ?? '',
      ownerUserId: userId,
    }))
    return { id, name, ownerUserId: owners[commissioner]?.userId ?? '', teams }
  }
  const leagues = new Map(
    [open('6001', 'Porch Light Football', 0), open('6002', 'The Rain Delay League', 3)].map(
      (league) => [league.id, league],
    ),
  )
  return {
    gameId: gameIdOf(season.previousYear),
    year: season.previousYear,
    leagues,
  }
}

export type LastSeason = ReturnType<typeof createLastSeason>

/** The order in which the teams stand is that in which they finished. */
const finalStats = (index: number) => {
  const wins = GAMES - 2 - index
  return {
    rank: String(index + 1),
    place: String(index + 1),
    wins,
    losses: GAMES - wins,
    ties: 0,
    record: `${wins}-${GAMES - wins}-0`,
    pts: (1720 - index * 31.4).toFixed(2),
    ptsAgainst: (1490 + index * 22.6).toFixed(2),
  }
}

const oldLeagueRecord = ({ gameId, year }: LastSeason, league: OldLeague, origin: string) => ({
  leagueId: league.id,
  name: league.name,
  gameId,
  season: year,
  draftStatus: 'postdraft',
  draftType: 'live',
  isPreActivate: false,
  leagueType: 'private',
  logoImageUrl: `${origin}/pictures/leagues/${league.id}.png`,
  leagueManagerUserIds: [league.ownerUserId],
  ownerUserId: league.ownerUserId,
  maxTeams: String(league.teams.length),
  numTeams: league.teams.length,
  teams: Object.fromEntries(
    league.teams.map((team, index) => [
      team.id,
      {
        teamId: team.id,
        name: team.name,
        imageUrl: `${origin}/pictures/teams/${league.id}-${team.id}.png`,
        ownerUserId: team.ownerUserId,
        isActive: true,
        stats: { season: { [year]: finalStats(index) } },
      },
    ]),
  ),
})

/** The former game with the leagues that the reply is about, as an entry of its `games`. */
export const lastSeasonGame = (
  lastSeason: LastSeason,
  leagues: readonly OldLeague[],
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
