import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { requests } from '@/api/vuzazad/actions/fakeBackend'
import { entry } from '@/domain/roster/sampleRoster'
import { NavigationService } from '@/navigation/NavigationService'
import { paramsOf } from '@/navigation/withRouteParams'
import { showDialog } from '@/platform/views/dialog'
import { answerWith, openTeamWeek, sampleWeek } from '@/screens/team/roster/sampleTeamWeek'
import { range } from '@/util/values'
import { AddPlayerScreen } from './AddPlayerScreen'

jest.mock('@/platform/network/http')
jest.mock('@/platform/views/dialog')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()

beforeEach(() => {
  jest.useFakeTimers()
  goBack.mockClear()
})
afterEach(() => jest.useRealTimers())

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000))

const ROOM = { rosterSlots: [1, 2, 5, 20].map((id) => ({ rosterSlotId: `${id}`, num: '4' })) }

const open = async (different: Parameters<typeof sampleWeek>[0], playerId = '10') => {
  const week = sampleWeek(different)
  const store = await openTeamWeek(different)
  const refused = new Set<string>()
  answerWith(week, {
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
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }))
  await settle()
}
const sentDrops = () =>
  requests().flatMap((request) =>
    request.startsWith('league/team/addplayer')
      ? [new URLSearchParams(request.split('?')[1]).get('dropPlayerId')]
      : [],
  )

test('a full team adds a player for the last one chosen', async () => {
  const { store } = await open({})
  expect(screen.queryByText('Add to empty slot')).toBeNull()
  expect(screen.getByRole('button', { name: 'Add Player' })).toBeDisabled()
  fireEvent.press(box('A. Reed'))
  fireEvent.press(box('A. Lane'))
  await press('Add Player')
  expect(sentDrops()).toEqual(['15'])
  expect(store.getState().flowState.alerts).toMatchObject([{ type: 'success' }])
  expect(goBack).toHaveBeenCalledWith('add-player-navigator')
})

test('a player who leaves the reserve for one later week keeps a place from today on', async () => {
  const active = [entry('1', '11'), entry('2', '12'), entry('2', '14')]
  const weeks = range(5, 17).map((week) => [week, { O: [...active, entry('21', '15')] }])
  const rosters = { ...Object.fromEntries(weeks), 9: { O: [...active, entry('20', '15')] } }
  const slots = [1, 2, 20, 21].map((id) => ({ rosterSlotId: `${id}`, num: id === 2 ? '2' : '1' }))
  await open({ settings: { rosterSlots: slots }, team: { rosters } })
  expect(screen.getByText('Your roster is full in Week 9.')).toBeVisible()
  expect(screen.queryByText('Add to empty slot')).toBeNull()
})

test('a player of another team can’t be added', async () => {
  await open({ league: { players: { 10: { ownerTeamId: '2' } } }, settings: ROOM })
  expect(screen.getByText('Abel Free already belongs to another team.')).toBeVisible()
  expect(screen.getByRole('button', { name: 'Add Player' })).toBeDisabled()
})

test('a player of whom nothing could be loaded isn’t offered as a free agent', async () => {
  await open({}, '99')
  expect(screen.getByText('Error loading player')).toBeVisible()
  expect(screen.queryByRole('button', { name: 'Add Player' })).toBeNull()
})

test('a refusal brings the list up to date: a game may have begun since', async () => {
  const { refused } = await open({})
  refused.add('15')
  fireEvent.press(box('A. Lane'))
  const rosterLoads = () =>
    requests().filter((request) => request.startsWith('league/team/gamecenter')).length
  const before = rosterLoads()
  await press('Add Player')
  expect(rosterLoads()).toBeGreaterThan(before)
  expect(box('A. Lane')).toBeChecked()
})

test('when a claim is refused, the next try sends only those that do not stand', async () => {
  const onWaivers = { players: { 10: { waiverEndDate: '2025-10-08' } } }
  const { refused } = await open({ league: onWaivers, settings: ROOM })
  fireEvent.press(box('A. Reed'))
  fireEvent.press(box('A. Lane'))
  refused.add('12')
  await press('Add 3 Waiver Claims')
  expect(sentDrops()).toEqual(['', '12'])
  expect(showDialog).toHaveBeenCalledWith({
    title: 'Add Player Failed',
    message: expect.stringMatching(/^He is locked\.\n.*These stand: dropping nobody\.$/),
  })
  expect(goBack).not.toHaveBeenCalled()

  refused.clear()
  await press('Add 2 Waiver Claims')
  expect(sentDrops()).toEqual(['', '12', '12', '15'])
  expect(goBack).toHaveBeenCalledTimes(1)
})
