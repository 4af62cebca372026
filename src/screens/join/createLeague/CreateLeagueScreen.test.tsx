/*
 * Drives the connected form with a store and a fake backend through three attempts in a row: a
 * refusal by the server, a lost connection and a success. The form stays filled from one attempt
 * to the next, so the order of the steps matters.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { showDialog } from '@/platform/views/dialog'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { settle } from '@/testing/steps'
import { CreateLeagueScreen } from './CreateLeagueScreen'

// Answers that the user has an account, since `createOwnLeague` would otherwise stop before its
// request.
jest.mock('@/auth/askForAccount', () => ({ askForAccount: async () => true }))

const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()

test('a league that couldn’t be created can be corrected in the form, and then opens', async () => {
  const errors = [{ id: 'leagueName', message: 'Letters and numbers only.' }]
  backend({ 'registration/createleague': { status: 400, body: { errors } } })
  const store = openStore()
  render(
    <Provider store={store}>
      <CreateLeagueScreen />
    </Provider>,
  )
  const create = async () => {
    fireEvent.press(screen.getByLabelText('Create league'))
    await settle()
  }
  fireEvent.changeText(screen.getByLabelText('League name text field'), 'Owls!')
  fireEvent.changeText(screen.getByLabelText('League password text field'), 'blue42')
  await create()
  expect(screen.getByText('Letters and numbers only.')).toBeOnTheScreen()
  // The message already stands at its field, so no alert may come on top of it.
  expect(store.getState().flowState.alerts).toEqual([])
  expect(navigate).not.toHaveBeenCalled()
  fireEvent.changeText(screen.getByLabelText('League name text field'), 'Owls')
  expect(screen.queryByText('Letters and numbers only.')).toBeNull()

  // This time there is no reply and so no field error to show, which is why a dialog is expected.
  backend({ 'registration/createleague': new Error('Network request failed') })
  await create()
  expect(showDialog).toHaveBeenCalledWith({
    title: 'Error',
    message: 'Please check your connection and try again.',
  })

  const league = sampleReply({ [currentGameId]: [sampleLeague('7', { settings: {} })] })
  backend({
    'league/settings': league,
    'registration/createleague': { ...league, results: { data: { leagueId: 7 } } },
  })
  await create()
  // The name is the corrected one, the password is still the one typed at the start, and
  // `emailEvents=1` comes from the switch, which is on by default.
  expect(requests()).toContain(
    'registration/createleague?leagueName=Owls&leaguePassword=blue42&emailEvents=1',
  )
  // The reply gives the id as the number 7, while the store holds it as text.
  expect(store.getState().selectedState.leagueId).toBe('7')
  expect(navigate).toHaveBeenCalledWith('app-navigator', { screen: 'league-navigator' })
})
