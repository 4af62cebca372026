import { render } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { backend, openStore } from '@/api/vuzazad/actions/fakeBackend'
import { getLeagueSettings } from '@/api/vuzazad/actions/league'
import { currentGameId, sampleLeague, sampleReply } from '@/domain/league/sampleReply'
import { setLeagueId } from '@/store/selectedSlice'
import { forManagers } from './forManagers'

const mockSetParams = jest.fn()
const mockRoute = jest.fn()
jest.mock('@/platform/network/http')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ setParams: mockSetParams }),
  useRoute: () => mockRoute(),
}))

const Tools = forManagers(() => null)

test.each([
  ['opened in the app', undefined, '7'],
  ['loaded anew, after another window has turned to league 7', '8', '8'],
  ['of a league that the user isn’t in', '9', '7'],
])('an address %s', async (_name, addressed, leagueId) => {
  const reply = sampleReply({ [currentGameId]: [sampleLeague('8', { settings: {} })] })
  backend({ 'league/settings': reply })
  const store = openStore()
  await store.dispatch(getLeagueSettings({ leagueId: '8' }))
  store.dispatch(setLeagueId('7'))
  mockRoute.mockReturnValue({ key: 'tools', name: 'tools', params: { leagueId: addressed } })
  render(
    <Provider store={store}>
      <Tools />
    </Provider>,
  )
  expect(store.getState().selectedState.leagueId).toBe(leagueId)
  expect(mockSetParams).toHaveBeenLastCalledWith({ leagueId })
})
