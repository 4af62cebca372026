/*
 * Finds the best lineup of a team for one week, either to set it or to tell what it would gain.
 * Both go through optimized, which returns a new roster and leaves the team as it is; only
 * optimizeLineup stores the result. The caller decides what a player is worth.
 */
import type { Player, Season } from '../season/types'
import { LeagueRuleError } from './LeagueRuleError'
import { bestLineup } from './lineups'
import { countIn, findPlayer, isLocked } from './rosterChanges'
import { BENCH, isStarterSlot, RESERVE } from './slots'
import type { League, LeagueTeam } from './types'

type Roster = Readonly<Record<string, string>>

interface Choice {
  readonly week: number
  readonly worth: (player: Player) => number
}

const setsLineups = ({ settings }: League) => settings.optimizeLineup === '1'

/** The best of those whose games are still to come start; who has played and the reserve stay. */
const optimized = (
  season: Season,
  league: League,
  roster: Roster,
  { week, worth }: Choice,
): Roster => {
  const players = Object.keys(roster).map((playerId) => findPlayer(season, playerId))
  const isFixed = (player: Player) =>
    roster[player.id] === RESERVE || isLocked(season, league, player, week)
  const fixed = Object.fromEntries(
    players.filter(isFixed).map(({ id }) => [id, roster[id] ?? BENCH]),
  )
  // Fixed players use up places: if a slot has 2 and a locked player holds one, 1 is left to fill.
  // The reserve offers 0, so nobody is moved there.
  const places = Object.entries(league.slots).map(([slotId, count]) => [
    slotId,
    slotId === RESERVE ? 0 : count - countIn(fixed, slotId),
  ])
  const movable = players.filter((player) => !isFixed(player))
  return { ...fixed, ...bestLineup({ slots: Object.fromEntries(places) }, movable, worth) }
}

export const optimizeLineup = (
  season: Season,
  league: League,
  team: LeagueTeam,
  choice: Choice,
) => {
  if (!setsLineups(league)) {
    throw new LeagueRuleError('notAllowed', 'In this league managers set their lineups themselves.')
  }
  const roster = team.rosters[choice.week]
  if (!roster) throw new LeagueRuleError('weekNotFound', 'Your team does not play in that week.')
  team.rosters[choice.week] = { ...optimized(season, league, roster, choice) }
  team.optimizedAt = season.now()
}

/** What the best lineup would add; null where there is none to set. */
export const lineupGain = (
  season: Season,
  league: League,
  { rosters }: LeagueTeam,
  choice: Choice,
): number | null => {
  const roster = rosters[choice.week]
  if (!roster || !setsLineups(league)) return null
  // Counts starters only, so moving a player between bench places gains nothing.
  const worthOf = (lineup: Roster) =>
    Object.entries(lineup)
      .filter(([, slotId]) => isStarterSlot(slotId))
      .reduce((sum, [playerId]) => sum + choice.worth(findPlayer(season, playerId)), 0)
  // With starters worth 95 now and 102.5 at best, the gain is 7.5. A lineup that is already worth
  // more than the computed one gives 0, not a negative number.
  return Math.max(0, worthOf(optimized(season, league, roster, choice)) - worthOf(roster))
}
