import type { Player, Season } from '../../season/types'
import { LeagueRuleError } from '../LeagueRuleError'
import type { League, LeagueTeam, Roster } from '../types'
import { bestLineup } from './lineups'
import { setLineup } from './lineupsAhead'
import { isLocked } from './locks'
import { countIn } from './room'
import { findPlayer } from './rosterChanges'
import { BENCH, isStarterSlot, RESERVE } from './slots'

interface Choice {
  readonly week: number
  readonly worth: (player: Player) => number
  /** When the lineup is set; just before a kickoff if it's automatic. Default: now. */
  readonly at?: number
}

export const setsLineups = ({ settings }: League) => settings.optimizeLineup === '1'

export const refuseToOptimize = (league: League) => {
  if (setsLineups(league)) return
  throw new LeagueRuleError(
    'notAllowed',
    'This league doesn’t allow lineup help. Set your lineup yourself.',
  )
}

/**
 * Splits a roster: locked players and the reserve keep their slots, the others can use the
 * remaining `slots`.
 */
export const openPart = (
  season: Season,
  league: League,
  roster: Roster,
  { at, week }: Pick<Choice, 'at' | 'week'>,
) => {
  const players = Object.keys(roster).map((playerId) => findPlayer(season, playerId))
  const isFixed = (player: Player) =>
    roster[player.id] === RESERVE || isLocked(season, league, player, week, at)
  const fixed = Object.fromEntries(
    players.filter(isFixed).map(({ id }) => [id, roster[id] ?? BENCH]),
  )
  const places = Object.entries(league.slots).map(([slotId, count]) => [
    slotId,
    slotId === RESERVE ? 0 : count - countIn(fixed, slotId),
  ])
  const slots: League['slots'] = Object.fromEntries(places)
  return { fixed, movable: players.filter((player) => !isFixed(player)), slots }
}

/** The best lineup that is still possible; locked players keep their slots. */
export const bestPossible = (
  season: Season,
  league: League,
  roster: Roster,
  { worth, ...when }: Choice,
): Roster => {
  const { fixed, movable, slots } = openPart(season, league, roster, when)
  return { ...fixed, ...bestLineup({ slots }, movable, worth) }
}

export const optimizeLineup = (
  season: Season,
  league: League,
  team: LeagueTeam,
  choice: Choice,
) => {
  refuseToOptimize(league)
  const roster = team.rosters[choice.week]
  if (!roster) throw new LeagueRuleError('weekNotFound', 'Your team doesn’t play that week.')
  const lineup = bestPossible(season, league, roster, choice)
  setLineup(season, league, team, { ...choice, isForThoseAway: true, lineup })
  team.optimizedAt = choice.at ?? season.now()
}

/**
 * Points that the best lineup would add; null if the team has no lineup in this week, or if the
 * league doesn't allow lineup help.
 */
export const lineupGain = (
  season: Season,
  league: League,
  { rosters }: LeagueTeam,
  choice: Choice,
): number | null => {
  const roster = rosters[choice.week]
  if (!roster || !setsLineups(league)) return null
  const worthOf = (lineup: Roster) =>
    Object.entries(lineup)
      .filter(([, slotId]) => isStarterSlot(slotId))
      .reduce((sum, [playerId]) => sum + choice.worth(findPlayer(season, playerId)), 0)
  return Math.max(0, worthOf(bestPossible(season, league, roster, choice)) - worthOf(roster))
}
