/** @jest-environment node */

import { getState as getGameState } from '@/api/vuzazad/actions/game'
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { getPlayerWeekStats } from '@/api/vuzazad/actions/playerStats'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_POINTS } from '@/config/features/features'
import { determineDefaultWeek } from '@/domain/selected/selectors'
import { HOUR, MINUTE } from '@/util/durations'
import { MAIN_USER } from '../server/leagues/owners'
import { LEAGUE_PLANS } from '../server/leagues/plans'
import { openLeague } from './support/openLeague'
import { shownTeam } from './support/shown'

/** The main user's drafted leagues, which differ in scoring, roster places and playoffs. */
const LEAGUES = LEAGUE_PLANS.filter(
  ({ course, user }) => course !== 'before the draft' && user?.person === MAIN_USER,
)

const WEEKS = [1, 5, 9, 13, 15, 17]
const WEEK_WITH_OVERTIME = 9

const open = async () => {
  // Starts in the first week, to play the whole season.
  const league = await openLeague({ week: 1, day: 'Wednesday', time: '12:00' })
  const { dispatch, getState, launch, leagues, realLeague, signIn } = league
  await signIn(MAIN_USER.email)
  await launch()
  const season = realLeague.year
  const { userId } = MAIN_USER

  const drafted = new Map(
    leagues
      .leaguesOf(MAIN_USER.userId)
      .filter(({ isDrafted }) => isDrafted)
      .map(({ id, name }) => [name, id]),
  )
  const weekOf = (leagueId: string) => determineDefaultWeek({ ...getState(), leagueId })
  const openMatchups = (leagueId: string) => {
    const currentWeek = realLeague.currentWeek()
    const week = weekOf(leagueId)
    return dispatch(getGameMatchup({ currentWeek, leagueId, season, userId, week }))
  }

  /** Teams whose points differ between the app and the server. */
  const differences = (leagueId: string) => {
    const week = weekOf(leagueId)
    return leagues.league(leagueId).teams.flatMap(({ id: teamId, name }) => {
      const shown = shownTeam(getState(), { leagueId, teamId, week }).week
      const { otherWeek, otherWeekPoints, points } = shown
      const counts = [
        [points.actual, leagues.points(leagueId, teamId, week)],
        [points.projected, leagues.projectedPoints(leagueId, teamId, week)],
        // Some playoff matchups take two weeks.
        [otherWeekPoints?.actual ?? 0, otherWeek ? leagues.points(leagueId, teamId, otherWeek) : 0],
      ] as const
      const isSame = counts.every(([own, expected]) => Math.abs(own - expected) < 0.005)
      const when = new Date().toUTCString()
      return isSame
        ? []
        : [`${when}, ${name}: ${counts.map((pair) => pair.join(', not ')).join('; ')}`]
    })
  }
  return { ...league, differences, drafted, openMatchups, season }
}

const league = open()

/** Compares points in `WEEKS`. Returns the differences, and the phases and quarters seen. */
const followSeason = async () => {
  const { differences, dispatch, drafted, getState, openMatchups, realLeague, season } =
    await league
  // Checks about half of a week's games, each at a different time of the game.
  const moments = WEEKS.flatMap((week) =>
    realLeague.gamesOfWeek(week).flatMap((game, place, { length }) => {
      const looks = [
        game.kickoff - MINUTE,
        ...[0, 450, 1350, 2250, 3150].map((second) => realLeague.momentOf(game, second)),
        realLeague.momentOf(game, 1800) + 5 * MINUTE,
      ]
      const look = (place + week) % length
      // A moment in overtime, or soon after the game's end if it has none.
      const late = week === WEEK_WITH_OVERTIME ? [realLeague.momentOf(game, 3700)] : []
      return [...looks.slice(look, look + 1), ...late]
    }),
  )

  const found = new Map<string, string[]>()
  const seen = new Set<string>()
  for (const moment of moments.sort((one, other) => one - other)) {
    const isNewDay = moment - Date.now() > 6 * HOUR
    jest.setSystemTime(moment)
    if (isNewDay) {
      // Trades and claims can change the teams overnight.
      await dispatch(getGameState())
      for (const id of drafted.values()) await openMatchups(id)
    }
    const week = realLeague.currentWeek()
    const { statUpdateId } = getState().playerStatsState
    await dispatch(getPlayerWeekStats({ positionCategories: [], season, statUpdateId, week }))
    for (const [name, id] of drafted) {
      found.set(name, [...(found.get(name) ?? []), ...differences(id)])
    }
    for (const { phase, quarter } of realLeague.gamesOfWeek(week).map(realLeague.gameState))
      seen.add(`${phase} ${quarter}`)
  }
  return { found, seen }
}

let followed: Awaited<ReturnType<typeof followSeason>>
// A busy machine takes minutes for a whole season.
beforeAll(async () => {
  followed = await followSeason()
}, 10 * MINUTE)

test.each(LEAGUES)('app and server count the same points for $name ($scoring)', ({ name }) => {
  expect(followed.found.get(name)).toEqual([])
})

test.each(['PREGAME 0', 'INGAME 1', 'HALFTIME 2', 'INGAME 5', 'FINAL 5'])(
  'the points were also compared while a game had the phase and quarter %s',
  (look) => expect(followed.seen).toContain(look),
)

test('the app has the same points if the server counts them for it', async () => {
  const { differences, drafted, openMatchups } = await league
  await FeatureService.shared.toggleKey(FEATURE_PLAYER_POINTS, true)
  for (const id of drafted.values()) {
    await openMatchups(id)
    expect(differences(id)).toEqual([])
  }
})
