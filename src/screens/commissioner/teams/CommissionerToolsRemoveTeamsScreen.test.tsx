/*
 * Runs the screen for removing teams against a fake backend, from ticking the teams to the request
 * and the way back. The helpers build a league, open the screen, tick teams and confirm the
 * dialog. `settle` has to follow each step that waits for a reply.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { httpRequest } from '@/platform/network/http'
import { showDialog } from '@/platform/views/dialog'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { showScreen } from '@/testing/showScreen'
import { settle } from '@/testing/steps'
import { CommissionerToolsRemoveTeamsScreen } from './CommissionerToolsRemoveTeamsScreen'
import { sizeChoices } from './maxTeams'

// Clears the recorded calls but keeps the stub on `goBack`, which is installed just once.
afterEach(() => jest.clearAllMocks())

const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()

const leagueWith = (settings: object, ...teamIds: string[]) =>
  sampleReply({
    [currentGameId]: [
      sampleLeague('7', {
        leagueManagerUserIds: ['1'],
        settings,
        teams: Object.fromEntries(teamIds.map((id) => [id, sampleTeam(id, id)])),
      }),
    ],
  })

const leagueOf = (...teamIds: string[]) => leagueWith({}, ...teamIds)

const open = async () => {
  const store = openStore()
  // The screen gets no props, so the league must be selected in the store before the first render.
  store.dispatch(setLeagueId('7'))
  render(
    <Provider store={store}>
      <CommissionerToolsRemoveTeamsScreen />
    </Provider>,
  )
  await settle()
  return store
}
/**
 * Presses toggle, so choosing a team a second time unticks it.
 */
const choose = (...teamIds: string[]) => {
  for (const id of teamIds) fireEvent.press(screen.getByRole('checkbox', { name: `Team ${id}` }))
}
/** Removes the selected teams, and returns the text of the confirmation. */
const remove = () => {
  fireEvent.press(screen.getByLabelText('Remove teams button'))
  // Takes the newest dialog. The press before it must have opened one, or this would find an older
  // dialog or none.
  const question = jest.mocked(showDialog).mock.lastCall?.[0]
  act(() => {
    // Button 0 is Cancel, and button 1 is Remove.
    question?.buttons?.[1]?.onPress?.()
  })
  return question?.message
}
/**
 * The league is reloaded after a removal, so the last request overall needn't be the deletion.
 */
const lastRemoval = () =>
  jest.mocked(httpRequest).mock.calls.findLast(([, request]) => request?.method === 'DELETE')?.[1]
    ?.body

test('teams are removed in pairs, and stay selected after a refusal', async () => {
  const all = leagueOf('1', '2', '5', '7')
  const refusal = { status: 409, body: { errors: [{ title: 'Sorry', detail: 'It has drafted.' }] } }
  backend({ 'league/settings': all, 'league/standings': all, 'leagues/7/teams': refusal })
  const store = await open()
  // The commissioner's own team can't be removed.
  expect(screen.getByRole('checkbox', { name: 'Team 1' })).toBeDisabled()
  // Three teams are an odd number, so the button stays disabled until team 2 is unticked below,
  // which leaves 5 and 7.
  choose('5', '2', '7')
  expect(screen.getByRole('button', { name: /Remove Teams/ })).toBeDisabled()
  choose('2')
  expect(remove()).toMatch(/Team 5.*\n.*Team 7/)
  await settle()
  expect(showDialog).toHaveBeenCalledWith({ title: 'Error', message: 'It has drafted.' })
  expect(goBack).not.toHaveBeenCalled()

  // The replies must change before the second attempt, because the reload after it has to find
  // just teams 1 and 2.
  const left = leagueOf('1', '2')
  backend({ 'league/settings': left, 'league/standings': left, 'leagues/7/teams': {} })
  // Nothing is ticked again here, so the request below proves that 5 and 7 stayed selected after
  // the refusal.
  remove()
  await settle()
  expect(JSON.parse(String(lastRemoval()))).toEqual({
    data: [
      { id: '5', type: 'league-teams' },
      { id: '7', type: 'league-teams' },
    ],
  })
  expect(goBack).toHaveBeenCalledWith('commissioner-tools-remove-teams')
  expect(Object.keys(store.getState().leagueState.leagues?.['7']?.teams ?? {})).toEqual(['1', '2'])
})

// The most that can go is the league's places less its playoff teams: 10 - 4 = 6, and 10 - 8 = 2.
test.each([
  ['four', 'six', { numPlayoffTeams: '4' }, ['2', '3', '4', '5', '6', '7']],
  ['eight', 'two', { numPlayoffTeams: '8' }, ['2', '3']],
])('with ten places and %s playoff teams, at most %s can be removed', async (...row) => {
  const [, , settings, chosen] = row
  const all = leagueWith(settings, '1', '2', '3', '4', '5', '6', '7', '8')
  backend({ 'league/settings': all, 'league/standings': all })
  await open()
  choose(...chosen)
  expect(screen.getByRole('checkbox', { name: 'Team 8' })).toBeDisabled()
  expect(screen.getByRole('button', { name: /Remove Teams/ })).toBeEnabled()
  // Unticking one team goes below the limit, which unlocks the other cards.
  choose('2')
  expect(screen.getByRole('checkbox', { name: 'Team 8' })).toBeEnabled()
})

test('a removal that finishes after the user has left the screen doesn’t go back', async () => {
  const all = leagueOf('1', '2', '5')
  backend({ 'league/settings': all, 'league/standings': all, 'leagues/7/teams': {} })
  showScreen('remove-teams')
  const { getState } = await open()
  choose('2', '5')
  remove()
  // The user leaves after the request has started but before its reply is handled. `isHere()` is
  // then false, so the alert appears but `goBack` is skipped.
  showScreen('draft-room')
  await settle()
  expect(getState().flowState.alerts).toMatchObject([{ message: 'Teams removed' }])
  expect(goBack).not.toHaveBeenCalled()
})

test('a league’s size can’t be below its number of teams', () => {
  const options = { 8: '8', 10: '10', 12: '12', any: 'Any' }
  // With 10 teams, 8 is too small. "any" parses to NaN, which fails every comparison, so it drops
  // out too.
  const sizes = sizeChoices({ maxTeams: { default: '12', options } }, 10)
  expect(sizes.map(({ value }) => value)).toEqual(['10', '12'])
})
