/*
 * Checks which league the commissioner tools open when the route and the store name different
 * ones. The navigation hooks are replaced, so each row can set the route's league and the test can
 * read what is written back.
 */
import { render } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getLeagueSettings } from '@/api/vuzazad/actions/league'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { forManagers } from './forManagers'

const mockSetParams = jest.fn()
/**
 * Jest moves `jest.mock` above the other code and lets its factory use outer variables if their
 * names begin with `mock`.
 */
const mockRoute = jest.fn()
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The hooks read the mocks when they are called during rendering, by which time both constants
  // are set.
  useNavigation: () => ({ setParams: mockSetParams }),
  useRoute: () => mockRoute(),
}))

const Tools = forManagers(() => null)

test.each([
  ['for the selected league if the address names none', undefined, '7'],
  ['for the league in the address, even if another window has selected league 7', '8', '8'],
  ['for the selected league if the user isn’t in the one in the address', '9', '7'],
])('the tools open %s', async (_name, addressed, leagueId) => {
  const reply = sampleReply({ [currentGameId]: [sampleLeague('8', { settings: {} })] })
  backend({ 'league/settings': reply })
  const store = openStore()
  await store.dispatch(getLeagueSettings({ leagueId: '8' }))
  // Selected after league 8 has been loaded, so that league 7 is the selected one when the tools
  // are rendered.
  store.dispatch(setLeagueId('7'))
  mockRoute.mockReturnValue({ key: 'tools', name: 'tools', params: { leagueId: addressed } })
  render(
    <Provider store={store}>
      <Tools />
    </Provider>,
  )
  expect(store.getState().selectedState.leagueId).toBe(leagueId)
  // The league that was opened is also written to the route, so the route and the store agree
  // afterwards, even when the route named league 9.
  expect(mockSetParams).toHaveBeenLastCalledWith({ leagueId })
})
