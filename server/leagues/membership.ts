import type { Person, Season } from '../season/types'
import { ONE_DIVISION, openPlaces } from './divisions'
import { draftTimes, latestDraft, ROOM_OPENS_BEFORE } from './drafts/draftTimes'
import { LeagueRuleError } from './LeagueRuleError'
import { drawFixtures } from './matchups'
import { checkName, firstTeamName } from './names'
import { lateCalendar, STANDARD_SLOTS } from './plans'
import { SCORINGS } from './scoring'
import { DEFAULT_SETTINGS } from './settings/settings'
import type { League, LeaguePhase, LeagueTeam } from './types'

export const manages = ({ ownerUserId, coManagerUserIds }: LeagueTeam, userId: string) =>
  userId !== '' && (ownerUserId === userId || coManagerUserIds.includes(userId))

/** Adds the person's team at the chosen or first open place. A full league gets its fixtures. */
export const addTeam = (
  league: League,
  { userId, name }: Person,
  teamName?: string,
  wantedId?: string,
) => {
  if (league.isDrafted) {
    throw new LeagueRuleError('leagueDrafted', 'This league has already drafted.')
  }
  const places = openPlaces(league)
  const openPlace = places.find(({ id }) => id === wantedId) ?? places[0]
  if (!openPlace) throw new LeagueRuleError('LEAGUE_FULL', 'This league is full.')
  const place = Number(openPlace.id)
  const team: LeagueTeam = {
    ...openPlace,
    name: checkName(teamName ?? firstTeamName(name, place), 'team'),
    imageUrl: `/pictures/teams/${league.id}-${openPlace.id}.png`,
    ownerUserId: userId,
    coManagerUserIds: [],
    rosters: {},
    optimizedAt: null,
    waiverPriority: place,
  }
  league.teams.push(team)
  drawFixtures(league)
  return team
}

const phaseOf = (season: Season, league: League): LeaguePhase => {
  const { calendar, draftAt, isDrafted, settings } = league
  if (!isDrafted) {
    const isLive = settings.draftType === 'live' && draftAt !== null
    return isLive && season.now() >= draftAt - ROOM_OPENS_BEFORE ? 'draft' : 'predraft'
  }
  if (season.week(calendar.endWeek).isCompleted) return 'finished'
  return season.currentWeek() > calendar.regularSeasonEndWeek ? 'playoffs' : 'inseason'
}

const hasDraftBegun = (season: Season, { draftAt, isDrafted, settings }: League) =>
  isDrafted || (settings.draftType === 'live' && draftAt !== null && season.now() >= draftAt)

/**
 * A new league with a draft date starts with the first games after its draft. Without a date it
 * starts next week, so that its managers have time to gather, or in Week 1 if they can draft before.
 */
const firstCalendar = (
  season: Season,
  { draftAt, ...rules }: Pick<League, 'draftAt' | 'maxTeams' | 'settings' | 'slots'>,
) => {
  const now = season.now()
  const week = season.weekAt(draftAt ?? now)
  const soonest = week === 1 ? Date.parse(draftTimes(now).live[0] ?? '') : Infinity
  const calendar = lateCalendar(week - 1)
  const isInTime = (draftAt ?? soonest) < latestDraft(season, { ...rules, calendar })
  return isInTime ? calendar : lateCalendar(week)
}

type Computed = 'hasDraftBegun' | 'phase'
type NewLeague = Pick<League, 'id' | 'name'> & Partial<Omit<League, Computed>>

/** A new league. Defaults apply to everything that `fields` doesn't contain. */
export const openLeague = (season: Season, fields: NewLeague): League => {
  const rules = {
    draftAt: null,
    maxTeams: 10,
    settings: { ...DEFAULT_SETTINGS },
    slots: STANDARD_SLOTS,
    ...fields,
  }
  const league: League = {
    imageUrl: `/pictures/leagues/${fields.id}.png`,
    type: 'private',
    ownerUserId: null,
    managerUserIds: [],
    teams: [],
    divisions: ONE_DIVISION,
    placeDivisions: {},
    removedTeamIds: [],
    removals: {},
    matchups: [],
    feed: [],
    calendar: firstCalendar(season, rules),
    scoring: SCORINGS.standard,
    password: null,
    isDrafted: false,
    draftedPlayerIds: [],
    waivers: {},
    ...rules,
    phase: 'predraft',
    hasDraftBegun: false,
  }
  // These are computed from the season's clock, so they can't be set.
  return Object.defineProperties(league, {
    phase: { enumerable: true, get: () => phaseOf(season, league) },
    hasDraftBegun: { enumerable: true, get: () => hasDraftBegun(season, league) },
  })
}
