/** @jest-environment node */
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { initAnalytics } from '@/app/splash/startUpAnalytics'
import { Analytics } from '@/config/analytics/Analytics'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { getSelectedId } from '@/domain/selected/selectors'
import { CONSENT_CATEGORIES } from '@/platform/services/consentCategories'
import { consentSdk } from '@/platform/services/consentSdk'
import { setLeagueId } from '@/store/selectedSlice'
import { page } from '@/tracking/trackingData'
import { MAIN_USER } from '../server/leagues/owners'
import { openLeague } from './support/openLeague'

// Jest lifts this call above the imports, so modules that load there already get the fixed answer.
jest.mock('@/platform/system/notificationPermission', () => ({
  notificationPermission: async () => 'authorized',
}))

const SATURDAY = { week: 7, day: 'Saturday', time: '12:00' } as const

test('only users who agree are measured, and a measured view names their league and players', async () => {
  const { dispatch, getState, launch, leagues, network, realLeague, signIn } =
    await openLeague(SATURDAY)
  dispatch(initAnalytics())
  await signIn(MAIN_USER.email)
  await launch()
  const [home] = getLeagueTeamsByUserId({ ...getState(), userId: MAIN_USER.userId })
  if (!home) throw new Error('The user has no team')
  dispatch(setLeagueId(home.league.id))
  const id = getSelectedId(getState())
  await dispatch(getTeamRoster(id))

  // Views are sent in the background, so the network has to come to rest before the server is
  // asked what has reached it.
  const measured = async () => {
    await network.quiet()
    return (await network.deliver({ method: 'GET', url: '/measurements' })).json()
  }
  // The same view is tracked before and after the consent. This first one must leave every list on
  // the server empty, not just the one for analytics.
  Analytics.shared.trackView(page('home', 'home', 'landing'))
  expect(Object.values(await measured()).flat()).toEqual([])

  // Builds an object with `true` for the id of each category, which agrees to all of them at once.
  consentSdk.decide(Object.fromEntries(CONSENT_CATEGORIES.map((category) => [category.id, true])))
  // Lets the work that the decision sets off finish before the next view is tracked.
  await network.quiet()
  Analytics.shared.trackView(page('home', 'home', 'landing'))
  const { analytics } = await measured()
  const view = analytics.find(({ event }: { event: string }) => event === 'view')

  // The expected standing comes from the server's table: rank 3 in a league of 10 teams would be
  // '3:10'. If the team were missing there, the text would begin with 'undefined' and the
  // comparison would fail.
  const { rank } = leagues.standings(id.leagueId).find(({ teamId }) => teamId === id.teamId) ?? {}
  expect(view).toMatchObject({
    name: 'qor vuzazad app:home:home:landing',
    details: {
      currentStandings: `${rank}:${home.league.numTeams}`,
      leagueID: id.leagueId,
      teamID: id.teamId,
      userID: MAIN_USER.userId,
      visitorMID: expect.stringMatching(/^\d{38}$/),
    },
  })
  // The running backs are taken from the server's lineup and not from the app's state, so an error
  // in the app's roster would show here too. Both lists are sorted because their order doesn't
  // matter.
  const lineup = leagues.team(id.leagueId, id.teamId).rosters[id.week] ?? {}
  const backs = Object.keys(lineup)
    .map((playerId) => realLeague.player(playerId))
    .filter((player) => player?.position === 'RB')
    .map((player) => player?.qorGlobalEntityId)
  expect(view.details.RBplayerID.split(',').toSorted()).toEqual(backs.toSorted())
})
