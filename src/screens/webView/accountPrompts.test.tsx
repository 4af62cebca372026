/*
 * Renders the modal provider, calls `promptUserToSetPassword` and presses its buttons, with
 * analytics, navigation and the account address replaced by mocks. Each case lists the presses,
 * the link names tracked for them and how often the web page opens.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { getSSOProxyUrl } from '@/auth/ssoProxyUrl'
import { AlertModalProvider } from '@/components/alertModal/AlertModalProvider'
import { Analytics } from '@/config/analytics/Analytics'
import { NavigationService } from '@/navigation/NavigationService'
import { speakEnglish } from '@/testing/speakEnglish'
import { promptUserToSetPassword } from './accountPrompts'

jest.mock('@/auth/ssoProxyUrl')

beforeAll(speakEnglish)
beforeEach(() => jest.useFakeTimers())

/**
 * The button's label differs in capitals from the tracked link name, "Skip For Now".
 */
const SKIP = 'Skip for Now'
const BESIDE = 'Dismiss Modal'
const CREATE = 'Create Password'

test.each([
  ['skipped twice', [SKIP, SKIP], ['Skip For Now', 'Skip For Now'], 0],
  ['closed by a press beside it, twice', [BESIDE, BESIDE], ['Skip For Now', 'Skip For Now'], 0],
  ['accepted the second time', [SKIP, CREATE], ['Skip For Now', 'Create Password'], 1],
])('the request to set a password, %s', async (_name, presses, tracked, opened) => {
  const track = jest.spyOn(Analytics.shared, 'trackAction').mockReturnValue()
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()
  jest.mocked(getSSOProxyUrl).mockResolvedValue('https://account.test/create-password')
  // Spying again on a method can return the same mock, with the former case's calls still counted.
  track.mockClear()
  navigate.mockClear()
  render(<AlertModalProvider />)
  await act(async () => promptUserToSetPassword({ environment: 'production' }))
  for (const name of presses) {
    act(() => jest.advanceTimersByTime(500))
    // The async `act` lets the promises behind "Create Password" settle before the checks.
    await act(async () => fireEvent.press(screen.getByRole('button', { name })))
    act(() => jest.runAllTimers())
  }
  expect(track.mock.calls.map(([action]) => action?.linkName)).toEqual(tracked)
  expect(navigate).toHaveBeenCalledTimes(opened)
  // No prompt may be left after the last press, so a third request would fail here.
  expect(screen.queryAllByRole('header')).toEqual([])
})
