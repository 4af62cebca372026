/*
 * Checks what `OwnLeague` draws and where it navigates, with a real store filled from a fake
 * backend. A spy replaces `navigate`, and `drawn` records the league ID at each draw of the child,
 * so whole sequences can be compared. The mocks are shared between the cases, so each test clears
 * what it checks after its setup.
 */
import { act, render } from '@testing-library/react-native'
import { connect, Provider } from 'react-redux'
import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { NavigationService } from '@/navigation/NavigationService'
import { leagueActions } from '@/store/actionTypes/league'
import { selectedActions } from '@/store/actionTypes/selected'
import type { RootState } from '@/store/types'
import { backend, openStore } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { settle } from '@/testing/steps'
import { OwnLeague } from './OwnLeague'

const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()

const drawn = jest.fn()
/**
 * Takes the ID from the store, as a real screen would. If `OwnLeague` drew its children before a
 * league was selected, that draw would be recorded too, and the comparison with `['7']` would
 * fail.
 */
const Screen = connect(({ selectedState: { leagueId } }: RootState) => ({ leagueId }))(
  ({ leagueId }: { leagueId: string | undefined }) => {
    drawn(leagueId)
    return null
  },
)

const screenWith = (store: ReturnType<typeof openStore>) => (
  <Provider store={store}>
    <OwnLeague>
      <Screen />
    </OwnLeague>
  </Provider>
)

// With leagues 7 and 8, the child is drawn exactly once, with 7, and nothing navigates. With no
// leagues it is never drawn, and there is exactly one jump, to home.
test.each([
  ['the user’s first league', ['7', '8'], ['7'], []],
  ['home if the user has no league', [], [], [['home']]],
])('without a selected league, a screen’s address opens %s', async (_name, ids, shown, jumps) => {
  const leagues = ids.map((id) => sampleLeague(id, { teams: { 1: sampleTeam('1', '1') } }))
  backend({ 'user/leagues': sampleReply({ [currentGameId]: leagues }, { leagueIds: ids }) })
  const store = openStore()
  await store.dispatch(getUserLeagues({}))
  drawn.mockClear()
  navigate.mockClear()
  render(screenWith(store))
  await settle()
  expect(drawn.mock.calls.flat()).toEqual(shown)
  expect(navigate.mock.calls).toEqual(jumps)
})

test('a screen opens home if the user signs out while it is open', async () => {
  const league = sampleLeague('7', { teams: { 1: sampleTeam('1', '1') } })
  backend({ 'user/leagues': sampleReply({ [currentGameId]: [league] }, { leagueIds: ['7'] }) })
  const store = openStore()
  await store.dispatch(getUserLeagues({}))
  render(screenWith(store))
  await settle()
  navigate.mockClear()
  act(() => {
    store.dispatch({ type: leagueActions.PURGE_ALL })
    store.dispatch({ type: selectedActions.PURGE_ALL })
  })
  // `OwnLeague` defers its check to a microtask, so the jump can't be expected right after the
  // dispatches.
  await settle()
  expect(navigate).toHaveBeenCalledWith('home')
})
