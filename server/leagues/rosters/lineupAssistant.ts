/*
 * Turns the season's remaining kickoffs into a queue of due events and sets lineups at each one.
 * `next` offers the first kickoff in the queue; its `happen` removes it and passes a turn for each
 * team with a mode and a roster that week to the function for that mode. Until `happen` is called,
 * `next` keeps offering the same kickoff.
 */
import type { Season } from '../../season/types'
import type { Book } from '../due'
import type { Scorebook } from '../scorebook'
import type { League, LeagueTeam, LineupMode } from '../types'
import { createBackups } from './backups'
import { setLineup } from './lineupsAhead'
import { isLocked } from './locks'
import { optimizeLineup, setsLineups } from './optimizing'
import { findPlayer } from './rosterChanges'
import { BENCH, fits, isStarterSlot, ROSTER_SLOTS } from './slots'

interface World {
  readonly season: Season
  readonly scorebook: Scorebook
  readonly leagues: readonly League[]
}

/**
 * `at` is the moment the turn was due, which can be earlier than now if the leagues are settled
 * late; locks and lineups go by it.
 */
interface Turn {
  readonly at: number
  readonly league: League
  readonly team: LeagueTeam
  readonly week: number
}

/** Sets the lineups of teams with a `lineupMode`, just before each kickoff. */
export const createLineupAssistant = ({ leagues, scorebook, season }: World): Book => {
  const backupsOf = createBackups(season, scorebook)
  // Games that kick off together share one turn.
  const kickoffs = [...new Set(season.games.map(({ kickoff }) => kickoff))]
    .filter((kickoff) => kickoff > season.now())
    .sort((one, other) => one - other)

  /** If a starter doesn't play, the first backup who fits the slot replaces him. */
  const swapInactives = ({ at, league, team, week }: Turn) => {
    // A copy: `setLineup` compares it with the stored roster and would see no change if that were
    // edited in place.
    const roster = { ...team.rosters[week] }
    const canMove = (playerId: string) =>
      !isLocked(season, league, findPlayer(season, playerId), week, at)
    const waiting = backupsOf(league, team, week).filter(
      (playerId) => season.isActive(playerId, week) && canMove(playerId),
    )
    for (const { id: slotId } of ROSTER_SLOTS.filter(({ id }) => isStarterSlot(id))) {
      const inactive = Object.keys(roster).filter(
        (playerId) =>
          roster[playerId] === slotId && !season.isActive(playerId, week) && canMove(playerId),
      )
      for (const playerId of inactive) {
        const place = waiting.findIndex((id) => fits(findPlayer(season, id), slotId))
        // No fit gives -1, with which `splice` would take the last backup. Taking the found one
        // out of `waiting` keeps him from filling a second slot.
        for (const backup of place < 0 ? [] : waiting.splice(place, 1)) {
          Object.assign(roster, { [playerId]: BENCH, [backup]: slotId })
        }
      }
    }
    setLineup(season, league, team, { at, isForThoseAway: true, lineup: roster, week })
  }

  const startTheBest = ({ at, league, team, week }: Turn) => {
    if (!setsLineups(league)) return
    const worth = scorebook.worth(league, week)
    optimizeLineup(season, league, team, { at, week, worth })
  }

  const MODES: Readonly<Record<LineupMode, (turn: Turn) => void>> = {
    auto_swap_inactives: swapInactives,
    auto_optimize_lineup: startTheBest,
  }

  const setLineups = (at: number) => {
    const week = season.weekAt(at)
    for (const league of leagues) {
      for (const team of league.teams) {
        if (team.lineupMode && team.rosters[week]) {
          MODES[team.lineupMode]({ at, league, team, week })
        }
      }
    }
  }

  return {
    next: () => {
      const [kickoff] = kickoffs
      if (kickoff === undefined) return undefined
      const at = kickoff - 1
      const happen = () => {
        kickoffs.shift()
        setLineups(at)
      }
      return { at, happen }
    },
  }
}
