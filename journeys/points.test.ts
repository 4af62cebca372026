/** @jest-environment node */

import { getLeaguePoints, getPlayerProjectedPoints } from '@/api/vuzazad/actions/league'
import { getPlayerWeekStats } from '@/api/vuzazad/actions/playerStats'
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_POINTS } from '@/config/features/features'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { determineDefaultWeek } from '@/domain/selected/selectors'
import { HOUR, MINUTE } from '@/util/durations'
import { MAIN_USER } from '../server/leagues/owners'
import { openLeague } from './support/openLeague'
import { shownTeam } from './support/shown'

// A week with a game that goes into overtime.
const WEDNESDAY = { week: 9, day: 'Wednesday', time: '12:00' } as const
const { week } = WEDNESDAY

const open = async () => {
  const league = await openLeague(WEDNESDAY)
  const { dispatch, getState, launch, leagues, realLeague, signIn } = league
  await signIn(MAIN_USER.email)
  await launch()
  const season = realLeague.year
  const own = getLeagueTeamsByUserId({ ...getState(), userId: MAIN_USER.userId })
  const drafted = own
    .filter((one) => one.league.draftStatus === 'postdraft')
    .map(({ league: { id: leagueId }, team }) => ({
      leagueId,
      season,
      teamId: team.id,
      week: determineDefaultWeek({ ...getState(), leagueId }),
    }))
  /** Opens the teams, which trades and claims may have changed overnight. */
  const openTeams = async () => {
    for (const ofLeague of drafted) await dispatch(getTeamRoster(ofLeague))
  }
  await openTeams()

  /** The teams of a league for which the app and the league have different points. */
  const differences = ({ leagueId, week }: (typeof drafted)[number]) =>
    leagues.league(leagueId).teams.flatMap(({ id: teamId, name }) => {
      const { actual, projected } = shownTeam(getState(), { leagueId, teamId, week }).week.points
      const counted = leagues.points(leagueId, teamId, week)
      const expected = leagues.projectedPoints(leagueId, teamId, week)
      const isSame = Math.max(Math.abs(actual - counted), Math.abs(projected - expected)) < 0.005
      const when = new Date().toUTCString()
      return isSame
        ? []
        : [`${when}, ${name}: ${actual} of ${projected}, not ${counted} of ${expected}`]
    })
  return { ...league, differences, drafted, openTeams, season }
}

const league = open()

test('whenever somebody looks, the app and the league count the same', async () => {
  const { dispatch, getState, realLeague, ...shown } = await league
  const { differences, drafted, openTeams, season } = shown
  const games = realLeague.gamesOfWeek(week)
  const moments = games.flatMap((game) => [
    game.kickoff - MINUTE,
    // The last look is into overtime, or long after the end.
    ...[0, 450, 1350, 2250, 3150, 3700].map((second) => realLeague.momentOf(game, second)),
    realLeague.momentOf(game, 1800) + 5 * MINUTE,
  ])
  const seen = new Set<string>()

  for (const moment of moments.sort((one, other) => one - other)) {
    const isNewDay = moment - Date.now() > 6 * HOUR
    jest.setSystemTime(moment)
    if (isNewDay) await openTeams()
    const { statUpdateId } = getState().playerStatsState
    await dispatch(getPlayerWeekStats({ positionCategories: [], season, statUpdateId, week }))
    expect(drafted.flatMap(differences)).toEqual([])
    for (const { phase, quarter } of games.map(realLeague.gameState))
      seen.add(`${phase} ${quarter}`)
  }
  for (const look of ['PREGAME 0', 'INGAME 1', 'HALFTIME 2', 'INGAME 5', 'FINAL 5']) {
    expect(seen).toContain(look)
  }
})

test('the points that the league itself sends are no others', async () => {
  const { differences, dispatch, drafted } = await league
  await FeatureService.shared.toggleKey(FEATURE_PLAYER_POINTS, true)
  for (const ofLeague of drafted) {
    await dispatch(getLeaguePoints(ofLeague))
    await dispatch(getPlayerProjectedPoints(ofLeague))
    expect(differences(ofLeague)).toEqual([])
  }
})
