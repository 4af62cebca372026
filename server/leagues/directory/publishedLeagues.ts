import { createRandom } from '../../season/random'
import type { Season } from '../../season/types'
import { openLeague } from '../membership'
import { lateCalendar } from '../plans'
import { LAST_WEEK_TO_START } from '../settingOptions'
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

/** A league with its rules. Its teams are only there once somebody has looked into it. */
export interface PublishedLeague {
  readonly league: League
  /** Who joins when, the commissioner first. */
  readonly arrivals: readonly Arrival[]
  /** Whether the commissioner lets everybody in who asks him, or nobody; most choose. */
  readonly welcomes?: 'everybody' | 'nobody' | undefined
}

/** Higher than those of the leagues that somebody has created. */
const FIRST_LEAGUE_ID = 20001

const LARGEST_LEAGUE = 20

/** The last place goes shortly before the row shows its next league. */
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
    const calendar = lateCalendar(season.weekAt(rules.draftAt ?? latestDraft))
    return openLeague(season, { ...rules, calendar, id })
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

  /** Those that one can find at the moment. */
  return (now: number): PublishedLeague[] => {
    named ??= NAMED_LEAGUES.map(openNamed)
    return [
      ...named.filter(({ league }) => (league.draftAt ?? 0) > now),
      ...[...publicRows(now), ...fans].map((row) => leagueIn(row, now)),
    ].filter(({ league }) => league.calendar.startWeek <= LAST_WEEK_TO_START)
  }
}
