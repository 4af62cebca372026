/*
 * Runs the add-player screen against a fake backend and checks which drops it sends, when adding
 * is barred and what remains after a refusal. Each test opens the screen through open, which fills
 * the store, sets the backend's answers and waits for the first load. The tests then press what a
 * user would press and read the requests back with sentDrops. In the sample roster A. Reed is
 * player 12 and A. Lane is player 15.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getLeagueAcceptedTrades } from '@/api/vuzazad/actions/trades'
import { NavigationService } from '@/navigation/NavigationService'
import { paramsOf } from '@/navigation/withRouteParams'
import { showDialog } from '@/platform/views/dialog'
import { requests } from '@/testing/fakeBackend'
import { entry } from '@/testing/league/sampleRoster'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { press, settle } from '@/testing/steps'
import { range } from '@/util/values'
import { AddPlayerScreen } from './AddPlayerScreen'

/**
 * Replaced for the whole file, because no navigator is mounted here; the calls are cleared before
 * each test so that counts start at zero.
 */
const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()

beforeEach(() => {
  goBack.mockClear()
})

/**
 * Four slots with four places each, 16 in all, for the tests that need a free place.
 */
const ROOM = { rosterSlots: [1, 2, 5, 20].map((id) => ({ rosterSlotId: `${id}`, num: '4' })) }

/**
 * The same changes go into the store and into the backend's answers, so the load on opening
 * doesn't undo them. The returned refused set is read at each request: a test can add or clear ids
 * while the screen is open.
 */
const open = async (different: Parameters<typeof sampleWeek>[0], playerId = '10') => {
  const week = sampleWeek(different)
  const store = await openTeamWeek(different)
  const refused = new Set<string>()
  answerWith(week, {
    'league/acceptedtrades': week,
    'league/team/addplayer': (query: URLSearchParams) =>
      refused.has(query.get('dropPlayerId') ?? '')
        ? { status: 400, body: { errors: [{ id: 'locked', message: 'He is locked.' }] } }
        : week,
  })
  render(
    <Provider store={store}>
      <AddPlayerScreen {...paramsOf('add-player', { playerId })} />
    </Provider>,
  )
  await settle()
  return { refused, store }
}

const box = (name: string) => screen.getByRole('checkbox', { name })
/**
 * Keeps the order of sending. A claim without a drop appears as an empty text, and requests to
 * other paths add nothing.
 */
const sentDrops = () =>
  requests().flatMap((request) =>
    request.startsWith('league/team/addplayer')
      ? [new URLSearchParams(request.split('?')[1]).get('dropPlayerId')]
      : [],
  )

test('when a full team adds a player, only the last one selected is dropped', async () => {
  const { store } = await open({})
  expect(screen.queryByText('Add to empty slot')).toBeNull()
  expect(screen.getByRole('button', { name: 'Add Player' })).toBeDisabled()
  fireEvent.press(box('A. Reed'))
  fireEvent.press(box('A. Lane'))
  await press('Add Player')
  // Without waivers the second selection replaces the first, so 12 is gone and only 15 is sent.
  expect(sentDrops()).toEqual(['15'])
  expect(store.getState().flowState.alerts).toMatchObject([{ type: 'success' }])
  expect(goBack).toHaveBeenCalledWith('add-player-navigator')
})

test('if the roster is full in any later week, the user must drop somebody now', async () => {
  const active = [entry('1', '11'), entry('2', '12'), entry('2', '14')]
  // Player 15 sits in slot 21 in each week but the ninth, where he takes slot 20. There the places
  // of slots 1, 2 and 20 are all used, and the free place in slot 21 doesn't count as room. One
  // such week is enough to take away the empty slot.
  const weeks = range(5, 17).map((week) => [week, { O: [...active, entry('21', '15')] }])
  const rosters = { ...Object.fromEntries(weeks), 9: { O: [...active, entry('20', '15')] } }
  const slots = [1, 2, 20, 21].map((id) => ({ rosterSlotId: `${id}`, num: id === 2 ? '2' : '1' }))
  await open({ settings: { rosterSlots: slots }, team: { rosters } })
  expect(screen.getByText('Your roster is full in Week 9.')).toBeVisible()
  expect(screen.queryByText('Add to empty slot')).toBeNull()
})

test('a player in an accepted trade can’t be dropped', async () => {
  const players = { traderPlayerIds: ['12'], tradeePlayerIds: ['16'] }
  const trade = { ...players, status: 'accepted', traderTeamId: '1', tradeeTeamId: '2' }
  const { store } = await open({ league: { trades: { 71: { ...trade, tradeId: '71' } } } })
  // Still enabled, since the accepted trades haven't been loaded; this shows that the dispatch
  // below is what blocks him.
  expect(box('A. Reed')).toBeEnabled()
  await act(() => store.dispatch(getLeagueAcceptedTrades({ leagueId: '7' })))
  expect(box('A. Reed')).toBeDisabled()
  expect(box('A. Lane')).toBeEnabled()
})

test.each([
  ['another team', '2', 'Abel Free is already on another team.'],
  ['the user’s own team', '1', 'Abel Free is on your team.'],
])('a player of %s can’t be added', async (_name, ownerTeamId, reason) => {
  // With ROOM a free place is selected from the start, so the button is disabled by the player's
  // owner and not by a missing selection.
  await open({ league: { players: { 10: { ownerTeamId } } }, settings: ROOM })
  expect(screen.getByText(reason)).toBeVisible()
  expect(screen.getByRole('button', { name: 'Add Player' })).toBeDisabled()
})

test('a player who couldn’t be loaded can’t be added', async () => {
  await open({}, '99')
  expect(screen.getByText('Couldn’t load this player')).toBeVisible()
  expect(screen.queryByRole('button', { name: 'Add Player' })).toBeNull()
})

test('after a refusal, the roster is loaded again and the selection stays', async () => {
  const { refused } = await open({})
  refused.add('15')
  fireEvent.press(box('A. Lane'))
  const rosterLoads = () =>
    requests().filter((request) => request.startsWith('league/team/gamecenter')).length
  // Counted after the first load, so that only a load caused by the refusal can raise the number.
  const before = rosterLoads()
  await press('Add Player')
  expect(rosterLoads()).toBeGreaterThan(before)
  expect(box('A. Lane')).toBeChecked()
})

test('after a refused claim, the next try sends only the claims that weren’t accepted', async () => {
  const onWaivers = { players: { 10: { waiverEndDate: '2025-10-08' } } }
  const { refused } = await open({ league: onWaivers, settings: ROOM })
  fireEvent.press(box('A. Reed'))
  fireEvent.press(box('A. Lane'))
  refused.add('12')
  await press('Add 3 Waiver Claims')
  // The claims go out one after another and stop at the first refusal: the one without a drop is
  // accepted, 12 is refused and 15 isn't tried.
  expect(sentDrops()).toEqual(['', '12'])
  expect(showDialog).toHaveBeenCalledWith({
    title: 'Add Player Failed',
    message: expect.stringMatching(/^He is locked\.\n.*Submitted: without a drop\.$/),
  })
  expect(goBack).not.toHaveBeenCalled()

  refused.clear()
  await press('Add 2 Waiver Claims')
  // The list covers both tries. The second adds 12 and 15 but doesn't repeat the accepted claim
  // without a drop.
  expect(sentDrops()).toEqual(['', '12', '12', '15'])
  expect(goBack).toHaveBeenCalledTimes(1)
})
