import type { Person, Season } from '../season/types'
import { ONE_DIVISION, openPlaces } from './divisions'
import { LeagueRuleError } from './LeagueRuleError'
import { roundRobin } from './matchups'
import { checkName, firstTeamName } from './names'
import { lateCalendar, STANDARD_SLOTS } from './plans'
import { SCORINGS } from './scoring'
import { DEFAULT_SETTINGS } from './settings'
import type { League, LeaguePhase, LeagueTeam } from './types'

export const manages = ({ ownerUserId, coManagerUserIds }: LeagueTeam, userId: string) =>
  ownerUserId === userId || coManagerUserIds.includes(userId)

/** Adds the person's team; the fixtures are drawn when everybody is there. */
export const addTeam = (league: League, { userId, name }: Person, teamName?: string) => {
  if (league.isDrafted) {
    throw new LeagueRuleError('leagueDrafted', 'This league has already drafted its players.')
  }
  if (league.teams.some((team) => manages(team, userId))) {
    throw new LeagueRuleError('alreadyJoined', 'You already have a team in this league.')
  }
  const [openPlace] = openPlaces(league)
  if (!openPlace) throw new LeagueRuleError('leagueFull', 'This league is full.')
  const place = Number(openPlace.id)
  const team: LeagueTeam = {
    ...openPlace,
    name: checkName(teamName ?? firstTeamName(name, place), 'team'),
    imageUrl: '',
    ownerUserId: userId,
    coManagerUserIds: [],
    rosters: {},
    optimizedAt: null,
    waiverPriority: place,
    waiverBudget: Number(league.settings.waiverBudget) || 0,
  }
  league.teams.push(team)
  if (league.teams.length === league.maxTeams) league.matchups.push(...roundRobin(league))
  return team
}

const phaseOf = (season: Season, { calendar, isDrafted }: League): LeaguePhase => {
  if (!isDrafted) return 'predraft'
  if (season.week(calendar.endWeek).isCompleted) return 'finished'
  return season.currentWeek() > calendar.regularSeasonEndWeek ? 'playoffs' : 'inseason'
}

type NewLeague = Pick<League, 'id' | 'name'> & Partial<Omit<League, 'phase'>>

/** A league that nobody has joined. */
export const openLeague = (season: Season, fields: NewLeague): League => {
  const league: League = {
    type: 'private',
    ownerUserId: null,
    managerUserIds: [],
    maxTeams: 10,
    teams: [],
    divisions: ONE_DIVISION,
    matchups: [],
    feed: [],
    calendar: lateCalendar(season.currentWeek()),
    settings: { ...DEFAULT_SETTINGS },
    slots: STANDARD_SLOTS,
    scoring: SCORINGS.standard,
    password: null,
    draftAt: null,
    isDrafted: false,
    draftedPlayerIds: [],
    waivers: {},
    ...fields,
    phase: 'predraft',
  }
  // The phase follows the season's clock, not what somebody last wrote.
  return Object.defineProperty(league, 'phase', {
    enumerable: true,
    get: () => phaseOf(season, league),
  })
}
