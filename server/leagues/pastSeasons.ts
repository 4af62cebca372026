import { setImmediate } from 'node:timers/promises'
import { DAY, WEEK } from '@/util/durations'
import { range } from '@/util/values'
import { LAST_WEEK } from '../season/calendar'
import { remember, whileUsed } from '../season/collections'
import { createRandom } from '../season/random'
import type { Person, Season } from '../season/types'
import type { LeagueReads } from './contract'
import { draftPlayers } from './drafts/draft'
import { settle } from './due'
import { createManagers } from './inventedManagers/managers'
import { roundRobin } from './matchups'
import { openLeague } from './membership'
import { calendarOf } from './plans'
import { createReads } from './reads'
import { createScorebook } from './scorebook'
import { createTrades } from './trades/trades'
import type { League } from './types'
import { createWaivers } from './waivers/waivers'
import { createWaiverWeeks } from './waivers/waiverWeeks'

/** Number of past seasons of each league. */
const SEASONS_BEFORE = 2

/** A league at the end of a past season. `leagues` contains only this league. */
export interface PlayedSeason {
  readonly season: Season
  readonly league: League
  readonly leagues: LeagueReads
}

/** The league with the same teams and rules, before the draft of a past season. */
const reopen = (season: Season, league: League): League => {
  const { divisions, id, managerUserIds, name, ownerUserId, scoring, settings, slots, type } =
    league
  const random = createRandom(Number(season.year), 'draft order', id)
  const before = openLeague(season, {
    ...{ divisions, id, managerUserIds, name, ownerUserId, scoring, slots, type },
    calendar: calendarOf({ course: 'whole season', settings }, LAST_WEEK),
    draftAt: season.week(1).startsAt - 2 * DAY,
    maxTeams: league.teams.length,
    settings: { ...settings },
    teams: random.shuffle(league.teams).map((team) => ({
      ...team,
      rosters: {},
      optimizedAt: null,
      waiverSpending: {},
    })),
  })
  before.matchups.push(...roundRobin(before))
  return before
}

/** Computes a whole season, with breaks so that the server can answer other requests. */
const play = async (
  season: Season,
  league: League,
  people: readonly Person[],
): Promise<PlayedSeason> => {
  const leagues = [league]
  const scorebook = createScorebook(season)
  draftPlayers(league, season, scorebook)
  const trades = createTrades(season, leagues)
  const waivers = createWaivers(season, leagues, trades)
  const managers = createManagers({
    ...{ leagues, scorebook, season, trades, waivers },
    inventedUserIds: new Set(league.teams.map(({ ownerUserId }) => ownerUserId)),
    seed: Number(season.year),
  })
  const agenda = [createWaiverWeeks(season, scorebook, leagues), waivers, trades, managers]
  for (const week of range(1, LAST_WEEK)) {
    season.weekStats(week)
    await setImmediate()
    settle(season, agenda, season.week(week).startsAt + WEEK)
    await setImmediate()
  }
  const books = { leagues, orders: new Map(), people, trades, waivers }
  return { season, league, leagues: createReads(season, scorebook, books) }
}

/** Past seasons of the leagues, computed when needed. */
export const createPastSeasons = (
  now: Season,
  people: readonly Person[],
  leagues: readonly League[],
) => {
  // Copied now, so that later changes by commissioners don't affect past seasons.
  const founded = new Map(
    leagues.map((league): [string, League] => [
      league.id,
      {
        ...league,
        settings: { ...league.settings },
        teams: league.teams.map((team) => ({ ...team })),
      },
    ]),
  )
  const playAll = async (league: League) => {
    const seasons: PlayedSeason[] = []
    let season = now
    for (let count = 0; count < SEASONS_BEFORE; count++) {
      season = season.before()
      seasons.unshift(await play(season, reopen(season, league), people))
    }
    return seasons
  }

  const seasonsOf = remember((leagueId: string) =>
    whileUsed(async () => {
      const league = founded.get(leagueId)
      return league ? playAll(league) : []
    }),
  )

  return {
    /** Oldest first; empty for a new league. */
    of: (leagueId: string): Promise<readonly PlayedSeason[]> => seasonsOf(leagueId)(),
    /** Connects a renewed league, which has a new id, to its past seasons. */
    continue: (formerId: string, leagueId: string) => {
      const former = founded.get(formerId)
      if (former) founded.set(leagueId, { ...former, id: leagueId })
    },
  }
}

export type PastSeasons = ReturnType<typeof createPastSeasons>
