/** @jest-environment node */
import { getLeaderboard } from '@/api/vuzazad/actions/leaderboard'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { activateLeague, editDraftStatus } from '@/api/vuzazad/actions/registration'
import { getCurrentSeason } from '@/domain/game/selectors'
import {
  leaderboardCount,
  leaderboardStandingsSelector,
  qorEmployeeSiteId,
} from '@/domain/leaderboard/selectors'
import { getAutopickCards, getLeagueCards } from '@/domain/league/leagueCards'
import { getPlayoffStatusForTeam } from '@/domain/matchup/playoffStatus'
import { MAIN_USER } from '../server/leagues/owners'
import { openLeague } from './support/openLeague'

const SUNDAY = { week: 7, day: 'Sunday', time: '17:30' } as const
const { userId } = MAIN_USER

/**
 * Signs in before the launch, so that the launch loads the data of this user. The two helpers read
 * the state at each call and so reflect whatever was dispatched last.
 */
const open = async () => {
  const world = await openLeague(SUNDAY)
  const { dispatch, getState, signIn } = world
  // Both permissions are granted here, so that cards for entering a draft and for activating a
  // league aren't held back.
  const leagueCards = () =>
    getLeagueCards({ ...getState(), canEnterDraft: true, canReactivate: true, userId })
  const loadLeagues = () => dispatch(getUserLeaguesAndSettings(getState().leagueState))
  await signIn(MAIN_USER.email)
  await world.launch()
  return { ...world, leagueCards, loadLeagues }
}

/**
 * One world serves all tests of the file, so what they load or change adds up in the same store.
 */
const opened = open()

// Some loads continue after the leagues have appeared.
afterAll(async () => (await opened).network.quiet())

test('the user’s leagues have five kinds of cards on home, and matchups tell which teams are in the playoffs', async () => {
  const { dispatch, getState, leagueCards, leagues } = await opened
  // Compared as sets, because several leagues may share a kind of card and their order doesn't
  // matter here.
  const footers = leagueCards().map(({ footer }) => footer.kind)
  expect(new Set(footers)).toEqual(
    new Set(['leagueAndMatchup', 'note', 'enterDraft', 'activate', 'remindToActivate']),
  )
  const playoffs = leagues.all.find(({ phase }) => phase === 'playoffs')
  if (!playoffs) throw new Error('No league is in its playoffs')
  const ofWeek = { leagueId: playoffs.id, season: getCurrentSeason(getState().gameState), week: 7 }
  // Evaluated anew at each call, since the same question is asked before and after the matchups
  // are loaded.
  const statuses = () =>
    playoffs.teams.map(({ id: teamId }) =>
      getPlayoffStatusForTeam({ ...getState(), ...ofWeek, teamId }),
    )
  // Without this check, the counts below could be met by data that was there already, and wouldn't
  // show that the matchups bring them.
  expect(statuses()).not.toContain('Playoffs')
  await dispatch(getGameMatchup(ofWeek))
  // The playoffs take 4 teams and the consolation games 6, so 10 teams have a status.
  expect(statuses().filter((status) => status === 'Playoffs')).toHaveLength(4)
  expect(statuses().filter((status) => status === 'Consolation')).toHaveLength(6)
})

test('the tournament’s leaderboard marks the user’s team, and is computed only once', async () => {
  const { dispatch, getState } = await opened
  await dispatch(getLeaderboard({ count: leaderboardCount, siteId: qorEmployeeSiteId }))
  const standings = () => leaderboardStandingsSelector(getState(), { siteId: qorEmployeeSiteId })
  const { leaderboard } = standings()
  // The expected array has one element, so a second marked row would fail as well as none.
  expect(leaderboard.filter(({ isUserTeam }) => isUserTeam)).toMatchObject([
    { team_name: 'Sandwich Formation' },
  ])
  // Identity, not equality: a selector that computed the standings again would return a new array
  // with the same content.
  expect(standings().leaderboard).toBe(leaderboard)
})

test('users can get ready for the automatic draft and activate last season’s league', async () => {
  const { dispatch, getState, leagueCards, loadLeagues } = await opened
  // Looks at the first autopick card in the present state, so it can be asked again after each
  // change.
  const place = () => getAutopickCards({ ...getState(), userId })[0]
  const { autopickId = '' } = place() ?? {}
  expect(place()?.isReadyToDraft).toBe(false)
  await dispatch(editDraftStatus({ autopickId, isReady: true }))
  expect(place()?.isReadyToDraft).toBe(true)

  const old = leagueCards().find(({ footer }) => footer.kind === 'activate')
  // Besides stopping early with a clear message, this narrows the footer's type, so that `gameId`
  // can be read below.
  if (old?.footer.kind !== 'activate') throw new Error('No league waits to be activated')
  await dispatch(activateLeague({ gameId: old.footer.gameId, leagueId: old.leagueId }))
  // The cards are built from the leagues in the store, so these are loaded again before the cards
  // are compared.
  await loadLeagues()
  // Finding exactly one card of that name shows that the new season's league takes the place of
  // the old card instead of appearing beside it.
  const cards = leagueCards().filter(({ leagueName }) => leagueName === old.leagueName)
  expect(cards).toMatchObject([{ footer: { kind: 'inviteFriends' }, isLastSeason: false }])
  // The readiness set above has to survive the loads that followed it.
  expect(place()?.isReadyToDraft).toBe(true)
})
