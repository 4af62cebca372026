import { createRandom } from '../../season/random'
import type { Season } from '../../season/types'
import { openLeague } from '../membership'
import { lateCalendar } from '../plans'
import { LAST_WEEK_TO_START } from '../settings/rules/options'
import type { League } from '../types'
import type { Crowd } from './crowd'
import { fanRows } from './fanLeagues'
import { NAMED_LEAGUES, type NamedLeague, rulesOfNamed } from './namedLeagues'
import { createPublicRows } from './publicLeagues'
import type { Row } from './rows'

interface Arrival {
  readonly at: number
  readonly userId: string
}

/** A league in the directory. It has no teams until a user opens it. */
export interface PublishedLeague {
  readonly league: League
  /** When each invented manager joins. The first one is the commissioner, if there is one. */
  readonly arrivals: readonly Arrival[]
  /** The applicants that the commissioner accepts; default: most. */
  readonly welcomes?: 'everybody' | 'nobody' | undefined
}

/** Leaves enough lower ids for the leagues that users create. */
const FIRST_LEAGUE_ID = 20001

const LARGEST_LEAGUE = 20

/** The last team joins at this share of the time for which the league is listed. */
const LAST_ARRIVAL = 0.985

export const createPublishedLeagues = (season: Season, crowd: Crowd, seed: number) => {
  const openedAt = season.now()
  const beganAt = season.week(1).startsAt
  const fans = fanRows(seed, beganAt)
  const publicRows = createPublicRows(seed, beganAt)
  const current = new Map<string, PublishedLeague & { readonly number: number }>()
  let named: readonly PublishedLeague[] | undefined
  let nextLeagueId = FIRST_LEAGUE_ID

  const open = (id: string, rules: ReturnType<Row['publish']>, latestDraft: number) => {
    // If managers are missing, a commissioner's draft moves to another day, which needs time.
    const calendar = lateCalendar(season.weekAt(rules.draftAt ?? latestDraft))
    return openLeague(season, { ...rules, ...(rules.ownerUserId && { calendar }), id })
  }

  const openNamed = (plan: NamedLeague): PublishedLeague => {
    const { nextAfter, teams } = plan
    const userIds = crowd.some(createRandom(seed, plan.name), teams + (nextAfter ? 1 : 0))
    const rules = rulesOfNamed(plan, openedAt, userIds[0] ?? '')
    return {
      league: open(String(nextLeagueId++), rules, rules.draftAt),
      arrivals: userIds.map((userId, index) => ({
        at: openedAt + (index < teams ? 0 : (nextAfter ?? 0)),
        userId,
      })),
      welcomes: plan.welcomes,
    }
  }

  const openNext = ({ duration, id, publish, startedAt }: Row, number: number): PublishedLeague => {
    const random = createRandom(seed, id, number)
    const leagueId = String(nextLeagueId++)
    const opensAt = startedAt + number * duration
    const closesAt = opensAt + duration
    const userIds = crowd.some(random, LARGEST_LEAGUE)
    const rules = publish({ closesAt, firstUserId: userIds[0] ?? '', leagueId, number, random })
    const league = open(leagueId, rules, closesAt)

    const joining = userIds.slice(0, league.maxTeams)
    const moments = joining
      .map((_, index) => (index === 0 ? 0 : random.next()))
      .sort((a, b) => a - b)
    const scale = (LAST_ARRIVAL * duration) / (moments.at(-1) || 1)
    const arrivals = joining.map((userId, index) => ({
      at: opensAt + Math.round((moments[index] ?? 0) * scale),
      userId,
    }))
    return { arrivals, league }
  }

  const leagueIn = (row: Row, now: number): PublishedLeague => {
    const number = Math.floor((now - row.startedAt) / row.duration)
    const held = current.get(row.id)
    if (held?.number === number) return held
    const next = { ...openNext(row, number), number }
    current.set(row.id, next)
    return next
  }

  /** The leagues in the directory at that time. */
  return (now: number): PublishedLeague[] => {
    named ??= NAMED_LEAGUES.map(openNamed)
    return [
      ...named.filter(({ league }) => (league.draftAt ?? 0) > now),
      ...[...publicRows(now), ...fans].map((row) => leagueIn(row, now)),
    ].filter(({ league }) => league.calendar.startWeek <= LAST_WEEK_TO_START)
  }
}
