/** @jest-environment node */
import * as gameLoads from '@/api/vuzazad/actions/game'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { logout } from '@/auth/session'
import { getTeamsInLeague } from '@/domain/league/selectors'
import { determineDefaultWeek } from '@/domain/selected/selectors'
import { appStateActions } from '@/store/actionTypes/appState'
import { getUserId } from '@/store/userSelectors'
import { SECOND } from '@/util/durations'
import { MAIN_USER } from '../server/leagues/owners'
import { createRandom } from '../server/season/random'
import { createManager } from './support/manager'
import { type OpenLeague, openLeague } from './support/openLeague'
import { shownTeam } from './support/shown'
import { createWeather } from './support/weather'

/**
 * Without the variable, each run uses the same seed, so a failure can be repeated either way.
 */
const SEED = process.env.SEED ?? '1'
const STEPS = 400
const SUNDAY = { week: 7, day: 'Sunday', time: '11:00' } as const

/** Paths of requests that change a team's players. */
const CHANGES = /^\/v2\/league\/team\/(editroster|optimizelineup|addplayer|dropplayer)$/
/**
 * Of the changes above, the ones that the test expects to find in a league's feed, each exactly
 * once.
 */
const TRANSACTIONS = /^\/v2\/league\/team\/(add|drop)player$/

/** In seconds. By then, the app has sent each lost change again, or given up. */
const LAST_TRY = 60

/** A change that gets lost is sent again with the same id. */
const countChanges = (requests: OpenLeague['network']['log']) =>
  new Set(requests.map(({ changeId }) => changeId)).size

/**
 * Includes entries from before the test, so only the difference between two counts tells what the
 * test has added.
 */
const transactionsIn = ({ leagues }: OpenLeague) =>
  leagues.all.flatMap(({ feed }) => feed.filter(({ kind }) => kind !== 'message')).length

/** Leagues in the store that the user isn't in, such as those of the previous user. */
const foreignLeagues = ({ getState, leagues }: OpenLeague) => {
  const { leagueState, teamRosterState, userState } = getState()
  // Asks for the leagues of whoever is signed in at the moment, so the check also holds after a
  // change of user.
  const own = leagues.leaguesOf(getUserId(userState)).map(({ id }) => id)
  return [leagueState.leagues, teamRosterState.teamRosters]
    .flatMap((held) => Object.keys(held ?? {}))
    .filter((leagueId) => !own.includes(leagueId))
}

/** Returns to the app as the main user, late enough that the leagues load again. */
const returnHome = async ({ dispatch, getState, signIn }: OpenLeague) => {
  jest.advanceTimersByTime(11_000)
  dispatch({ type: appStateActions.FOREGROUND })
  // The random steps may have ended with another user, or with nobody signed in.
  if (getUserId(getState().userState) !== MAIN_USER.userId) {
    await dispatch(logout())
    await signIn(MAIN_USER.email)
  }
  await dispatch(gameLoads.getState())
  await dispatch(getUserLeaguesAndSettings(getState().leagueState))
}

/** Lineups and points of all teams in a league: `shown` by the app and `held` by the league. */
const compareLeague = async (world: OpenLeague, leagueId: string) => {
  const { dispatch, getState, leagues, realLeague } = world
  const own = leagues.teamOf(leagueId, MAIN_USER.userId)
  await dispatch(getTeamRoster({ leagueId, season: realLeague.year, teamId: own?.id ?? '' }))
  // The app picks the week, and both sides use it. A difference is therefore about lineups, points
  // or the order of teams, which counts because both sides are lists.
  const week = determineDefaultWeek({ ...getState(), leagueId })

  const shown = getTeamsInLeague({ ...getState(), leagueId }).map(({ id: teamId, name }) => {
    const { players, week: ofWeek } = shownTeam(getState(), { leagueId, teamId, week })
    const lineup = players.map(({ slot }) => [slot.playerId, slot.rosterSlotId])
    const { actual, projected } = ofWeek.points
    return { name, lineup: Object.fromEntries(lineup), actual, projected }
  })
  const held = leagues.league(leagueId).teams.map(({ id: teamId, name, rosters }) => {
    // Allows a difference of less than 0.005. Since these matchers are in `held`, it has to be the
    // expected side of the comparison.
    const actual = expect.closeTo(leagues.points(leagueId, teamId, week), 2)
    const projected = expect.closeTo(leagues.projectedPoints(leagueId, teamId, week), 2)
    return { name, lineup: rosters[week] ?? {}, actual, projected }
  })
  return { held, shown }
}

test(`after ${STEPS} random steps with a bad network, the store agrees with the league; SEED=${SEED} repeats them`, async () => {
  const world = await openLeague(SUNDAY)
  const { getState, launch, leagues, network, signIn } = world
  // The weather and the manager draw from the same generator, so one more draw in either changes
  // all later steps of a seed.
  const random = createRandom(SEED, 'under fire')
  const weather = createWeather(random)
  const manager = createManager(world, random)
  const before = transactionsIn(world)
  await signIn(MAIN_USER.email)
  await launch()

  // Faults begin only here, so the sign-in and the launch don't suffer from them.
  network.travel(weather.passage)
  for (let step = 0; step < STEPS; step++) {
    // Delivers half of the delayed replies, rounded up: of 5, 3 arrive and 2 go on waiting.
    if (random.chance(0.4)) weather.clearUp(0.5)
    if (random.chance(0.2)) jest.advanceTimersByTime(random.integer(1, 120) * 1000)
    manager.act()
    await network.quiet()
    // Checked after each step, since a late reply for the previous user could fill the store again
    // after a logout.
    expect(foreignLeagues(world)).toEqual([])
  }
  // The network recovers before the delayed replies arrive, so that requests which follow from
  // them get through.
  network.travel(() => ({}))
  weather.clearUp()
  // Goes second by second, because a new try may be scheduled only after a reply has been handled.
  // A single jump of a minute would leave no time for that in between.
  for (let seconds = 0; seconds < LAST_TRY; seconds++) {
    await network.quiet()
    jest.advanceTimersByTime(SECOND)
  }
  await network.quiet()
  expect(Object.values(getState().actionCacheState.cache)).not.toContain('pending')

  const sent = network.log.filter(({ path }) => CHANGES.test(path))
  const taken = sent.filter(({ status }) => status === 200)
  expect(taken.length).toBeGreaterThan(0)
  // Repeated tries share an id and count once, so the app may not send more changes than the
  // manager asked for.
  expect(countChanges(sent)).toBeLessThanOrEqual(manager.changes.asked)
  expect(manager.changes.done).toBeLessThanOrEqual(taken.length)
  const transactions = taken.filter(({ path }) => TRANSACTIONS.test(path))
  // A change that arrived twice, for example because its reply was lost, must be in the feed only
  // once.
  expect(transactionsIn(world) - before).toBe(countChanges(transactions))

  await returnHome(world)
  const leagueIds = leagues.leaguesOf(MAIN_USER.userId).map(({ id }) => id)
  expect(Object.keys(getState().leagueState.leagues ?? {})).toEqual(leagueIds)
  for (const leagueId of leagueIds) {
    const { held, shown } = await compareLeague(world, leagueId)
    expect(shown).toEqual(held)
  }
})
