/*
 * Finds leagues, an autopick team and mock drafts that the user can act on, and lists the requests
 * for joining, creating, writing and restyling. The targets are chosen while the list is built,
 * except the place in a mock draft. The checks read the league's state afresh, and the one for
 * reminders asks the local mail page over the network, which makes it asynchronous.
 */
import { joinMockDraftLeague } from '@/api/draft/loads'
import { editLeaguesOrder } from '@/api/vuzazad/actions/commissioner'
import { postMessage } from '@/api/vuzazad/actions/feed'
import {
  activateLeague,
  applyJoinLeague,
  createAutopickTeam,
  createLeague,
  editDraftStatus,
  joinLeague,
  reminderActivateLeague,
} from '@/api/vuzazad/actions/registration'
import { editLeagueTeamAlerts, editLeagueTeamSettings } from '@/api/vuzazad/actions/team'
import { isForWinners } from '../../../server/leagues/joining'
import { FOUNDER } from '../../../server/leagues/owners'
import { gameIdOf } from '../../../server/vuzazad/envelope'
import { type Change, userId, type World } from './world'

/** What any user can do: create and join leagues, write there, and change a team's look. */
export const memberChanges = (world: World): readonly Change[] => {
  const { league, leagues, network, own, realLeague, team } = world
  const { applications, autopicks, drafts } = leagues
  // The first league of the founder is the one that the user joins. Its own password is sent, and
  // the check counts the teams there that belong to the user.
  const [filling] = leagues.leaguesOf(FOUNDER.userId)
  // Leagues for winners are skipped, and the application goes to the first of the others.
  const [listed] = leagues.listed().filter((one) => !isForWinners(one.league))
  const [autopick] = autopicks.of(userId)
  // Stops before any request is made if a target is missing, so the entries below can use all
  // three without checks.
  if (!autopick || !filling || !listed) throw new Error('The user has nothing to join')

  // Returns a function, so the leagues are searched when the check runs and not while the list is
  // built.
  const named = (wanted: string) => () => leagues.all.filter(({ name }) => name === wanted).length
  // Both the activation and the reminder name the game of the previous year, not the current one.
  const lastSeason = gameIdOf(realLeague.previousYear)
  const reminders = async () => {
    const { body } = await network.deliver({ method: 'GET', url: '/league-site/mail' })
    // Splitting by the link text gives one piece more than there are links: a page with two
    // reminders splits into three pieces, and 3 - 1 = 2.
    return body.split('/mail/reminder-').length - 1
  }
  const leagueIds = leagues.leaguesOf(userId).map(({ id }) => id)
  // Leagues a, b, c are sent as c with order 1, b with 2 and a with 3, so orders start at 1. The
  // check then expects c to be the user's first league.
  const order = leagueIds.toReversed().map((leagueId, index) => ({ leagueId, order: index + 1 }))

  return [
    [
      'POST /v2/user/editleaguesorder',
      editLeaguesOrder(JSON.stringify(order)),
      () => leagues.leaguesOf(userId)[0]?.id === order[0]?.leagueId,
    ],
    [
      'POST /v2/league/postmessage',
      postMessage({ leagueId: league.id, messageBody: 'Good luck!' }),
      () => league.feed.filter(({ body }) => body === 'Good luck!').length,
    ],
    [
      'POST /v2/league/team/editsettings',
      editLeagueTeamSettings({ ...own, teamName: 'Punt Fiction' }),
      () => team.name === 'Punt Fiction',
    ],
    [
      'GET /v2/league/team/editalerts',
      editLeagueTeamAlerts({ ...own, notificationIds: ['3'] }),
      () => team.alertIds?.join() === '3',
    ],
    [
      'GET /v2/registration/createleague',
      createLeague({ emailEvents: 0, leagueName: 'Fresh Start', leaguePassword: 'start' }),
      named('Fresh Start'),
    ],
    [
      'POST /v2/registration/joinleague',
      joinLeague({ leagueId: filling.id, leaguePassword: filling.password }),
      () => filling.teams.filter(({ ownerUserId }) => ownerUserId === userId).length,
    ],
    [
      'POST /v2/registration/applyjoinleague',
      applyJoinLeague({ applyNote: 'Let me in!', leagueId: listed.league.id }),
      () => applications.all().length,
    ],
    [
      'POST /v2/registration/activateleague',
      activateLeague({ gameId: lastSeason, leagueId: '6001' }),
      named('Porch Light Football'),
    ],
    [
      'POST /v2/registration/reminderactivateleague',
      reminderActivateLeague({ gameId: lastSeason, leagueId: '6002', reminderNote: 'Please!' }),
      reminders,
    ],
    [
      'POST /v2/registration/createautopick',
      createAutopickTeam({ draftFormat: 'standard' }),
      () => autopicks.of(userId).length,
    ],
    [
      'GET /v2/autopick/editdraftstatus',
      editDraftStatus({ autopickId: autopick.id, isReady: true }),
      () => autopick.readySince !== null,
    ],
    [
      'GET /v2/game/joinmockdraftleague',
      // The place is chosen only now, because others are taking places all the time.
      (dispatch) => {
        // Takes the last mock draft in the list and the first open team in it. If there is none,
        // empty ids are sent.
        const mock = drafts.mocks.listed(userId).at(-1)
        const teamId = mock?.league.teams.find(mock.isOpen)?.id ?? ''
        return dispatch(joinMockDraftLeague({ mockLeagueId: mock?.league.id ?? '', teamId }))
      },
      () => drafts.mocks.joined().length,
    ],
  ]
}
