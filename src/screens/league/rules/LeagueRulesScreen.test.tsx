/*
 * Tests the rules screen against a fake backend, from what the user sees to the requests sent.
 * openRules prepares a league with two teams, sets the server's replies and renders; the tests
 * then act, wait with settle() or pass(), and check texts, alerts and requests. showDialog is a
 * mock here, so its last call stands for the open dialog.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { showDialog } from '@/platform/views/dialog'
import { requests } from '@/testing/fakeBackend'
import { currentGameId, sampleTeam } from '@/testing/league/sampleReply'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { pass, settle } from '@/testing/steps'
import { MINUTE } from '@/util/durations'
import { LeagueRulesScreen } from './LeagueRulesScreen'

/**
 * The choices for maxTeams. '10 teams' and '2 teams' are texts that the tests look for, and the
 * option 1 is there to be refused.
 */
const CATALOGUE = {
  games: {
    [currentGameId]: {
      settings: { maxTeams: { options: { 10: '10 teams', 2: '2 teams', 1: 'One team' } } },
    },
  },
  systemConfig: { currentGameId },
}

/**
 * Resolves with the store after the first loads. The signed-in user has ID 1, so the default list
 * makes them a manager, and ['2'] makes them an ordinary member.
 */
const openRules = async (
  answers: Parameters<typeof answerWith>[1] = {},
  leagueManagerUserIds = ['1'],
  settings: object = {},
) => {
  // Two managed teams, so the league can't shrink below two.
  const league = {
    leagueManagerUserIds,
    teams: { 1: sampleTeam('1', '1'), 2: sampleTeam('2', '2') },
  }
  const different = { league, settings: { maxTeams: '10', ...settings } }
  const week = sampleWeek(different)
  const store = await openTeamWeek(different)
  // Set after the store is opened, so that these replies serve the screen's own loads. The spread
  // comes last and lets a test replace a default.
  answerWith(week, {
    'game/settings': CATALOGUE,
    'league/standings': week,
    'leagues/7/password': { data: { attributes: { password: 'touchdown' } } },
    ...answers,
  })
  render(
    <Provider store={store}>
      <LeagueRulesScreen />
    </Provider>,
  )
  await settle()
  return store
}

const saveButton = () => screen.getByText('Save Rule Changes')
const nameField = () => screen.getByLabelText('League name text field')
/**
 * Picks the save requests out of the log. 'league/editsettings?leagueId=7&leagueName=Aces' becomes
 * { leagueId: '7', leagueName: 'Aces' }, and other endpoints add nothing.
 */
const sentEdits = () =>
  requests().flatMap((request) => {
    const [endpoint, query] = request.split('?')
    return endpoint === 'league/editsettings'
      ? [Object.fromEntries(new URLSearchParams(query))]
      : []
  })

test('a change stays unsaved until the server accepts it', async () => {
  // Makes the server refuse the first save and accept the later ones.
  let hasRefused = false
  const errors = [{ message: 'That name is taken.' }, { message: 'Choose another one.' }]
  const store = await openRules({
    'league/editsettings': () => {
      if (hasRefused) return sampleWeek()
      hasRefused = true
      return { status: 400, body: { errors } }
    },
  })
  expect(screen.getByText('touchdown')).toBeOnTheScreen()
  expect(saveButton()).toBeDisabled()

  fireEvent.changeText(nameField(), 'Aces')
  fireEvent.press(saveButton())
  await settle()
  const message = 'That name is taken.\nChoose another one.'
  expect(showDialog).toHaveBeenLastCalledWith({ title: 'Error', message })

  // No settle() follows at once, so the next lines see the save in progress, and the name is
  // edited while it runs.
  fireEvent.press(saveButton())
  expect(screen.getByRole('button', { name: 'Loading button' })).toBeDisabled()
  fireEvent.changeText(nameField(), 'Aces High')
  await settle()
  expect(store.getState().flowState.alerts).toMatchObject([{ message: 'Rule Changes Saved' }])
  // 'Aces High' was typed during the save, so it's still unsaved and the button can be pressed
  // again.
  fireEvent.press(saveButton())
  await settle()
  expect(saveButton()).toBeDisabled()
  // One refused save and two accepted ones. Only the changed setting travels with the league ID.
  expect(sentEdits()).toEqual(
    ['Aces', 'Aces', 'Aces High'].map((leagueName) => ({ leagueId: '7', leagueName })),
  )
})

test('the league can’t be made smaller than its number of managed teams', async () => {
  await openRules()
  fireEvent.press(screen.getByText('Teams and Divisions'))
  // Fires the picker's event directly, with a number. The form converts the value with Number()
  // before it compares.
  const pick = (teams: number) =>
    fireEvent(screen.getByTestId('selectionControl'), 'valueChange', teams, 0)
  pick(1)
  expect(showDialog).toHaveBeenLastCalledWith(
    expect.objectContaining({ title: 'Invalid Teams Size' }),
  )
  // The refused choice isn't kept, so there's nothing to save.
  expect(saveButton()).toBeDisabled()
  // Two equals the number of managed teams, which makes it the smallest size allowed.
  pick(2)
  expect(screen.getByText('2 teams')).toBeOnTheScreen()
  expect(saveButton()).toBeEnabled()
})

test('a deleted league is no longer selected; if the server refuses, the reason is shown', async () => {
  let hasDrafted = true
  const errors = [{ message: 'Your league has drafted.' }]
  const store = await openRules({
    'league/deleteleague': () => (hasDrafted ? { errors } : {}),
  })
  // Confirms by calling onPress of the dialog's second button, Delete. The call is wrapped in
  // act() because the handler changes the component's state.
  const remove = async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Delete League' }))
    await act(async () => jest.mocked(showDialog).mock.lastCall?.[0].buttons?.[1]?.onPress?.())
    await settle()
  }
  await remove()
  expect(store.getState().flowState.alerts).toMatchObject([{ message: 'Your league has drafted.' }])
  expect(store.getState().selectedState.leagueId).toBe('7')
  // The reply function reads this flag at each request, so the second attempt succeeds.
  hasDrafted = false
  await remove()
  expect(store.getState().selectedState.leagueId).toBe('')
})

test('a member who keeps the rules and the scoring open sees their changes', async () => {
  await openRules({}, ['2'])
  fireEvent.press(screen.getByText('Teams and Divisions'))
  const settings = { maxTeams: '2', scoring: { stats: { 15: '8' } } }
  // The manager list is repeated so that the user is still an ordinary member in the new reply.
  const changed = sampleWeek({ league: { leagueManagerUserIds: ['2'] }, settings })
  answerWith(changed, { 'game/settings': CATALOGUE })
  // Longer than the one-minute maxAge that the League tab gives to members, so the rules are
  // loaded again without a tap.
  await pass(6 * MINUTE)
  expect(screen.getByText('2 teams')).toBeOnTheScreen()

  fireEvent.press(screen.getByText('Scoring'))
  await settle()
  fireEvent.press(screen.getByText('Rushing'))
  expect(screen.getByText('8 points')).toBeOnTheScreen()
  const again = { ...settings, scoring: { stats: { 15: '9' } } }
  answerWith(sampleWeek({ league: { leagueManagerUserIds: ['2'] }, settings: again }))
  await pass(6 * MINUTE)
  expect(screen.getByText('9 points')).toBeOnTheScreen()
})

test('after the season, only rules for the next one can be changed', async () => {
  // This setting marks the season as over. The team limit then turns into text, while auto
  // activation and keepers keep their controls.
  await openRules({}, ['1'], { isFinalPlacesUpdated: true })
  for (const card of ['Teams and Divisions', 'League Start', 'Rosters']) {
    fireEvent.press(screen.getByText(card))
  }
  expect(screen.getByText('10 teams')).toBeOnTheScreen()
  expect(screen.queryByLabelText('Max number of teams dropdown')).toBeNull()
  expect(screen.getByLabelText(/^Auto activate toggle/)).toBeEnabled()
  expect(screen.getByLabelText('Keepers dropdown')).toBeOnTheScreen()
})

test('a member can read the rules but not change them', async () => {
  await openRules({}, ['2'])
  fireEvent.press(screen.getByText('Teams and Divisions'))
  expect(screen.getByText('10 teams')).toBeOnTheScreen()
  expect(screen.queryByLabelText('Max number of teams dropdown')).toBeNull()
  expect(screen.queryByText(/^(Save Rule Changes|DELETE LEAGUE)$/)).toBeNull()
  // Checks the request log as well as the screen, since a password could be fetched without being
  // shown.
  expect(requests().some((request) => request.startsWith('leagues/7/password'))).toBe(false)
  expect(screen.queryByText('Password')).toBeNull()
})
