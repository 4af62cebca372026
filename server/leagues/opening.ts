import { DAY } from '@/util/durations'
import { createNames, nameOf } from '../season/people'
import { createRandom, type Random, uuidOf } from '../season/random'
import type { Person, Season } from '../season/types'
import { draftPlayers } from './draft'
import { addTeam, openLeague } from './membership'
import { ADMINISTRATOR, MAIN_USER, NEWCOMER } from './owners'
import { calendarOf, LEAGUE_PLANS, type LeaguePlan, TEAM_NAMES } from './plans'
import type { Scorebook } from './scorebook'
import { SCORINGS } from './scoring'
import type { League } from './types'

const FIRST_LEAGUE_ID = 7001
const OTHER_MANAGERS = 30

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
    const isMain = person === MAIN_USER && plan.mainTeam !== null
    addTeam(league, person, isMain ? plan.mainTeam : names[index])
  })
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
  const managers = plan.mainTeam
    ? random.shuffle([MAIN_USER, ...strangers.slice(0, plan.teams - 1)])
    : strangers
  const commissioner = plan.isRunByMainUser
    ? MAIN_USER
    : managers.find((person) => person !== MAIN_USER)
  const ownerUserId = plan.type === 'private' && commissioner ? commissioner.userId : null
  const isDrafted = plan.course !== 'before the draft'

  const league = openLeague(season, {
    id,
    name: plan.name,
    type: plan.type,
    ownerUserId,
    managerUserIds: ownerUserId ? [ownerUserId] : [],
    maxTeams: plan.maxTeams,
    calendar: calendarOf(plan, season.currentWeek()),
    scoring: SCORINGS[plan.scoring],
    slots: plan.slots,
    password: ownerUserId && uuidOf(`password ${id}`).slice(0, 8),
    draftAt: isDrafted ? season.week(1).startsAt - 2 * DAY : season.now() + 2 * DAY,
  })
  Object.assign(league.settings, plan.settings)
  joinTeams(league, plan, managers, random)
  if (isDrafted) draftPlayers(league, season, world.scorebook)
  return league
}

export const openLeagues = (season: Season, scorebook: Scorebook, seed: number) => {
  const random = createRandom(seed, 'leagues')
  const others = inventPeople(random)
  return {
    people: [MAIN_USER, ADMINISTRATOR, NEWCOMER, ...others],
    inventedUserIds: new Set(others.map(({ userId }) => userId)),
    leagues: LEAGUE_PLANS.map((plan, index) =>
      openPlanned(plan, index, others, { season, scorebook, random }),
    ),
  }
}
