/*
 * Tests the team editor's back button alone, with faked route parameters: it leaves at once if
 * nothing would be lost, and otherwise waits for the dialog's answer. `leave` sets the parameters,
 * renders the button and presses it.
 */
import { useRoute } from '@react-navigation/native'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { NavigationService } from '@/navigation/NavigationService'
import { showDialog } from '@/platform/views/dialog'
import { LeaveEditTeamButton } from './LeaveEditTeamButton'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: jest.fn(),
}))

const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()
// Clears the recorded calls but keeps the stubbed return values, so `goBack` still doesn't
// navigate.
beforeEach(() => jest.clearAllMocks())

const leave = (params?: object) => {
  jest.mocked(useRoute).mockReturnValue({ key: '', name: 'edit-team', params })
  render(<LeaveEditTeamButton />)
  fireEvent.press(screen.getByLabelText('Go back'))
}

test.each([
  ['no unsaved changes', { isChanged: () => false }],
  ['no route parameters', undefined],
])('with %s the button goes back at once', (_name, params) => {
  leave(params)
  expect(goBack).toHaveBeenCalledTimes(1)
  expect(showDialog).not.toHaveBeenCalled()
})

test.each([
  ['Keep Editing', 0],
  ['Discard Changes', 1],
])('with unsaved changes the button asks first, then obeys "%s"', (answer, timesBack) => {
  leave({ isChanged: () => true })
  // The answers are taken from the arguments of the mocked dialog, and pressing one means calling
  // its `onPress`.
  const { buttons = [] } = jest.mocked(showDialog).mock.calls[0]?.[0] ?? {}
  expect(goBack).not.toHaveBeenCalled()
  buttons.find(({ text }) => text === answer)?.onPress?.()
  expect(goBack).toHaveBeenCalledTimes(timesBack)
})
