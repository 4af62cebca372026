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

interface Founded {
  readonly league: League
  /** Ids of the teams that won the past seasons, the latest first. */
  readonly championIds: readonly string[]
}

/**
 * The league as it is now, so that later changes by commissioners don't affect past seasons. Its
 * champions are drawn, so that past winners are known before anybody looks at a past season.
 */
const found = (league: League): Founded => {
  const random = createRandom('champions', league.id)
  return {
    league: {
      ...league,
      settings: { ...league.settings },
      teams: league.teams.map((team) => ({ ...team })),
    },
    championIds: range(1, SEASONS_BEFORE).map(() => random.pick(league.teams).id),
  }
}

/** Gives the place of the season's best team to the champion, and the champion's place to it. */
const crown = ({ league, leagues }: PlayedSeason, championId: string) => {
  const best = leagues.standings(league.id).find(({ place }) => place === 1)
  if (!best) return
  const identityOf = (teamId: string) => {
    const { coManagerUserIds, imageUrl, name, ownerUserId } = leagues.team(league.id, teamId)
    return { coManagerUserIds, imageUrl, name, ownerUserId }
  }
  const [champion, other] = [identityOf(championId), identityOf(best.teamId)]
  Object.assign(leagues.team(league.id, championId), other)
  Object.assign(leagues.team(league.id, best.teamId), champion)
}

/** The league with the same teams and rules, before the draft of a past season. */
const reopen = (season: Season, league: League): League => {
  const { divisions, id, imageUrl, managerUserIds, name, ownerUserId, scoring } = league
  const { settings, slots, type } = league
  const random = createRandom(Number(season.year), 'draft order', id)
  const before = openLeague(season, {
    ...{ divisions, id, imageUrl, managerUserIds, name, ownerUserId, scoring, slots, type },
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
  const founded = new Map(leagues.map((league) => [league.id, found(league)]))
  const playAll = async ({ championIds, league }: Founded) => {
    const seasons: PlayedSeason[] = []
    let season = now
    for (const championId of championIds) {
      season = season.before()
      const played = await play(season, reopen(season, league), people)
      crown(played, championId)
      seasons.unshift(played)
    }
    return seasons
  }

  const seasonsOf = remember((leagueId: string) =>
    whileUsed(async () => {
      const before = founded.get(leagueId)
      return before ? playAll(before) : []
    }),
  )

  return {
    /** Oldest first; empty for a new league. */
    of: (leagueId: string): Promise<readonly PlayedSeason[]> => seasonsOf(leagueId)(),
    /** Connects a renewed league, which has a new id, to its past seasons. */
    continue: (formerId: string, leagueId: string) => {
      const former = founded.get(formerId)
      if (!former) return
      founded.set(leagueId, { ...former, league: { ...former.league, id: leagueId } })
    },
    /** Ids of the users who won a league in a past season. */
    winnerIds: [...founded.values()].flatMap(({ championIds, league }) =>
      league.teams.flatMap(({ coManagerUserIds, id, ownerUserId }) =>
        championIds.includes(id) ? [ownerUserId, ...coManagerUserIds] : [],
      ),
    ),
  }
}

export type PastSeasons = ReturnType<typeof createPastSeasons>
