import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { backend, openStore, requests } from '@/api/vuzazad/actions/fakeBackend'
import { NavigationService } from '@/navigation/NavigationService'
import { showDialog } from '@/platform/views/dialog'
import { setLeagueId } from '@/store/selectedSlice'
import { LeagueReminderToActivateScreen } from './LeagueReminderToActivateScreen'

jest.mock('@/platform/network/http')
jest.mock('@/platform/views/dialog', () => ({ showDialog: jest.fn() }))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

const submit = () => {
  fireEvent.press(screen.getByRole('button', { name: 'Submit' }))
  return act(() => new Promise(setImmediate))
}

test('a failed reminder keeps its message for the next try, which ends on home', async () => {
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
  await submit()
  expect(showDialog).toHaveBeenCalledTimes(1)
  expect(goHome).not.toHaveBeenCalled()

  backend({ 'registration/reminderactivateleague': { results: {} } })
  await submit()
  expect(requests().at(-1)).toContain('gameId=102025&leagueId=7&reminderNote=Please!')
  expect(store.getState().flowState.alerts).toMatchObject([{ message: 'Thank you! Message sent.' }])
  expect(goHome).toHaveBeenCalledTimes(1)
})
