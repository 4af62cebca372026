/*
 * Tests the league service as a whole at one fixed moment, a Sunday evening in week 7 when some
 * games have kicked off and others haven't. It recomputes wins from raw statistics and compares
 * them with the standings, then checks phases, roster sizes, roster changes and joining. The
 * roster tests need a team with one locked and one movable bench player, which openTeam searches
 * for in the drafted leagues. The clock never moves here, so a player's lock doesn't change during
 * a test.
 */
import { createSeason } from '../season/season'
import { outcome } from '../testing/outcome'
import { createLeagues } from './leagues'
import { MAIN_USER, NEWCOMER } from './owners'
import { roomIn } from './rosters/room'
import { BENCH, isStarterSlot } from './rosters/slots'
import type { League } from './types'

const SUNDAY_EVENING = Date.UTC(2026, 9, 25, 22)
/**
 * The number of a week in the season, not a duration.
 */
const WEEK = 7
/**
 * For these statistics the scoring value is the amount needed for one point, so pointsFor divides
 * by it; for the others it multiplies.
 */
const YARDAGE = ['5', '14', '21', '27', '52']

const open = () => {
  const season = createSeason({ clock: () => SUNDAY_EVENING })
  return { season, leagues: createLeagues(season) }
}

/** A team whose bench has a locked player, and a receiver who can still be moved. */
const openTeam = () => {
  const { season, leagues } = open()
  for (const league of leagues.all.filter(({ isDrafted }) => isDrafted)) {
    for (const team of league.teams) {
      const bench = leagues
        .roster(league.id, team.id, WEEK)
        .filter(({ slotId }) => slotId === BENCH)
      const locked = bench.find(({ isEditable }) => !isEditable)?.playerId
      const waiting = bench.find(
        ({ isEditable, playerId }) => isEditable && season.player(playerId)?.position === 'WR',
      )?.playerId
      const act = { leagueId: league.id, teamId: team.id, userId: team.ownerUserId }
      if (locked && waiting) return { season, leagues, league, team, act, locked, waiting }
    }
  }
  throw new Error('No such team')
}

test('the standings match the results computed from the statistics', () => {
  const { season, leagues } = open()
  const pointsFor = ({ scoring }: League, [stat, amount]: readonly [string, number]) => {
    const value = scoring.values[stat] ?? 0
    // A value of zero has to leave here, before the division. With a value of 10, an amount of 57
    // gives 5.7 points with fractions and 5 without; a negative amount costs points with fractions
    // but gives 0 without.
    if (!value || !YARDAGE.includes(stat)) return amount * value
    return scoring.countsFractions ? amount / value : Math.max(0, Math.trunc(amount / value))
  }
  const scoreOf = (league: League, teamId: string, week: number) =>
    Object.entries(leagues.team(league.id, teamId).rosters[week] ?? {})
      .filter(([, slotId]) => isStarterSlot(slotId))
      .flatMap(([playerId]) => Object.entries(season.stats(playerId, week)))
      .reduce((points, figure) => points + pointsFor(league, figure), 0)

  for (const league of leagues.all.filter(({ isDrafted }) => isDrafted)) {
    // Teams start at 0, so one without a win still has a number to compare with its standing.
    const wins = new Map(league.teams.map(({ id }) => [id, 0]))
    for (const { week, homeTeamId, awayTeamId } of league.matchups) {
      // Week 7 is still being played at the fixed time, so wins come from the weeks before it.
      if (week >= WEEK) continue
      const margin = scoreOf(league, homeTeamId, week) - scoreOf(league, awayTeamId, week)
      // Sums of fractions can differ by a rounding error, so a margin under 0.005 is a tie and
      // gives nobody a win.
      if (Math.abs(margin) < 0.005) continue
      const winner = margin > 0 ? homeTeamId : awayTeamId
      wins.set(winner, (wins.get(winner) ?? 0) + 1)
    }
    for (const standing of leagues.standings(league.id)) {
      expect(standing.wins).toBe(wins.get(standing.teamId))
    }
  }
})

test('there are leagues in every phase, and a finished one has final places', () => {
  const { leagues } = open()
  const phases = leagues.all.map(({ phase }) => phase)
  expect(new Set(phases)).toEqual(
    new Set(['inseason', 'playoffs', 'finished', 'predraft', 'draft']),
  )

  const finished = leagues.all.find(({ phase }) => phase === 'finished')
  const places = leagues.standings(finished?.id ?? '').map(({ place }) => place)
  // Without the comparison function, sort would order the numbers as text and put 10 before 2.
  expect(places.sort((a, b) => a - b)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10])
})

test('no team has more players than its league allows', () => {
  const { leagues } = open()
  const crowded = leagues.all.flatMap((league) =>
    league.teams.filter(({ rosters }) =>
      Object.values(rosters).some((roster) => roomIn(league, roster) < 0),
    ),
  )
  expect(crowded).toEqual([])
})

describe('the roster', () => {
  // Runs once, and the tests in this block share the result. The refused changes must leave the
  // teams as they were, so that the last test, which does change them, still finds its players.
  const { season, leagues, league, team, act, locked, waiting } = openTeam()
  const free = () => leagues.freeAgents(league.id, WEEK)
  const isWaiting = (playerId: string) => {
    const club = season.player(playerId)?.clubAbbreviation ?? ''
    // A club without a game this week has no kickoff; Infinity makes its players count as still to
    // come.
    return (season.gameOfClub(club, WEEK)?.kickoff ?? Infinity) > season.now()
  }
  const freeAgent = (isToCome: boolean) =>
    free().find((playerId) => isWaiting(playerId) === isToCome) ?? ''
  const rival = league.teams.find(({ id }) => id !== team.id)
  const rivalsPlayer = Object.keys(rival?.rosters[WEEK] ?? {})[0] ?? ''
  const move = (playerId: string, slotId: string) =>
    leagues.movePlayers({ ...act, week: WEEK, moves: { [playerId]: slotId } })

  // Each change is wrapped in a function, so it runs inside outcome and not while the table is
  // built.
  test.each<[string, () => unknown, string]>([
    ['moving a player after kickoff', () => move(locked, '3'), 'playerLocked'],
    ['moving a player to a full slot', () => move(waiting, '3'), 'slotFull'],
    ['moving another team’s player', () => move(rivalsPlayer, BENCH), 'playerNotOwned'],
    [
      'a move by another user',
      () => leagues.movePlayers({ ...act, userId: NEWCOMER.userId, week: WEEK, moves: {} }),
      'notYourTeam',
    ],
    [
      'a drop after kickoff',
      () => leagues.dropPlayer({ ...act, dropPlayerId: locked }),
      'playerLocked',
    ],
    [
      'adding a player after kickoff',
      () => leagues.addPlayer({ ...act, addPlayerId: freeAgent(false) }),
      'playerLocked',
    ],
    [
      'adding an owned player',
      () => leagues.addPlayer({ ...act, addPlayerId: rivalsPlayer }),
      'playerTaken',
    ],
  ])('refuses %s', (_name, change, rule) => {
    // A deep copy, because comparing league.teams with itself would miss changes made in place.
    const before = structuredClone(league.teams)
    expect(outcome(change)).toBe(rule)
    expect(league.teams).toEqual(before)
  })

  test('has the added player for the rest of the season, and the dropped one is on waivers', () => {
    const [addPlayerId, dropPlayerId] = [freeAgent(true), waiting]
    leagues.addPlayer({ ...act, addPlayerId, dropPlayerIds: [dropPlayerId] })

    expect(leagues.ownerOf(league.id, addPlayerId, 17)).toBe(team.id)
    expect(leagues.ownerOf(league.id, dropPlayerId)).toBeNull()
    expect(league.feed.at(-1)).toMatchObject({ kind: 'add', addPlayerId, dropPlayerId })
    // Giving up the added player frees a place, so it is the waivers that refuse the return, not a
    // full roster.
    const takeBack = () =>
      leagues.addPlayer({ ...act, addPlayerId: dropPlayerId, dropPlayerIds: [addPlayerId] })
    expect(outcome(takeBack)).toBe('playerOnWaivers')
  })
})

test('joining a private league requires its password and an open place', () => {
  const { leagues } = open()
  const { userId } = MAIN_USER
  const { id: leagueId, password } = leagues.createLeague({ userId, name: ' Mine ', maxTeams: 4 })
  const join = (joining: string, word = password ?? '') =>
    outcome(() => leagues.joinLeague({ leagueId, userId: joining, password: word }))

  expect(join(NEWCOMER.userId, 'guess')).toBe('leaguePassword')
  expect(join(userId)).toBe('alreadyJoined')
  // The creator holds one of the four places, so three more users fit and the fourth is refused.
  // The calls run in the order of the ids.
  expect(['1003', '1010', '1011', '1012'].map((other) => join(other))).toEqual([
    'done',
    'done',
    'done',
    'LEAGUE_FULL',
  ])
  expect(leagues.league(leagueId)).toMatchObject({ name: 'Mine', phase: 'predraft' })
  // Four teams make two pairs a week.
  expect(leagues.matchups(leagueId, 8)).toHaveLength(2)
})
