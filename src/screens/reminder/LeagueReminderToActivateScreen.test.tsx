/*
 * Sends a reminder twice from one mounted screen, first to a failing backend and then to a working
 * one, and checks what the user sees and where the app goes after each.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { showDialog } from '@/platform/views/dialog'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { press } from '@/testing/steps'
import { LeagueReminderToActivateScreen } from './LeagueReminderToActivateScreen'

test('a failed reminder keeps its text, and a successful one opens home', async () => {
  // The spy replaces the navigation call, so the screen stays mounted and the calls can be
  // counted.
  const goHome = jest.spyOn(NavigationService, 'popToTop').mockReturnValue()
  const store = openStore()
  store.dispatch(setLeagueId('7'))
  render(
    <Provider store={store}>
      <LeagueReminderToActivateScreen gameId="102025" />
    </Provider>,
  )
  fireEvent.changeText(screen.getByPlaceholderText('Write a message...'), 'Please!')
  backend({ 'registration/reminderactivateleague': 500 })
  await press('Submit')
  expect(showDialog).toHaveBeenCalledTimes(1)
  expect(goHome).not.toHaveBeenCalled()

  // Nothing is typed again before the second press, so the note in the request proves that the
  // text outlived the failure.
  backend({ 'registration/reminderactivateleague': { results: {} } })
  await press('Submit')
  expect(requests().at(-1)).toContain('gameId=102025&leagueId=7&reminderNote=Please!')
  expect(store.getState().flowState.alerts).toMatchObject([{ message: 'Thank you! Message sent.' }])
  expect(goHome).toHaveBeenCalledTimes(1)
})
