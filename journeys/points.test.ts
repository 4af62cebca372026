/** @jest-environment node */

import { getState as getGameState } from '@/api/vuzazad/actions/game'
import { getLeaguePoints, getPlayerProjectedPoints } from '@/api/vuzazad/actions/league'
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { getPlayerWeekStats } from '@/api/vuzazad/actions/playerStats'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_POINTS } from '@/config/features/features'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { determineDefaultWeek } from '@/domain/selected/selectors'
import { HOUR, MINUTE } from '@/util/durations'
import { range } from '@/util/values'
import { MAIN_USER } from '../server/leagues/owners'
import { LEAGUE_PLANS } from '../server/leagues/plans'
import type { Game } from '../server/season/types'
import { openLeague } from './support/openLeague'
import { shownTeam } from './support/shown'

const LAST_WEEK = 17
/** With a game that goes into overtime. */
const LONG_WEEK = 9

/** When somebody looks at a game: before it, by its own clock in seconds, and at its break. */
const LOOKS = [-1, 0, 450, 1350, 2250, 3150, 3700, 'break'] as const

const open = async () => {
  // Then there is time for each league's whole season.
  const league = await openLeague({ week: 1, day: 'Wednesday', time: '12:00' })
  const { dispatch, getState, launch, leagues, realLeague, signIn } = league
  await signIn(MAIN_USER.email)
  await launch()
  const season = realLeague.year
  const { userId } = MAIN_USER
  const drafted = getLeagueTeamsByUserId({ ...getState(), userId })
    .map((one) => one.league)
    .filter(({ draftStatus }) => draftStatus === 'postdraft')
  const weekOf = (leagueId: string) => determineDefaultWeek({ ...getState(), leagueId })

  /** Opens the matchups, whose teams trades and claims may have changed overnight. */
  const openMatchups = async () => {
    const t1 = performance.now()
    await dispatch(getGameState())
    others += performance.now() - t1
    const currentWeek = realLeague.currentWeek()
    for (const { id: leagueId } of drafted) {
      const week = weekOf(leagueId)
      await dispatch(getGameMatchup({ currentWeek, leagueId, season, userId, week }))
    }
  }

  /** The teams of a league for which the app and the league have different points. */
  const differences = (leagueId: string) => {
    const week = weekOf(leagueId)
    return leagues.league(leagueId).teams.flatMap(({ id: teamId, name }) => {
      const shown = shownTeam(getState(), { leagueId, teamId, week }).week
      const { otherWeek, otherWeekPoints, points } = shown
            const pairs = [
        [points.actual, leagues.points(leagueId, teamId, week)],
        [points.projected, leagues.projectedPoints(leagueId, teamId, week)],
        // Of a matchup that takes two weeks.
        ...(otherWeek
          ? [[otherWeekPoints?.actual, leagues.points(leagueId, teamId, otherWeek)]]
          : []),
      ]
      const isSame = pairs.every(([one = Number.NaN, other = 0]) => Math.abs(one - other) < 0.005)
      return isSame ? [] : [`${new Date().toUTCString()}, ${name}: ${pairs.join(' and ')}`]
    })
  }
  return { ...league, differences, drafted, openMatchups, season, weekOf }
}



const league = open()
let opening = 0, days = 0, others = 0
/** Looks at the games of a whole season, a few in each week, and tells what it saw. */
const followSeason = async () => {
  const { differences, dispatch, drafted, getState, openMatchups, realLeague, season } =
    await league
  const momentOf = (game: Game, look: (typeof LOOKS)[number]) => {
    if (look === 'break') return realLeague.momentOf(game, 1800) + 5 * MINUTE
    return look < 0 ? game.kickoff - MINUTE : realLeague.momentOf(game, look)
  }
  const moments = range(1, LAST_WEEK).flatMap((week) => {
    const games = realLeague.gamesOfWeek(week)
    return games.flatMap((game, place) =>
      LOOKS.filter((look, index) => (place + week) % 16 === index * 2 || (week === LONG_WEEK && look === 3700)).map(
        (look) => momentOf(game, look),
      ),
    )
  })
  const found = new Map(drafted.map(({ name }) => [name, new Array<string>()]))
  const looks = new Set<string>()
  for (const moment of moments.sort((one, other) => one - other)) {
    const isNewDay = moment - Date.now() > 6 * HOUR
    jest.setSystemTime(moment)
    const t0 = performance.now()
    if (isNewDay) { days += 1; await openMatchups() }
    opening += performance.now() - t0
    const week = realLeague.currentWeek()
    const { statUpdateId } = getState().playerStatsState
    await dispatch(getPlayerWeekStats({ positionCategories: [], season, statUpdateId, week }))
    for (const { id, name } of drafted) found.get(name)?.push(...differences(id))
    for (const { phase, quarter } of realLeague.gamesOfWeek(week).map(realLeague.gameState))
      looks.add(`${phase} ${quarter}`)
  }
  return { found, looks, moments }
}
test('x', async () => {
  const t = performance.now()
  await league
  console.log('open', performance.now() - t)
  const { found, looks, moments } = await followSeason()
  console.log(opening, days, others, 'follow', performance.now() - t, moments.length, looks, [...found].map(([n, f]) => [n, f.length, f.slice(0, 3)]))
})
