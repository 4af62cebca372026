import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { getSSOProxyUrl } from '@/auth/ssoProxyUrl'
import { AlertModalProvider } from '@/components/alertModal/AlertModalProvider'
import { Analytics } from '@/config/analytics/Analytics'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { NavigationService } from '@/navigation/NavigationService'
import { promptUserToSetPassword } from './accountPrompts'

jest.mock('@/auth/ssoProxyUrl')

beforeAll(() =>
  i18nService.initI18n({ lang: 'en', resources: langResources({ configState: undefined }) }),
)
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const SKIP = 'Skip for Now'
const BESIDE = 'Dismiss Modal'
const CREATE = 'Create Password'

test.each([
  ['skipped twice', [SKIP, SKIP], ['Skip For Now', 'Skip For Now'], 0],
  ['left by a press beside it, twice', [BESIDE, BESIDE], ['Skip For Now', 'Skip For Now'], 0],
  ['accepted on second thoughts', [SKIP, CREATE], ['Skip For Now', 'Create Password'], 1],
])('the wish for a password, %s', async (_name, presses, tracked, opened) => {
  const track = jest.spyOn(Analytics.shared, 'trackAction').mockReturnValue()
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()
  jest.mocked(getSSOProxyUrl).mockResolvedValue('https://account.test/create-password')
  track.mockClear()
  navigate.mockClear()
  render(<AlertModalProvider />)
  await act(async () => promptUserToSetPassword({ environment: 'production' }))
  for (const name of presses) {
    act(() => jest.advanceTimersByTime(500))
    await act(async () => fireEvent.press(screen.getByRole('button', { name })))
    act(() => jest.runAllTimers())
  }
  expect(track.mock.calls.map(([action]) => action?.linkName)).toEqual(tracked)
  expect(navigate).toHaveBeenCalledTimes(opened)
  expect(screen.queryAllByRole('header')).toEqual([])
})
