/*
 * Suggests players to pick up for a team, each paired with a player to drop. The three routes
 * share `ideasFor`, which checks the rights and the request's choices, finds candidates, asks
 * `waiverAdvice` to rate them, and sorts the useful ones. `listing` then lets each route shorten
 * that sorted list in its own way before `ideaResource` turns the ideas into documents. Since the
 * cuts come after sorting, each keeps the best ideas.
 */
import { RequestError } from '../http/RequestError'
import type { Weeks } from '../leagues/outlook'
import { BENCH, isStarterSlot, slotOf } from '../leagues/rosters/slots'
import type { League } from '../leagues/types'
import type { WaiverIdea } from '../leagues/waivers/waiverIdeas'
import { LAST_WEEK } from '../season/calendar'
import type { GameCall, GameRoute } from './call'
import { related, resource } from './documents'
import { rosterWeekOf } from './playerRecords'
import { findPlayers } from './playerSearch'
import { managedTeamOf } from './rights'
import { rounded } from './rounded'

const LONGEST_LIST = 50

/** Suggestions per position, and per lineup slot. */
const BEST_OF_EACH = 3

/**
 * The first key of this map and of the two below is the default in `chosen`, so their order
 * matters. Being maps, they don't find inherited names such as "constructor".
 */
const SORTS = new Map<string, (idea: WaiverIdea) => number>([
  ['starterPointsPercentChange', ({ starting }) => starting],
  ['benchPointsPercentChange', ({ bench }) => bench],
  ['teamWinsChange', ({ wins }) => wins],
])

/**
 * Each function gives the first and last week, both included. If the regular season ends in week
 * 14 and the league in week 17, "playoffs" in week 7 means 15 to 17, and in week 16 it means 16 to
 * 17.
 */
const INTERVALS = new Map<string, (week: number, league: League) => Weeks>([
  ['week', (week) => [week, week]],
  ['restOfSeason', (week, { calendar }) => [week, calendar.endWeek]],
  [
    'playoffs',
    (week, { calendar }) => [Math.max(week, calendar.regularSeasonEndWeek + 1), calendar.endWeek],
  ],
])

const STATUSES = new Map(['available', 'free', 'waivers'].map((status) => [status, status]))

/** The choice that the request names; default: the first one. */
const chosen = <Choice>(
  { fields }: GameCall,
  name: string,
  choices: ReadonlyMap<string, Choice>,
) => {
  const names = [...choices.keys()]
  const choice = choices.get(fields.maybe(name) ?? names[0] ?? '')
  if (choice !== undefined) return choice
  throw new RequestError(400, name, `"${name}" must be one of ${names.join(', ')}.`, name)
}

/**
 * Without the filter there is no restriction. Only existing starter slots are accepted, so asking
 * for the bench is refused.
 */
const slotIn = ({ fields }: GameCall) => {
  const slotId = fields.maybe('filter[positionId]')
  if (!slotId || (isStarterSlot(slotId) && slotOf(slotId))) return slotId
  throw new RequestError(400, 'positionId', 'There is no such position.', 'filter[positionId]')
}

/** Suggestions that improve the figure by which the list is sorted, the best first. */
const ideasFor = (call: GameCall): WaiverIdea[] => {
  // Comes first, so that the request is refused for a team the user may not manage before any
  // search is made.
  const { league, team } = managedTeamOf(call)
  const gainOf = chosen(call, 'sort', SORTS)
  const status = chosen(call, 'filter[playerStatus]', STATUSES)
  const weeksOf = chosen(call, 'filter[interval]', INTERVALS)
  const rosterWeek = rosterWeekOf(call, league)
  const week = call.fields.integer('filter[week]', rosterWeek, [1, LAST_WEEK])
  const players = findPlayers(call, league, rosterWeek, { status, slotId: slotIn(call) })
  // Gains are rounded before the comparison with 0, so a gain too small to show is left out.
  // Sorting uses the exact values, which keeps the order right among equal rounded figures.
  return call.leagues
    .waiverAdvice(league.id, team.id, { players, weeks: weeksOf(week, league) })
    .filter((idea) => rounded(gainOf(idea)) > 0)
    .sort((one, other) => gainOf(other) - gainOf(one))
}

/** The first `BEST_OF_EACH` ideas of each kind, in the same order. */
const firstOfEach = (ideas: readonly WaiverIdea[], kindOf: (idea: WaiverIdea) => string) => {
  const counts = new Map<string, number>()
  return ideas.filter((idea) => {
    // The count includes the current idea, so ideas 1 to 3 of a kind stay and the fourth is
    // dropped. `filter` keeps the incoming order.
    const count = (counts.get(kindOf(idea)) ?? 0) + 1
    counts.set(kindOf(idea), count)
    return count <= BEST_OF_EACH
  })
}

const ideaResource = ({ add, bench, drop, slotId, starting, wins }: WaiverIdea) => {
  // The same player is dropped, whatever the list is sorted by.
  const drops = { data: [{ type: 'players', id: drop.qorGlobalEntityId }] }
  // The resource has the added player's id, so clients can match it with the player.
  return resource(
    'claimix-players',
    add.qorGlobalEntityId,
    {
      deltaStarterPts: rounded(starting),
      deltaBenchPts: rounded(bench),
      deltaWins: rounded(wins),
      positionId: slotId,
      rostered: false,
    },
    {
      relationships: {
        player: related('players', add.qorGlobalEntityId),
        starterPtsDropPlayers: drops,
        benchPtsDropPlayers: drops,
        winsDropPlayers: drops,
      },
    },
  )
}

const listing =
  (choose: (ideas: readonly WaiverIdea[]) => readonly WaiverIdea[]) => (call: GameCall) => ({
    data: choose(ideasFor(call)).map(ideaResource),
  })

/**
 * The first route cuts by length alone, the second by the player's position, and the third by
 * lineup slot after leaving out ideas for the bench.
 */
export const CLAIMIX_V3_ROUTES: readonly GameRoute[] = [
  [
    'GET',
    '/leagues/:leagueId/teams/:teamId/claimixplayers',
    listing((ideas) => ideas.slice(0, LONGEST_LIST)),
  ],
  [
    'GET',
    '/leagues/:leagueId/teams/:teamId/claimixplayersperposition',
    listing((ideas) => firstOfEach(ideas, ({ add }) => add.position)),
  ],
  [
    'GET',
    '/leagues/:leagueId/teams/:teamId/claimixlineup',
    listing((ideas) =>
      firstOfEach(
        ideas.filter(({ slotId }) => slotId !== BENCH),
        ({ slotId }) => slotId,
      ),
    ),
  ],
]
