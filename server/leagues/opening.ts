/*
 * Builds leagues and their people from the plans and a seed. openLeagues invents the managers
 * first and then turns each plan into a league in list order, with one Random passed through all
 * of it, so the order of these steps matters to the result. A league is opened empty, then gets
 * its settings and teams, and is drafted last if its draft time has passed.
 */
import { DAY } from '@/util/durations'
import { createNames, nameOf } from '../season/people'
import { createRandom, type Random, uuidOf } from '../season/random'
import type { Person, Season } from '../season/types'
import type { Crowd } from './directory/crowd'
import { divisionsNamed } from './divisions'
import { draftPlayers } from './drafts/draft'
import { DRAFTING_LEAGUES } from './drafts/draftingLeagues'
import { inTimeFor, nextDemoDraft, nextDraftTime } from './drafts/draftTimes'
import { recallPlayers } from './drafts/formerPlayers'
import { addTeam, openLeague } from './membership'
import {
  ADMINISTRATOR,
  CHAMPION,
  COLLECTOR,
  DRAFTER,
  FOUNDER,
  MAIN_USER,
  NEWCOMER,
  TRADER,
} from './owners'
import { calendarOf, LEAGUE_PLANS, type LeaguePlan, PLANNED_SETTINGS, TEAM_NAMES } from './plans'
import type { Scorebook } from './scorebook'
import { SCORINGS } from './scoring'
import type { League } from './types'

/**
 * Ids count up in list order, the drafting leagues after the other plans. A plan inserted in
 * between shifts the ids of those behind it, and with them the passwords made from the ids.
 */
const FIRST_LEAGUE_ID = 7001
const OTHER_MANAGERS = 30

/**
 * User ids run from 1010 to 1039, above those of the fixed people. The gigyaUID depends only on
 * the index, not on the random name.
 */
const inventPeople = (random: Random): Person[] => {
  const nextName = createNames(random)
  return Array.from({ length: OTHER_MANAGERS }, (_, index) => {
    const name = nextName()
    return {
      gigyaUID: uuidOf(`manager ${index}`).replaceAll('-', ''),
      userId: String(1010 + index),
      name: nameOf(name),
      email: `${name.firstName}.${name.lastName}@league.test`.toLowerCase(),
      isAdministrator: false,
    }
  })
}

interface Opening {
  readonly season: Season
  readonly scorebook: Scorebook
  readonly random: Random
}

const joinTeams = (
  league: League,
  plan: LeaguePlan,
  managers: readonly Person[],
  random: Random,
) => {
  const names = random.shuffle(TEAM_NAMES)
  managers.slice(0, plan.teams).forEach((person, index) => {
    addTeam(league, person, person === plan.user?.person ? plan.user.team : names[index])
  })
}

const draftTimeOf = ({ course }: LeaguePlan, season: Season, startWeek: number) => {
  if (course === 'about to draft') return nextDemoDraft(season, startWeek)
  if (course === 'before the draft') {
    return inTimeFor(season, startWeek, nextDraftTime(season.now() + 2 * DAY))
  }
  // Applies whatever the league's first week is, so a league that starts late has the same draft
  // time.
  return season.week(1).startsAt - 2 * DAY
}

const openPlanned = (
  plan: LeaguePlan,
  index: number,
  others: readonly Person[],
  world: Opening,
): League => {
  const { season, random } = world
  const id = String(FIRST_LEAGUE_ID + index)
  const strangers = random.shuffle(others)
  const { user } = plan
  // Leaves room for the user: with 10 teams, 9 strangers are added, so that joinTeams, which takes
  // the first 10 of the list, can't cut the user off. Without a user it shortens the full list
  // itself.
  const managers = user
    ? random.shuffle([user.person, ...strangers.slice(0, plan.teams - 1)])
    : strangers
  const commissioner = user?.isCommissioner
    ? user.person
    : managers.find((person) => person !== user?.person)
  const ownerUserId = plan.type === 'private' && commissioner ? commissioner.userId : null
  const calendar = calendarOf(plan, season.currentWeek())
  const draftAt = draftTimeOf(plan, season, calendar.startWeek)
  const isDrafted = draftAt !== null && draftAt < season.now()

  // Divisions are spread in only if the plan has them, because an undefined value would replace
  // the default of openLeague.
  const league = openLeague(season, {
    id,
    name: plan.name,
    type: plan.type,
    ownerUserId,
    managerUserIds: ownerUserId ? [ownerUserId] : [],
    maxTeams: plan.maxTeams,
    ...(plan.divisions && { divisions: divisionsNamed(plan.divisions) }),
    calendar,
    scoring: SCORINGS[plan.scoring],
    slots: plan.slots,
    password: ownerUserId && uuidOf(`password ${id}`).slice(0, 8),
    draftAt,
    isAlwaysDrafting: plan.course === 'about to draft',
  })
  // Later sources win: the plan's own settings override the planned ones, and those the defaults.
  // This changes the copy that openLeague made, not the shared defaults.
  Object.assign(league.settings, PLANNED_SETTINGS, plan.settings)
  joinTeams(league, plan, managers, random)
  if (plan.isRenewed) {
    recallPlayers(season, league, world.scorebook.worth(league, calendar.startWeek))
  }
  // Has to follow joinTeams, since addTeam refuses a league that counts as drafted.
  if (isDrafted) draftPlayers(league, season, world.scorebook)
  return league
}

export const openLeagues = (season: Season, scorebook: Scorebook, seed: number, crowd: Crowd) => {
  const random = createRandom(seed, 'leagues')
  const others = inventPeople(random)
  return {
    people: [
      MAIN_USER,
      ADMINISTRATOR,
      NEWCOMER,
      ...others,
      TRADER,
      FOUNDER,
      CHAMPION,
      COLLECTOR,
      DRAFTER,
    ].map((person) => ({ ...person })),
    inventedUserIds: new Set([...others.map(({ userId }) => userId), ...crowd.userIds]),
    leagues: [...LEAGUE_PLANS, ...DRAFTING_LEAGUES].map((plan, index) =>
      openPlanned(plan, index, others, { season, scorebook, random }),
    ),
  }
}
