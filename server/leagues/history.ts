/*
 * Makes up a league's past: a draft, the weeks played so far with their roster moves, and some
 * conversations. playSeason fills the teams' rosters week by week and returns the moves as news
 * without touching the feed. writeFeed merges such moves with invented talk and adds them by time,
 * because feed ids follow the order of adding and a reply needs its opening's id.
 */
import { range } from '@/util/values'
import type { Random } from '../season/random'
import type { FeedItem, League, LeagueTeam, Player, Season } from '../season/types'
import { addNews } from './feed'
import { bestLineup, draftTeams } from './lineups'
import { CONVERSATIONS } from './plans'
import type { Scorebook } from './scorebook'
import { BENCH, fits, isStarterSlot } from './slots'

const HOUR = 3_600_000
const MOVES_A_WEEK = 3

type News = Parameters<typeof addNews>[1]
interface World {
  readonly season: Season
  readonly scorebook: Scorebook
  readonly random: Random
}

const byId = (season: Season, ids: readonly string[]) =>
  ids.flatMap((id) => season.player(id) ?? [])

/** Who may be picked in the league, the most promising first. */
export const freeAgentsOf = (
  league: League,
  players: readonly Player[],
  week: number,
  worth: (player: Player) => number,
): Player[] => {
  // Ownership is read from this one week, so its rosters must be filled in first. A missing roster
  // counts as empty, and its players would look free.
  const owned = new Set(league.teams.flatMap((team) => Object.keys(team.rosters[week] ?? {})))
  const slots = Object.keys(league.slots).filter(isStarterSlot)
  return players
    .filter((player) => !owned.has(player.id) && slots.some((slotId) => fits(player, slotId)))
    .sort((a, b) => worth(b) - worth(a))
}

/** A few managers trade their worst bench player for a better free agent. */
const makeMoves = (league: League, week: number, { season, scorebook, random }: World): News[] => {
  const worth = scorebook.worth(league, week)
  const opensAt = season.week(week).startsAt + 33 * HOUR
  const free = freeAgentsOf(league, season.players, week, worth)
  const movers = random.shuffle(league.teams).slice(0, MOVES_A_WEEK)

  return movers.flatMap((team): News[] => {
    const at = opensAt + random.integer(0, 24 * 60) * 60_000
    const roster = team.rosters[week]
    // A move that would still lie in the future is skipped, so the current week may get fewer than
    // MOVES_A_WEEK.
    if (!roster || at > season.now()) return []
    const bench = byId(season, Object.keys(roster)).filter(({ id }) => roster[id] === BENCH)
    const [worst] = bench.sort((a, b) => worth(a) - worth(b))
    const best = free.find(({ position }) => position === worst?.position)
    if (!worst || !best || worth(best) <= worth(worst)) return []

    delete roster[worst.id]
    roster[best.id] = BENCH
    // The week's movers share this list, so a player who is taken has to leave it, or two teams
    // could add the same one.
    free.splice(free.indexOf(best), 1)
    const players = { addPlayerId: best.id, dropPlayerId: worst.id }
    return [{ kind: 'add', at, week, userId: team.ownerUserId, teamId: team.id, ...players }]
  })
}

const setLineup = (league: League, team: LeagueTeam, week: number, world: World) => {
  const players = byId(world.season, Object.keys(team.rosters[week] ?? {}))
  team.rosters[week] = bestLineup(league, players, world.scorebook.worth(league, week))
}

/** Drafts the teams and plays the weeks up to now; later weeks start from the present lineup. */
export const playSeason = (league: League, world: World): News[] => {
  const { startWeek, endWeek } = league.calendar
  const { season, scorebook } = world
  const lastPlayed = Math.min(endWeek, season.currentWeek())
  const picks = draftTeams(league, season.players, scorebook.worth(league, startWeek))
  league.draftedPlayerIds = picks.map(({ playerId }) => playerId)
  for (const team of league.teams) {
    const own = picks.filter(({ teamId }) => teamId === team.id)
    team.rosters[startWeek] = Object.fromEntries(own.map(({ playerId }) => [playerId, BENCH]))
  }

  const news = range(startWeek, lastPlayed).flatMap((week) => {
    // Each team needs a roster for this week before the moves start, because free agents are the
    // players on none of them.
    for (const team of league.teams) team.rosters[week] ??= { ...team.rosters[week - 1] }
    for (const team of league.teams) setLineup(league, team, week, world)
    const moves = week === startWeek ? [] : makeMoves(league, week, world)
    // Lineups are set a second time because added players arrive on the bench and may deserve to
    // start. The first time is needed so that makeMoves sees who is really left on the bench.
    for (const team of league.teams) setLineup(league, team, week, world)
    return moves
  })
  for (const team of league.teams) {
    for (const week of range(lastPlayed + 1, endWeek)) {
      team.rosters[week] = { ...team.rosters[lastPlayed] }
    }
  }
  return news
}

const talk = (league: League, { season, random }: World): News[][] =>
  random
    .shuffle(CONVERSATIONS)
    .slice(0, 6)
    .map((lines) => {
      const opening = season.now() - random.integer(2, 30 * 24) * HOUR
      return lines.map((body, index): News => {
        const { id, ownerUserId } = random.pick(league.teams)
        // Each line has its own 20 minutes and lands up to 19 minutes into them, so lines can't
        // swap places: the second comes 20 to 39 minutes after the opening time. That time is at
        // least two hours ago, so a sixth line comes by minute 119, still in the past.
        const at = opening + (index * 20 + random.integer(0, 19)) * 60_000
        const week = season.weekAt(at)
        return { kind: 'message', at, week, userId: ownerUserId, teamId: id, body }
      })
    })

/** Writes the league's feed in the order in which things happened. */
export const writeFeed = (league: League, moves: readonly News[], world: World) => {
  const openings = new Map<News, FeedItem>()
  const answers = new Map<News, News>()
  const conversations = talk(league, world)
  for (const [opening, ...replies] of conversations) {
    for (const reply of replies) if (opening) answers.set(reply, opening)
  }
  // Sorting by time adds an opening before its replies, so its id is known when they look it up.
  // Both maps have the news objects themselves as keys, so copying the objects before this loop
  // would lose the parents.
  for (const news of [...moves, ...conversations.flat()].sort((a, b) => a.at - b.at)) {
    const opening = answers.get(news)
    const parentId = (opening && openings.get(opening)?.id) ?? null
    openings.set(news, addNews(league, { ...news, parentId }))
  }
}
