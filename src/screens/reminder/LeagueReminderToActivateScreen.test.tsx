import { fireEvent, render, screen } from '@testing-library/react-native'
import { NavigationService } from '@/navigation/NavigationService'
import { showDialog } from '@/platform/views/dialog'
import { leagueActions } from '@/store/actionTypes/league'
import { BaseLeagueReminderToActivateScreen } from './LeagueReminderToActivateScreen'

jest.mock('@/platform/views/dialog', () => ({ showDialog: jest.fn() }))

const reminderActivateLeague = jest.fn()
const showAlert = jest.fn()

const screenAt = (status: string) => (
  <BaseLeagueReminderToActivateScreen
    commissionerName="Xander"
    emailAddress="robin@league.test"
    gameId="102025"
    isFocused
    leagueId="7"
    reminderActivateLeague={reminderActivateLeague}
    showAlert={showAlert}
    status={status}
  />
)

test('a failed reminder keeps its message for the next try, which ends on home', () => {
  const goHome = jest.spyOn(NavigationService, 'popToTop').mockReturnValue()
  // What an earlier reminder came to is not this one's outcome.
  render(screenAt(leagueActions.REMINDER_ACTIVATE_LEAGUE_SUCCESS))
  expect(showAlert).not.toHaveBeenCalled()
  fireEvent.changeText(screen.getByPlaceholderText('Write a message...'), 'Please!')

  screen.rerender(screenAt(leagueActions.REMINDER_ACTIVATE_LEAGUE_PENDING))
  expect(screen.getByRole('button', { disabled: true })).toBeOnTheScreen()
  screen.rerender(screenAt(leagueActions.REMINDER_ACTIVATE_LEAGUE_FAILURE))
  expect(showDialog).toHaveBeenCalledTimes(1)

  fireEvent.press(screen.getByRole('button', { name: 'Submit' }))
  const reminder = { gameId: '102025', leagueId: '7', reminderNote: 'Please!' }
  expect(reminderActivateLeague).toHaveBeenCalledWith(reminder)
  expect(goHome).not.toHaveBeenCalled()
  screen.rerender(screenAt(leagueActions.REMINDER_ACTIVATE_LEAGUE_SUCCESS))
  expect(showAlert).toHaveBeenCalledWith({ message: 'Thank you! Message sent.', type: 'success' })
  expect(goHome).toHaveBeenCalledTimes(1)
})
