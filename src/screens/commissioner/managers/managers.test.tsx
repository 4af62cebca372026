/*
 * Drives the commissioner's manager screens against a fake backend, from the press of a button to
 * the request sent and the text shown afterwards. A test hands its answers to `open` by request
 * path; `open` adds a league without managers for the two league requests, builds a new store and
 * waits for the first loads. Later calls of `backend` change the answers while a screen stays
 * open, and `pass` moves time on so that the screen's own updates run. Sent invitations are held
 * in a module and not in the store, so they outlive a single `open`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { showDialog } from '@/platform/views/dialog'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, holdBack, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { pass, press, settle } from '@/testing/steps'
import { MINUTE } from '@/util/durations'
import { CommissionerToolsEditTeamManagersScreen } from './CommissionerToolsEditTeamManagersScreen'
import { CommissionerToolsInviteManagerScreen } from './CommissionerToolsInviteManagerScreen'
import { CommissionerToolsManagersScreen } from './CommissionerToolsManagersScreen'

/**
 * Replaced so that closing the form can be checked without a navigator, which these tests don't
 * render.
 */
const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()

// Forgets the recorded calls but keeps the replacement of `goBack`, which is set up only once.
// Without this, `lastCall` and `not.toHaveBeenCalled` would see calls from earlier tests.
afterEach(() => jest.clearAllMocks())

/**
 * Builds a reply with league 7 and its team 2. The fields in `team` are laid over the sample team,
 * while those in `league` replace whole entries: passing `settings` there drops the empty default.
 */
const replyWith = (team: object, league?: object) =>
  sampleReply({
    [currentGameId]: [
      sampleLeague('7', {
        settings: {},
        teams: { '2': { ...sampleTeam('2', ''), ...team } },
        ...league,
      }),
    ],
  })
/**
 * Adds no manager of either type to team 2. It serves as the starting state and as the league's
 * state after a removal.
 */
const nobody = replyWith({})

const open = async (view: React.ReactElement, answers: Parameters<typeof backend>[0]) => {
  // The test's own answers come last, so they win over the two defaults.
  backend({ 'league/settings': nobody, 'league/standings': nobody, ...answers })
  const store = openStore()
  // The screens get at most a team ID and a manager type as props, so the league must be selected
  // in the store before the first render.
  store.dispatch(setLeagueId('7'))
  render(<Provider store={store}>{view}</Provider>)
  await settle()
  return store
}

/**
 * `showDialog` is mocked, so no dialog can be pressed. This takes the buttons from its last call
 * and runs the one that confirms. If no dialog was asked for, nothing happens, and the test fails
 * at its next expectation.
 */
const confirmRemoval = () => {
  const [dialog] = jest.mocked(showDialog).mock.lastCall ?? []
  // The press changes state outside of a rendered button, so `act` is needed for the disabled
  // button to be drawn before the test looks for it.
  act(() => {
    dialog?.buttons?.find(({ text }) => text === 'Submit')?.onPress?.()
  })
}

test('after a co-manager is removed, another one can be invited', async () => {
  // Only the first load still has the co-manager. After one `shift` the list is empty and `nobody`
  // is answered, so the test passes only if the standings are loaded again after the removal.
  const answers = [replyWith({ coManagerUserId: '1' })]
  await open(<CommissionerToolsEditTeamManagersScreen teamId="2" />, {
    'league/standings': () => answers.shift() ?? nobody,
    'leagues/7/teams/2/removemanager': {},
  })
  expect(screen.getByRole('button', { name: 'Invite Manager button' })).toBeOnTheScreen()
  await press('Remove Co-Manager button')
  // The first press only opens the dialog. Nothing may be sent before it is confirmed.
  expect(requests().some((request) => request.includes('removemanager'))).toBe(false)

  confirmRemoval()
  // The button is disabled while the request runs.
  expect(screen.getByRole('button', { disabled: true })).toBeOnTheScreen()
  await settle()
  // The request names the user and not the type of manager.
  expect(requests()).toContain('leagues/7/teams/2/removemanager?userId=1')
  expect(screen.getByRole('button', { name: 'Invite Co-Manager button' })).toBeOnTheScreen()
})

test('the list of managers shows who has joined while it is open, also after a failed update', async () => {
  await open(<CommissionerToolsManagersScreen />, {})
  expect(screen.queryByText('Ann')).toBeNull()
  // The next update is refused. The list must keep the teams it already has, and must go on
  // updating, since the second wait relies on a later update.
  backend({ 'league/standings': 500 })
  await pass(6 * MINUTE)
  expect(screen.getByText('Team 2')).toBeOnTheScreen()
  const joined = replyWith({ ownerUserId: '1' })
  backend({ 'league/settings': joined, 'league/standings': joined })
  await pass(6 * MINUTE)
  expect(screen.getByText('Ann')).toBeOnTheScreen()
})

test('a team’s managers show soon that the invited person has joined', async () => {
  const attributes = { email: 'ann@league.test', managerType: 'manager' }
  await open(<CommissionerToolsEditTeamManagersScreen teamId="2" />, {
    'leagues/7/teams/2/invitemanager': { data: [{ attributes }] },
  })
  expect(screen.getByText('Invited Manager')).toBeOnTheScreen()
  const joined = replyWith({ ownerUserId: '1' })
  backend({
    'league/settings': joined,
    'league/standings': joined,
    'leagues/7/teams/2/invitemanager': { data: [] },
  })
  // While an invitation is open, one minute is enough to notice that the person has joined.
  await pass(MINUTE)
  expect(screen.getByText('Current Manager')).toBeOnTheScreen()
  expect(screen.getByText('Ann')).toBeOnTheScreen()

  // With the place filled and no invitation left, the frequent updates must end: two more minutes
  // may not add a request.
  const answered = requests().length
  await pass(2 * MINUTE)
  expect(requests()).toHaveLength(answered)
})

test('a removed manager stays removed if an older update is answered late', async () => {
  const before = replyWith({ coManagerUserId: '1' })
  // An open invitation for the other place keeps this screen asking for updates, which the test
  // needs for its late answer.
  const attributes = { email: 'lee@league.test', managerType: 'manager' }
  const answers = {
    'league/settings': nobody,
    'leagues/7/teams/2/invitemanager': { data: [{ attributes }] },
    'leagues/7/teams/2/removemanager': {},
  }
  await open(<CommissionerToolsEditTeamManagersScreen teamId="2" />, {
    ...answers,
    'league/standings': before,
  })
  // Holds back the answer to the update that starts during the next half minute, when the
  // co-manager is still in the league.
  const release = holdBack('league/standings')
  await pass(MINUTE / 2)
  backend({ ...answers, 'league/standings': nobody })
  await press('Remove Co-Manager button')
  confirmRemoval()
  await settle()
  // The old answer arrives after the removal and the new load. It still names the co-manager, so
  // using it would bring the removed person back.
  release()
  await settle()
  expect(screen.getByRole('button', { name: 'Invite Co-Manager button' })).toBeOnTheScreen()
})

test('a commissioner can’t be removed', async () => {
  // User 1 both owns the team and manages the league. Only the manager's place is barred by this;
  // the co-manager's place stays open.
  const own = replyWith({ ownerUserId: '1' }, { leagueManagerUserIds: ['1'] })
  await open(<CommissionerToolsEditTeamManagersScreen teamId="2" />, { 'league/standings': own })
  expect(screen.getByRole('button', { name: /^Remove Manager/ })).toBeDisabled()
  expect(screen.getByText(/^A commissioner can’t be removed/)).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'Invite Co-Manager button' })).toBeEnabled()
})

test('after the season, managers can’t be removed or invited', async () => {
  // One place is free and the other is taken, so that inviting and removing are both covered. The
  // list of league managers is empty, so the commissioner rule can't be what disables the buttons.
  const over = replyWith(
    { coManagerUserId: '1' },
    {
      leagueManagerUserIds: [],
      settings: { isFinalPlacesUpdated: '1' },
    },
  )
  await open(<CommissionerToolsEditTeamManagersScreen teamId="2" />, {
    'league/settings': over,
    'league/standings': over,
  })
  // The reason stands once in the manager's section and once in the co-manager's.
  expect(screen.getAllByText('This league’s season is over.')).toHaveLength(2)
  for (const name of ['Invite Manager button', 'Remove Co-Manager button']) {
    expect(screen.getByRole('button', { name })).toBeDisabled()
  }
})

test('a refused invitation keeps the typed address, and a sent one closes the form', async () => {
  // The second error has an empty `detail`, so its `title` is shown instead. The dialog joins the
  // two texts with a line break.
  const errors = [{ detail: 'No such address.' }, { title: 'Bad Request', detail: '' }]
  // The first attempt is refused and the second accepted. A third would get a 500.
  const answers = [{ status: 400, body: { errors } }, {}]
  const store = await open(
    <CommissionerToolsInviteManagerScreen managerType="comanager" teamId="2" />,
    { 'leagues/7/teams/2/invitemanager': () => answers.shift() ?? 500 },
  )
  fireEvent.changeText(screen.getByLabelText('Email address text field'), ' kim@')
  await press('Send invite button')
  expect(showDialog).toHaveBeenCalledWith({
    title: 'Error',
    message: 'No such address.\nBad Request',
  })
  // The leading space is still there: the field keeps exactly what was typed.
  expect(screen.getByLabelText('Email address text field')).toHaveProp('value', ' kim@')
  expect(goBack).not.toHaveBeenCalled()

  // Submitting from the keyboard is the other way to send, and must be blocked from running twice
  // just like the button.
  fireEvent(screen.getByLabelText('Email address text field'), 'submitEditing')
  // A second tap would send a second invitation.
  expect(screen.getByRole('button', { disabled: true })).toBeOnTheScreen()
  await settle()
  expect(store.getState().flowState.alerts).toMatchObject([{ message: 'Invitation sent' }])
  expect(goBack).toHaveBeenCalledWith('commissioner-tools-invite-manager')
})

test('the managers of a team show who has been invited, also after a restart', async () => {
  const sendTo = async (email: string, answer: object | number) => {
    await open(<CommissionerToolsInviteManagerScreen managerType="manager" teamId="2" />, {
      'leagues/7/teams/2/invitemanager': answer,
    })
    fireEvent.changeText(screen.getByLabelText('Email address text field'), email)
    await press('Send invite button')
    screen.unmount()
  }
  // The refused second invitation must not take the place of the first, so Ann's address is the
  // one expected below.
  await sendTo('ann@league.test', {})
  await sendTo('bob@league.test', 500)
  // The open invitations can't be loaded here, and the store is new. The address can only come
  // from what was remembered when the invitation was sent.
  await open(<CommissionerToolsEditTeamManagersScreen teamId="2" />, {
    'leagues/7/teams/2/invitemanager': new Error('Network request failed'),
  })
  expect(screen.getByText('ann@league.test')).toBeOnTheScreen()
  screen.unmount()

  const attributes = { email: 'lee@league.test', managerType: 'comanager' }
  // A loaded list replaces what was remembered for the team instead of being merged into it. Here
  // only a co-manager is listed, so the remembered manager invitation disappears.
  await open(<CommissionerToolsEditTeamManagersScreen teamId="2" />, {
    'leagues/7/teams/2/invitemanager': { data: [{ attributes }] },
  })
  expect(screen.getByText('Invited Co-Manager')).toBeOnTheScreen()
  expect(screen.getByText('lee@league.test')).toBeOnTheScreen()
  expect(screen.queryByText('ann@league.test')).toBeNull()
})
