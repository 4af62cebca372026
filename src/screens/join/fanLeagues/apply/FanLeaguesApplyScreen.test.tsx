/*
 * Sends one application twice from the same rendered screen, first refused and then accepted.
 * Since the screen isn't drawn again in between, the second request shows that the note has
 * survived the refusal.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { settle } from '@/testing/steps'
import { FanLeaguesApplyScreen } from './FanLeaguesApplyScreen'

// Applying requires an account. The mock grants it at once, so the request goes out without a
// prompt.
jest.mock('@/auth/askForAccount', () => ({ askForAccount: async () => true }))

/**
 * No navigator is mounted, so the call is replaced and just recorded.
 */
const goBackTo = jest.spyOn(NavigationService, 'popTo').mockReturnValue()

test('a refused application keeps its note and can be sent again', async () => {
  // One reply serves both the settings and the teams, and gives the screen the league's name and
  // commissioner.
  const league = sampleReply({ [currentGameId]: [sampleLeague('7', { settings: {} })] })
  const errors = [{ id: 'applyNote', message: 'Please say something.' }]
  const answers = { 'league/settings': league, 'league/teams': league }
  backend({ ...answers, 'registration/applyjoinleague': { status: 400, body: { errors } } })
  render(
    <Provider store={openStore()}>
      <FanLeaguesApplyScreen leagueId="7" />
    </Provider>,
  )
  await settle()
  const submit = async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Submit' }))
    await settle()
  }
  expect(screen.getByText('Apply to League 7')).toBeOnTheScreen()
  expect(screen.getByText('Ann (Commissioner)')).toBeOnTheScreen()
  const note = screen.getByLabelText('Message to commissioner text field')
  fireEvent.changeText(note, 'Please')
  await submit()
  expect(screen.getByText('Please say something.')).toBeOnTheScreen()
  expect(note).toHaveProp('value', 'Please')

  // The note isn't typed again, so `applyNote=Please` in the request has to come from the kept
  // text.
  backend({ ...answers, 'registration/applyjoinleague': { results: { data: {} } } })
  await submit()
  expect(requests()).toContain('registration/applyjoinleague?applyNote=Please&leagueId=7')
  expect(goBackTo).toHaveBeenCalledWith('fan-leagues')
})
