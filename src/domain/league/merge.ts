import { keepUnchanged, mergeDeep } from '@/util/deepMerge'
import type { Autopicks, Leagues, LeagueUsers, Teams, VuzazadLeague, VuzazadTeam } from './types'

const mergeTeam = (held: VuzazadTeam | undefined, next: VuzazadTeam): VuzazadTeam => {
  if (!held) return next
  const timestamp = next.optimizedLineupTimestamp || held.optimizedLineupTimestamp
  return {
    ...held,
    ...next,
    ...(timestamp && { optimizedLineupTimestamp: timestamp }),
    // Keeps what `next` lacks, such as the points and projections of the other weeks.
    ...(next.projectedStats && {
      projectedStats: mergeDeep(held.projectedStats, next.projectedStats),
    }),
    stats: mergeDeep(held.stats, next.stats),
  }
}

export const mergeLeagueTeams = (held: Teams = {}, next: Teams = {}): Teams => {
  const merged = Object.entries(next).map(([id, team]) => [id, mergeTeam(held[id], team)] as const)
  return { ...held, ...Object.fromEntries(merged) }
}

/**
 * Drops teams that have left the league. A reply can have only some of the teams, but its divisions
 * list all of them.
 */
const withoutGone = (held: Teams = {}, { divisions = {} }: VuzazadLeague): Teams => {
  const listed = new Set(Object.values(divisions).flatMap(({ teamIds }) => teamIds))
  if (listed.size === 0) return held
  return Object.fromEntries(Object.entries(held).filter(([id]) => listed.has(id)))
}

/** Drops teams that `next` lacks, and those whose manager has changed. */
const sameTeams = (held: Teams = {}, next: Teams = {}): Teams =>
  Object.fromEntries(
    Object.entries(held).filter(([id, team]) => next[id]?.managerUserId === team.managerUserId),
  )

/**
 * Merges new leagues into the old ones. Fields that a new league lacks stay, such as the settings.
 * `replace` removes leagues that `nextLeagues` lacks, and `replaceTeams` their teams.
 */
export const mergeLeagues = ({
  prevLeagues = {},
  nextLeagues = {},
  replace = false,
  replaceTeams = false,
}: {
  readonly prevLeagues?: Leagues | undefined
  readonly nextLeagues?: Leagues | undefined
  readonly replace?: boolean
  readonly replaceTeams?: boolean
}): Leagues => {
  const merged = Object.entries(nextLeagues).map(([id, league]) => {
    const held = prevLeagues[id]
    const teams = mergeLeagueTeams(
      replaceTeams ? sameTeams(held?.teams, league.teams) : withoutGone(held?.teams, league),
      league.teams,
    )
    return [id, { ...held, ...league, teams }] as const
  })
  return keepUnchanged(prevLeagues, {
    ...(replace ? {} : prevLeagues),
    ...Object.fromEntries(merged),
  })
}

export const mergeUsers = mergeDeep<LeagueUsers>
export const mergeAutopicks = mergeDeep<Autopicks>

type FreeAgents = Readonly<Record<string, readonly string[]>>

export const mergeTopFreeAgents = (
  held: FreeAgents | null | undefined,
  { leagueId, playerIds }: { readonly leagueId: string; readonly playerIds: readonly string[] },
) => (leagueId ? keepUnchanged(held, { ...held, [leagueId]: playerIds }) : held)
