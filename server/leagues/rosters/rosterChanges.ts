/*
 * Moves players within a lineup, and adds or drops them. Both paths run their checks against the
 * current rosters first and throw at the first broken rule; only then do they hand new rosters to
 * `setLineup` or `replaceRosters`. A move concerns a single week, while an add or drop concerns
 * all weeks that are left. `rostersAfter` only works out the result, so a change can be tried
 * without making it, and `changeRoster` carries it out.
 */
import { range } from '@/util/values'
import { remember } from '../../season/collections'
import { nameOf } from '../../season/people'
import type { Player, Season } from '../../season/types'
import { LeagueRuleError } from '../LeagueRuleError'
import { refusePromised } from '../trades/tradeRules'
import type { Trade } from '../trades/trades'
import type { League, LeagueTeam, Roster } from '../types'
import { putOnWaivers } from '../waivers/waiverRuns'
import { refuseFurtherAdds } from './addLimits'
import { replaceRosters, setLineup } from './lineupsAhead'
import { refuseLocked } from './locks'
import { overfull, refuseCrowded, roomIn } from './room'
import { BENCH, fits, mayBeReserved, RESERVE, slotOf } from './slots'
import { refuseToDrop } from './undroppable'

export const findPlayer = (season: Season, playerId: string): Player => {
  const player = season.player(playerId)
  if (!player) throw new LeagueRuleError('playerNotFound', 'We couldn’t find this player.')
  return player
}

/**
 * Neither place is a starting one, so such a move can't change who scores.
 */
const isReserveMove = (from: string, to: string) =>
  (from === BENCH && to === RESERVE) || (from === RESERVE && to === BENCH)

export const movePlayers = (
  season: Season,
  league: League,
  team: LeagueTeam,
  { week, moves }: { week: number; moves: Readonly<Record<string, string>> },
) => {
  const roster = team.rosters[week]
  if (!roster) throw new LeagueRuleError('weekNotFound', 'Your team doesn’t play that week.')

  for (const [playerId, slotId] of Object.entries(moves)) {
    const player = findPlayer(season, playerId)
    const from = roster[playerId]
    if (!from) {
      throw new LeagueRuleError('playerNotOwned', `${nameOf(player)} isn’t on your team.`)
    }
    // Players who keep their place skip the checks below, so a request may list a whole lineup
    // even if some of its players are locked.
    if (from === slotId) continue
    // A move between bench and reserve is open to locked players, but not in a past week, where
    // `refuseLocked` refuses everyone.
    if (week < season.currentWeek() || !isReserveMove(from, slotId)) {
      refuseLocked(season, league, player, week)
    }
    const isAllowed = fits(player, slotId) && (slotId !== RESERVE || mayBeReserved(player))
    // Refuses places that the league doesn't have as well as those with a count of 0.
    if (!isAllowed || !league.slots[slotId]) {
      const place = slotOf(slotId)?.name ?? 'that place'
      throw new LeagueRuleError('wrongPosition', `${nameOf(player)} can’t play as ${place}.`)
    }
  }

  // Places are counted after all moves together, so two players can swap even if both places are
  // full.
  const next = { ...roster, ...moves }
  const full = overfull(league, next)
  if (full) throw new LeagueRuleError('slotFull', `There’s no room at ${slotOf(full)?.name}.`)
  // A team with too many players can still set its lineup.
  if (roomIn(league, next) < roomIn(league, roster)) refuseCrowded(league, [[week, next]])
  setLineup(season, league, team, { lineup: next, week })
}

interface RosterChange {
  readonly add?: string | undefined
  readonly drops: readonly string[]
  /** The league's open trades. */
  readonly trades: readonly Trade[]
  /** The time of the change. For a claim, it's the end of the waiver period. Default: now. */
  readonly at?: number
}

/**
 * The team's rosters after a change, from its week to the end of the season. Refuses changes that
 * the league doesn't allow.
 */
export const rostersAfter = (
  season: Season,
  league: League,
  team: LeagueTeam,
  { add, drops, trades, at = season.now() }: RosterChange,
) => {
  // Before the league's first week, a change applies from that week on: in week 1 of a league that
  // starts in week 3, this gives 3.
  const week = Math.max(season.weekAt(at), league.calendar.startWeek)
  const weeks = range(week, league.calendar.endWeek)
  if (!league.isDrafted) {
    throw new LeagueRuleError('notDrafted', 'You can add and drop players after the draft.')
  }
  if (!team.rosters[week]) {
    throw new LeagueRuleError('seasonOver', 'This league’s season is over.')
  }

  for (const playerId of drops) {
    const player = findPlayer(season, playerId)
    // The player has to be on the team in every week that is left, as the drop removes him from
    // all of them.
    const missing = weeks.find((later) => !team.rosters[later]?.[playerId])
    if (missing !== undefined) {
      // A trade may move the player in a later week.
      const since = missing > week ? ` in Week ${missing}` : ''
      throw new LeagueRuleError('playerNotOwned', `${nameOf(player)} isn’t on your team${since}.`)
    }
    refuseToDrop(league, player)
    refusePromised(season, [playerId], trades)
    refuseLocked(season, league, player, week, at)
  }
  if (add !== undefined) {
    refuseUnavailable(season, league, findPlayer(season, add), week, at)
    // Passes the actual week of the change, not the one raised to the league's start.
    refuseFurtherAdds(league, team, season.weekAt(at))
  }

  const changed = remember((before: Roster): Roster => {
    // Works on a copy, so the team's rosters stay as they are if the check for room refuses the
    // change.
    const roster = { ...before }
    for (const playerId of drops) delete roster[playerId]
    if (add !== undefined) roster[add] = BENCH
    return roster
  })
  const after = weeks.map((later) => [later, changed(team.rosters[later] ?? {})] as const)
  // Drops are already taken off here, so a full team can add one player for another. A drop alone
  // isn't checked, so a team with too many players can still shrink.
  if (add !== undefined) refuseCrowded(league, after)
  return after
}

/** Adds and drops apply from their week to the end of the season. */
export const changeRoster = (
  season: Season,
  league: League,
  team: LeagueTeam,
  change: RosterChange,
) => {
  // The time is read once and passed on, so the checks, the new rosters and the waivers all go by
  // the same moment.
  const { at = season.now(), drops } = change
  const after = rostersAfter(season, league, team, { ...change, at })
  replaceRosters(season, league, team, after, at)
  putOnWaivers(season, league, drops, at)
}

const refuseUnavailable = (
  season: Season,
  league: League,
  player: Player,
  week: number,
  at: number,
) => {
  const name = nameOf(player)
  // A player who joins a team only in a later week is taken now, too, since the add would apply to
  // that week as well.
  const isOwnedIn = (later: number) =>
    league.teams.some(({ rosters }) => rosters[later]?.[player.id] !== undefined)
  if (range(week, league.calendar.endWeek).some(isOwnedIn)) {
    throw new LeagueRuleError('playerTaken', `${name} is already on a team.`)
  }
  // The bench and the reserve don't count: a player needs a starting place that fits.
  if (
    !Object.keys(league.slots).some(
      (slotId) => slotId !== BENCH && slotId !== RESERVE && fits(player, slotId),
    )
  ) {
    throw new LeagueRuleError('wrongPosition', `This league doesn’t use ${name}’s position.`)
  }
  // Waivers that end exactly at `at` are over, so a claim handled at the end of the period gets
  // through.
  if ((league.waivers[player.id] ?? 0) > at) {
    throw new LeagueRuleError('playerOnWaivers', `${name} is on waivers. Put in a claim instead.`)
  }
  if (league.settings.waiverLock === '1') refuseLocked(season, league, player, week, at)
}
