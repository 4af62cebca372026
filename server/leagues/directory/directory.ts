import { createRandom } from '../../season/random'
import type { Season } from '../../season/types'
import { openPlaces } from '../divisions'
import { createAgenda } from '../due'
import { addTeam } from '../membership'
import { TEAM_NAMES } from '../plans'
import { isListed } from '../publishing'
import { managedTeams } from '../turnout'
import type { League } from '../types'
import type { Crowd } from './crowd'
import { createPublishedLeagues, type PublishedLeague } from './publishedLeagues'

/** A league in the directory, and the number of its teams. */
export interface Listed {
  readonly league: League
  readonly numTeams: number
}

/**
 * Leagues that anybody can find. A `PublishedLeague` gets its teams only when a user opens it. From
 * then on it is a normal league that keeps filling up.
 */
export const createDirectory = (season: Season, leagues: League[], crowd: Crowd, seed: number) => {
  const publishedAt = createPublishedLeagues(season, crowd, seed)
  const known = new Map<string, PublishedLeague>()
  /** Ids of the leagues that users have opened. */
  const opened = new Set<string>()
  /** Invented managers who will still join the opened leagues. */
  const { next, plan } = createAgenda()

  const join = (league: League, userId: string) => {
    const person = crowd.person(userId)
    const isPossible = !league.isDrafted && openPlaces(league).length > 0
    if (!person || !isPossible) return
    const names = createRandom(seed, 'teams of', league.id).shuffle(TEAM_NAMES)
    addTeam(league, person, names[league.teams.length])
  }

  return {
    person: crowd.person,
    welcomes: (leagueId: string) => known.get(leagueId)?.welcomes,

    listed: (): Listed[] => {
      const now = season.now()
      const published = publishedAt(now)
      for (const one of published) known.set(one.league.id, one)
      const own = leagues.filter(
        (league) =>
          !known.has(league.id) &&
          isListed(league) &&
          !league.isDrafted &&
          (league.draftAt ?? Infinity) > now &&
          managedTeams(league).length < league.maxTeams,
      )
      return [
        ...own.map((league) => ({ league, numTeams: managedTeams(league).length })),
        ...published
          .map(({ arrivals, league }) => ({
            league,
            numTeams: opened.has(league.id)
              ? managedTeams(league).length
              : arrivals.filter(({ at }) => at <= now).length,
          }))
          // Full public leagues leave the directory at once.
          .filter(({ league, numTeams }) => league.type !== 'public' || numTeams < league.maxTeams),
      ]
    },

    /** Gives the league the teams that have joined so far, and makes it a normal league. */
    open: (leagueId: string): League | undefined => {
      const published = known.get(leagueId)
      if (!published || opened.has(leagueId)) return undefined
      const { arrivals, league } = published
      const now = season.now()
      for (const { at, userId } of arrivals) if (at <= now) join(league, userId)
      plan(
        ...arrivals
          .filter(({ at }) => at > now)
          .map(({ at, userId }) => ({ at, happen: () => join(league, userId) })),
      )
      opened.add(leagueId)
      leagues.push(league)
      return league
    },

    next,
  }
}

export type Directory = ReturnType<typeof createDirectory>
