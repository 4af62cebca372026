/*
 * Checks that optimizing a lineup adds just the points promised before, and that choosing
 * automatic lineups applies the best one at once. All cases share one season, clock and set of
 * leagues, so time and lineups carry over, and each test sets the clock near the first kickoff of
 * week 7 before it changes anything.
 */
import { createSeason } from '../../season/season'
import { createLeagues } from '../leagues'
import { MAIN_USER } from '../owners'
import { BENCH, isStarterSlot } from './slots'

const WEEK = 7

const clock = { now: Date.UTC(2026, 9, 22, 16) }
const season = createSeason({
  clock: () => clock.now,
  start: { week: WEEK, day: 'Thursday', time: '12:00' },
})
const leagues = createLeagues(season)
/**
 * Built while the file loads, because `test.each` needs its rows before any test runs.
 */
const own = leagues
  .leaguesOf(MAIN_USER.userId)
  .filter(({ phase }) => phase === 'inseason' || phase === 'playoffs')
  .map((league) => ({ league, team: leagues.teamOf(league.id, MAIN_USER.userId) }))

test.each(own)(
  'the best lineup in $league.name adds the promised points, and then no more',
  (of) => {
    const { id: leagueId, settings } = of.league
    const teamId = of.team?.id ?? ''
    const projected = () => leagues.projectedPoints(leagueId, teamId, WEEK)
    // A missing gain becomes NaN, which isn't close to 0, so it can't pass for a lineup that is
    // already the best.
    const gain = () => leagues.lineupGain(leagueId, teamId, WEEK) ?? Number.NaN
    const [before, promised] = [projected(), gain()]
    expect(promised).toBeGreaterThan(1)

    // Some leagues lock all lineups at the week's first kickoff; then nothing can be gained.
    clock.now = season.week(WEEK).firstKickoff
    const isLocked = settings.rosterLockType === 'first_game'
    expect(gain() === 0).toBe(isLocked)

    // Locks begin at the very moment of the kickoff, so one millisecond earlier the players are
    // still open.
    clock.now -= 1
    leagues.optimizeLineup({ leagueId, teamId, userId: MAIN_USER.userId, week: WEEK })
    expect(projected()).toBeCloseTo(before + promised)
    expect(gain()).toBeCloseTo(0)
    expect(of.team?.optimizedAt).toBe(clock.now)
  },
)

test('a team gets its best lineup as soon as its manager chooses automatic lineups', () => {
  const { league, team } =
    own.find(({ league }) => league.settings.rosterLockType !== 'first_game') ?? {}
  const act = { leagueId: league?.id ?? '', teamId: team?.id ?? '', userId: MAIN_USER.userId }
  const gain = () => leagues.lineupGain(act.leagueId, act.teamId, WEEK) ?? Number.NaN
  clock.now = season.week(WEEK).firstKickoff - 1
  const starters = Object.entries(team?.rosters[WEEK] ?? {}).filter(([, slotId]) =>
    isStarterSlot(slotId),
  )
  // The lineup may already be the best one after the test above, so benching a starter makes sure
  // there is something to gain.
  const moves = Object.fromEntries(starters.slice(0, 1).map(([playerId]) => [playerId, BENCH]))
  leagues.movePlayers({ ...act, week: WEEK, moves })
  expect(gain()).toBeGreaterThan(0)
  leagues.chooseLineupMode({ ...act, mode: 'auto_optimize_lineup' })
  expect(gain()).toBeCloseTo(0)
})
