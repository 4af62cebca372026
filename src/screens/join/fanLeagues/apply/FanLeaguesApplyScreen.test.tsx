import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { backend, openStore, requests } from '@/api/vuzazad/actions/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/domain/league/sampleReply'
import { NavigationService } from '@/navigation/NavigationService'
import { FanLeaguesApplyScreen } from './FanLeaguesApplyScreen'

jest.mock('@/auth/askForAccount', () => ({ askForAccount: async () => true }))
jest.mock('@/platform/network/http')
jest.mock('@/platform/views/dialog')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000))
const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()

test('an application that is refused keeps its note, and goes out once it is taken', async () => {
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

  backend({ ...answers, 'registration/applyjoinleague': { results: { data: {} } } })
  await submit()
  expect(requests()).toContain('registration/applyjoinleague?applyNote=Please&leagueId=7')
  expect(navigate).toHaveBeenCalledWith('fan-leagues')
})
