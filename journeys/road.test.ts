/** @jest-environment node */
import * as gameLoads from '@/api/vuzazad/actions/game'
import { getPlayerWeekStats } from '@/api/vuzazad/actions/playerStats'
import { editTeamRoster, getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { getSelectedId } from '@/domain/selected/selectors'
import { setLeagueId, setWeek } from '@/store/selectedSlice'
import { MAIN_USER } from '../server/leagues/owners'
import { openLeague } from './support/openLeague'
import { shownTeam } from './support/shown'

const SATURDAY = { week: 7, day: 'Saturday', time: '12:00' } as const

// Follows one swap from the app to the server and back, then ends the week and compares the team's
// points on both sides.
test('a user starts a player, and the team gets the player’s points', async () => {
  const { dispatch, getState, launch, leagues, realLeague, signIn } = await openLeague(SATURDAY)
  await signIn(MAIN_USER.email)
  expect(await launch()).toMatchObject({ kind: 'ready' })

  const [home] = getLeagueTeamsByUserId({ ...getState(), userId: MAIN_USER.userId })
  dispatch(setLeagueId(home?.league.id ?? ''))
  dispatch(setWeek(SATURDAY.week))
  // The flag asks for the week that was set just above. The same id then serves for the load, the
  // edit and the look at the server.
  const id = getSelectedId({ ...getState(), useSelectedWeek: true })
  const { leagueId, season, teamId, week } = id
  await dispatch(getTeamRoster(id))
  // A function, because each dispatch can replace the state. A stored result would still show the
  // lineup from before the swap.
  const shown = () => shownTeam(getState(), id)
  const startersShown = () => shown().teamRoster.starters.map(({ slot }) => slot.playerId)

  const promise = (playerId: string) => leagues.projectedPlayerPoints(leagueId, playerId, week)
  // Puts the highest projection first. The choice matters at the end, where the substitute must
  // really have scored.
  const [best] = shown().teamRoster.bench.toSorted(
    (one, other) => promise(other.slot.playerId) - promise(one.slot.playerId),
  )
  // Takes the first place that the app offers, and its player goes to the bench in exchange.
  const [place] = best ? shown().movesFrom(best) : []
  if (!best || !place) throw new Error('Nobody on the bench could start')
  const [substitute, starter] = [best.slot.playerId, place.slot.playerId]
  const edits = shown().editsFor(best, place)
  await dispatch(editTeamRoster({ edits, leagueId, teamId, week }))
  // Checks both halves of the swap on the server before looking at what the app shows.
  expect(leagues.team(leagueId, teamId).rosters[week]).toMatchObject({
    [substitute]: place.slot.rosterSlotId,
    [starter]: best.slot.rosterSlotId,
  })
  expect(startersShown()).toContain(substitute)
  expect(startersShown()).not.toContain(starter)

  // Jumps to the start of the next week, when all games of this one are over.
  jest.setSystemTime(realLeague.week(week + 1).startsAt)
  await dispatch(gameLoads.getState())
  // Read only after the game's state has been loaded, so that the stats are requested with the id
  // that the store holds by then.
  const { statUpdateId } = getState().playerStatsState
  await dispatch(getPlayerWeekStats({ positionCategories: [], season, statUpdateId, week }))
  expect(leagues.playerPoints(leagueId, substitute, week)).toBeGreaterThan(0)
  // Two digits allow a difference of less than 0.005, which leaves room for rounding in sums of
  // fractions.
  expect(shown().week.points.actual).toBeCloseTo(leagues.points(leagueId, teamId, week), 2)
  expect(shown().week).toMatchObject({ isWeekOver: true, minutesRemaining: 0 })
})
