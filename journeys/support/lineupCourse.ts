/*
 * Plays random weeks of one fantasy team against the server's own roster functions and looks for a
 * broken lineup promise. `playLineups` opens a team from the seed, turns each number into a step
 * and passes the step's events to the watcher, which compares the rosters with those it saw
 * before. Steps change the shared `team`, `league` and `clock` objects in place, so each one
 * builds on what the earlier ones have left. Creating a step changes none of them; that happens in
 * `take`.
 */
import { HOUR } from '@/util/durations'
import { range } from '@/util/values'
import { createLeagues } from '../../server/leagues/leagues'
import { MAIN_USER } from '../../server/leagues/owners'
import { createLineupAssistant } from '../../server/leagues/rosters/lineupAssistant'
import { bestLineup } from '../../server/leagues/rosters/lineups'
import { replaceRosters, startAfresh } from '../../server/leagues/rosters/lineupsAhead'
import { isLocked } from '../../server/leagues/rosters/locks'
import { optimizeLineup } from '../../server/leagues/rosters/optimizing'
import { roomIn } from '../../server/leagues/rosters/room'
import { changeRoster, movePlayers } from '../../server/leagues/rosters/rosterChanges'
import { BENCH, isStarterSlot, RESERVE, slotOf } from '../../server/leagues/rosters/slots'
import { createScorebook } from '../../server/leagues/scorebook'
import type { LeagueTeam, Roster } from '../../server/leagues/types'
import { createRandom, type Random } from '../../server/season/random'
import { createSeason } from '../../server/season/season'
import type { Player, Season } from '../../server/season/types'
import { outcome } from '../../server/testing/outcome'
import { watchLineups } from './lineupPromises'
import type { LineupEvent } from './nextStarters'
import { canTakeBack, randomMoves } from './randomMoves'

const STARTS_AT = Date.UTC(2026, 9, 25, 22)
const WEEK = 6

/** The leagues of one user, after their drafts. Each course plays on with a copy of one. */
const drafted = createLeagues(
  createSeason({ clock: () => STARTS_AT, start: { week: WEEK, day: 'Tuesday', time: '12:00' } }),
)
  .leaguesOf(MAIN_USER.userId)
  .filter(({ isDrafted, phase }) => isDrafted && phase === 'inseason')

/** Some teams begin with a starter who is out for the season. */
const withInjured = (season: Season, lineup: Roster, random: Random): Roster => {
  if (random.chance(0.6)) return lineup
  const starter = random.pick(
    Object.keys(lineup).filter((id) => isStarterSlot(lineup[id] ?? BENCH)),
  )
  const injured = season.players.filter(
    ({ id, outSinceWeek, position }) =>
      outSinceWeek !== null && !(id in lineup) && position === season.player(starter)?.position,
  )
  if (injured.length === 0) return lineup
  // The starter leaves the roster altogether and the injured player gets his place, so the number
  // of players and the filled places stay as they were.
  const { [starter]: place = BENCH, ...others } = lineup
  return { ...others, [random.pick(injured).id]: place }
}

const openTeam = (random: Random) => {
  // The season reads the time through this object, so a step moves time on by setting `now`.
  const clock = { now: STARTS_AT }
  const start = { week: WEEK, day: 'Tuesday', time: '12:00' } as const
  const season = createSeason({ clock: () => clock.now, start })
  const model = random.pick(drafted)
  const [first] = model.teams.filter(({ ownerUserId }) => ownerUserId === MAIN_USER.userId)
  if (!first) throw new Error('No team')
  const players = Object.keys(first.rosters[WEEK] ?? {}).flatMap((id) => season.player(id) ?? [])
  // `model` belongs to a list that all courses share. The team gets a rosters object of its own,
  // so that one course can't leave its lineups to the next.
  const team: LeagueTeam = { ...first, rosters: {} }
  const settings = {
    ...model.settings,
    maxPlayerAddsWeek: '',
    undroppableList: '0',
    optimizeLineup: '1',
  }
  const league = {
    ...model,
    feed: [],
    settings,
    slots: { ...model.slots, [RESERVE]: 2 },
    teams: [team],
    waivers: {},
  }
  const scorebook = createScorebook(season)
  const worth = scorebook.worth(league, WEEK)
  const lineup = withInjured(season, bestLineup(league, players, worth), random)
  startAfresh(team, [WEEK, league.calendar.endWeek], lineup)
  const assistant = createLineupAssistant({ leagues: [league], scorebook, season })
  return { assistant, clock, league, scorebook, season, team }
}
export type TeamOfCourse = ReturnType<typeof openTeam>

const MODES = [null, 'auto_swap_inactives', 'auto_optimize_lineup'] as const

interface Step {
  readonly told: string
  /** Says after each change what the manager has done to a lineup, if anything. */
  readonly take: () => Iterable<LineupEvent | undefined>
}

const randomStep = (world: TeamOfCourse, random: Random): Step => {
  const { assistant, clock, league, scorebook, season, team } = world
  const { calendar } = league
  const present = season.currentWeek()
  const nameOf = (id: string) => `${season.player(id)?.position} ${id}`
  const inWords = (moves: Roster) =>
    Object.entries(moves)
      .map(([id, place]) => `${nameOf(id)} to ${place}`)
      .join(', ')
  const weekOf = () => (random.chance(0.65) ? present : random.integer(present, calendar.endWeek))
  const ids = () => Object.keys(team.rosters[present] ?? {})
  const starters = () => ids().filter((id) => isStarterSlot(team.rosters[present]?.[id] ?? BENCH))
  const oneOf = (list: readonly string[]) => (list.length > 0 ? random.pick(list) : '')

  const movesIn = (week: number) => randomMoves(world, team.rosters[week] ?? {}, random)
  const move = (week: number, moves: Roster) => {
    const roster = team.rosters[week] ?? {}
    // Has to be read before `movePlayers` changes the roster. If `moves` puts a player from the
    // bench into a starting place, `back` holds the bench for him. The caller gets it only if the
    // move was done and changed something.
    const back = Object.fromEntries(Object.keys(moves).map((id) => [id, roster[id] ?? BENCH]))
    const isMoved = Object.keys(moves).some((id) => moves[id] !== roster[id])
    const result = outcome(() => movePlayers(season, league, team, { moves, week }))
    return isMoved && result === 'done' ? back : undefined
  }
  const moveOne = (): Step => {
    const week = weekOf()
    const moves = movesIn(week)
    return {
      told: `in Week ${week}, the manager moves ${inWords(moves)}`,
      take: () => [move(week, moves) ? { kind: 'moved', moves, week } : undefined],
    }
  }
  /** Several moves in one week, taken back in reverse order. */
  const moveAndBack = (): Step => {
    const week = weekOf()
    const tries = random.integer(1, 3)
    const done: string[] = []
    return {
      // A getter, because `done` is filled while `take` runs. Read earlier, the text would list no
      // moves.
      get told() {
        return `in Week ${week}, the manager moves ${done.join('; ')}, and takes it back`
      },
      take: () => {
        const backs = range(1, tries).flatMap(() => {
          const moves = movesIn(week)
          const canReturn = canTakeBack(world, team.rosters[week] ?? {}, moves)
          const back = canReturn ? move(week, moves) : undefined
          if (back) done.push(inWords(moves))
          return back ? [back] : []
        })
        // The last move is undone first, since each `back` belongs to the roster right after its
        // own move. `every` stops at the first failure, and the event then says 'moved' without
        // `moves`. If no try succeeded, the list is empty and the event is 'undone', so the
        // watcher expects no change at all.
        const isBack = backs.toReversed().every((back) => move(week, back))
        return [{ kind: isBack ? 'undone' : 'moved', week }]
      },
    }
  }
  const places = Object.keys(league.slots).filter(isStarterSlot)
  const freeAgents = () =>
    season.players.filter(
      ({ id, position }) =>
        !team.rosters[present]?.[id] &&
        places.some((place) => slotOf(place)?.positions.includes(position)),
    )
  /** Often a player of the same position as the one who leaves. */
  const newcomer = (leaver?: Player) => {
    const pool = freeAgents()
    const alike = pool.filter(({ position }) => position === leaver?.position)
    // Seven times in ten the choice is among players of the leaver's position, if there are any.
    // Only the first 60 of the chosen list count.
    return random.pick((alike.length > 0 && random.chance(0.7) ? alike : pool).slice(0, 60))
  }
  /** Often a starter, or somebody who can't play this week. */
  const leaving = () => {
    const missing = ids().filter((id) => !season.isActive(id, present))
    if (random.chance(0.3) && missing.length > 0) return random.pick(missing)
    return oneOf(random.chance(0.7) ? starters() : ids())
  }
  const add = (): Step => {
    const drop = leaving()
    const player = newcomer(season.player(drop))
    const drops =
      roomIn(league, team.rosters[present] ?? {}) > 0 && random.chance(0.5) ? [] : [drop]
    return {
      told: `${nameOf(player.id)} is added${drops.length ? ` for ${nameOf(drop)}` : ''}`,
      take: () => {
        league.waivers = {}
        const change = { add: player.id, drops, trades: [] }
        outcome(() => changeRoster(season, league, team, change))
        return [undefined]
      },
    }
  }
  const drop = (): Step => {
    const id = oneOf(ids())
    return {
      told: `${nameOf(id)} is dropped`,
      take: () => {
        outcome(() => changeRoster(season, league, team, { drops: [id], trades: [] }))
        return [undefined]
      },
    }
  }
  /** One player for another. If one is locked, it counts from next week on. */
  const trade = (): Step => {
    const leaver = leaving()
    const player = newcomer(season.player(leaver))
    const isLate = [season.player(leaver), player].some(
      (one) => one && isLocked(season, league, one, present),
    )
    // In Week 6, a locked player makes this 7. If the present week is the last one, it lies beyond
    // the calendar and `weeks` is empty.
    const first = present + Number(isLate || random.chance(0.3))
    return {
      told: `${nameOf(leaver)} is traded for ${nameOf(player.id)} from Week ${first} on`,
      take: () => {
        const weeks = range(first, calendar.endWeek)
        // The trade has to work in every week it covers, or it isn't made in any. A leaver in
        // reserve needs extra room, because the newcomer goes to the bench and not to the reserve
        // place.
        const isPossible = weeks.every((week) => {
          const roster = team.rosters[week] ?? {}
          return (
            roster[leaver] &&
            !roster[player.id] &&
            (roster[leaver] !== RESERVE || roomIn(league, roster) > 0)
          )
        })
        // `every` is true for an empty list, so that case needs its own test. Without an event,
        // the watcher isn't called for this step.
        if (!isPossible || weeks.length === 0) return []
        const after = weeks.map((week) => {
          const { [leaver]: _, ...others } = team.rosters[week] ?? {}
          return [week, { ...others, [player.id]: BENCH }] as const
        })
        replaceRosters(season, league, team, after)
        return [undefined]
      },
    }
  }
  const optimize = (): Step => {
    const week = weekOf()
    return {
      told: `the best lineup is set for Week ${week}`,
      take: () => {
        const worth = scorebook.worth(league, week)
        outcome(() => optimizeLineup(season, league, team, { week, worth }))
        return [{ kind: 'optimized', week }]
      },
    }
  }
  const chooseMode = (): Step => {
    const mode = random.pick(MODES)
    return {
      told: `the automatic lineup is ${mode}`,
      take: () => {
        team.lineupMode = mode
        return [undefined]
      },
    }
  }
  const wait = (): Step => {
    const hours = random.pick([6, 48, 168, 168])
    return {
      told: `${hours} hours pass`,
      *take() {
        const end = clock.now + hours * HOUR
        // The assistant is asked again after each deadline, as its answer may depend on what has
        // just happened. A deadline after `end` waits for a later step: one that is due in 50
        // hours isn't reached by a wait of 48.
        for (let due = assistant.next(); due && due.at <= end; due = assistant.next()) {
          clock.now = due.at
          // The watcher looks twice: first when only the clock has moved, then after the assistant
          // has acted. This separates what the passing of time brings from what the assistant
          // does.
          yield
          due.happen()
          yield
        }
        clock.now = end
        yield
      },
    }
  }
  const ruleOut = (): Step => {
    const id = oneOf(starters())
    return {
      told: `${nameOf(id)} is ruled out of this week’s game`,
      take: () => {
        season.ruleOut(id)
        return [undefined]
      },
    }
  }
  // The shares are relative and add up to 116, so `moveOne` comes up in about 26% of the draws.
  // Only the chosen function is called, so the other kinds of step use up no random numbers.
  const steps: readonly (readonly [share: number, step: () => Step])[] = [
    [30, moveOne],
    [15, moveAndBack],
    [12, add],
    [5, drop],
    [8, trade],
    [5, optimize],
    [5, chooseMode],
    [30, wait],
    [6, ruleOut],
  ]
  return random.pickWeighted(steps, ([share]) => share)[1]()
}

/** Plays these steps with one team. If its lineups break a promise, returns what led to it. */
export const playLineups = (seed: string, steps: readonly number[]) => {
  const world = openTeam(createRandom(seed, 'team'))
  const told = [world.league.name]
  // Takes its first snapshot of the rosters here, so it has to be created before the first step.
  const faults = watchLineups(world)
  for (const [index, number] of steps.entries()) {
    // Each number seeds its own generator. A shorter list of steps therefore leaves the random
    // numbers of the remaining ones unchanged, though these may meet a different roster.
    const step = randomStep(world, createRandom(seed, number))
    for (const event of step.take()) {
      const [fault] = faults(event)
      if (!fault) continue
      // Keeps the failing step and cuts off the rest: a fault at index 2 returns three steps. The
      // text of the step is read only now, after `take` has run.
      return { steps: steps.slice(0, index + 1), told: [...told, step.told, JSON.stringify(fault)] }
    }
    told.push(step.told)
  }
  return undefined
}
