import type { League, LeagueTeam, Player, Season } from '../season/types'
import { countPoints } from './scoring'
import { isStarterSlot } from './slots'

const total = (points: readonly number[]) => points.reduce((sum, some) => sum + some, 0)

const startersOf = (team: LeagueTeam, week: number) =>
  Object.entries(team.rosters[week] ?? {})
    .filter(([, slotId]) => isStarterSlot(slotId))
    .map(([playerId]) => playerId)

/** What players and teams score under a league's own rules. */
export const createScorebook = (season: Season) => {
  const player = (league: League, playerId: string, week: number) =>
    countPoints(season.stats(playerId, week), league)
  const projectedPlayer = (league: League, playerId: string, week: number) =>
    countPoints(season.projectedStats(playerId, week), league)

  return {
    player,
    projectedPlayer,
    team: (league: League, team: LeagueTeam, week: number) =>
      total(startersOf(team, week).map((playerId) => player(league, playerId, week))),
    projectedTeam: (league: League, team: LeagueTeam, week: number) =>
      total(startersOf(team, week).map((playerId) => projectedPlayer(league, playerId, week))),
    /** For comparing players with each other; counts each of them once. */
    worth: (league: League, week: number) => {
      const known = new Map<Player, number>()
      return (someone: Player) => {
        const held = known.get(someone)
        if (held !== undefined) return held
        const points = projectedPlayer(league, someone.id, week)
        known.set(someone, points)
        return points
      }
    },
  }
}

export type Scorebook = ReturnType<typeof createScorebook>
