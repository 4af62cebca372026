import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { backend, openStore, requests } from '@/api/vuzazad/actions/fakeBackend'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/domain/league/sampleReply'
import { NavigationService } from '@/navigation/NavigationService'
import { showDialog } from '@/platform/views/dialog'
import { CreateLeagueScreen } from './CreateLeagueScreen'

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

test('a refused league is mended where it stands, and then opened', async () => {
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
  expect(store.getState().flowState.alerts).toEqual([])
  expect(navigate).not.toHaveBeenCalled()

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
  fireEvent.changeText(screen.getByLabelText('League name text field'), 'Owls')
  await create()
  expect(requests()).toContain(
    'registration/createleague?leagueName=Owls&leaguePassword=blue42&emailEvents=1',
  )
  expect(store.getState().selectedState.leagueId).toBe('7')
  expect(navigate).toHaveBeenCalledWith('app-navigator', { screen: 'league-navigator' })
})

test('a league whose news got lost on its way isn’t founded twice', async () => {
  const own = sampleLeague('8', { name: 'Owls', teams: { 1: sampleTeam('1', '1') } })
  backend({
    'registration/createleague': new Error('Network request failed'),
    'user/leagues': sampleReply({ [currentGameId]: [own] }),
  })
  const store = openStore()
  render(
    <Provider store={store}>
      <CreateLeagueScreen />
    </Provider>,
  )
  fireEvent.changeText(screen.getByLabelText('League name text field'), 'Owls')
  fireEvent.changeText(screen.getByLabelText('League password text field'), 'blue42')
  fireEvent.press(screen.getByLabelText('Create league'))
  await settle()
  expect(store.getState().selectedState.leagueId).toBe('8')
})
