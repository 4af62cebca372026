/*
 * Renders the connected roster editor on a real store with a fake backend, and checks the request,
 * the alert and the closing of the editor. `open` loads one team's roster for week 5 and shows the
 * editor for a player and a slot, then `move` picks a target by its label. The sample data leaves
 * one bench place empty, which the tests for empty places depend on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { NavigationService } from '@/navigation/NavigationService'
import { NETWORK_FAILURE } from '@/platform/network/http'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { entry, rosterSlots, type SlotId } from '@/testing/league/sampleRoster'
import { EditTeamRosterScreen } from './EditTeamRosterScreen'

const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()
beforeEach(() => {
  // With real timers, the list goes on drawing rows after a test.
  jest.useFakeTimers()
  // Clears the recorded calls but keeps the mocked return value, so each test counts its own
  // closings.
  goBack.mockClear()
})

const playerOf = (playerId: string, lastName: string, position: string) => ({
  playerId,
  firstName: 'Abel',
  lastName,
  name: `Abel ${lastName}`,
  position,
})

const players = {
  11: playerOf('11', 'Quick', 'QB'),
  12: playerOf('12', 'Reed', 'RB'),
  13: playerOf('13', 'West', 'WR'),
  14: playerOf('14', 'Rowe', 'RB'),
}

/**
 * Week 5: Quick is in slot 1, Reed in 2, West in 5 (W/R) and Rowe in 20 (the bench).
 */
const rosters = {
  5: { O: [entry('1', '11'), entry('2', '12'), entry('5', '13'), entry('20', '14')] },
}

/**
 * Slot 20 is listed twice but the roster has one entry for it, so the bench has one free place.
 */
const settings = {
  endWeek: '17',
  positionCategories: ['O'],
  rosterSlotIds: Object.keys(rosterSlots),
  rosterSlots: ['1', '2', '5', '20', '20'].map((rosterSlotId) => ({ rosterSlotId, num: '1' })),
  startWeek: '1',
}

const league = sampleReply(
  {
    [currentGameId]: [
      sampleLeague('7', { settings, teams: { 1: sampleTeam('1', '1', { rosters }) } }),
    ],
  },
  { players, positionCategories: {}, rosterSlots, state: {}, stats: {} },
)

const open = async (playerId: string, rosterSlotId: `${SlotId}`, answer: object = league) => {
  backend({
    'game/rosterslots': league,
    'game/stats': league,
    'league/settings': league,
    'league/team/editroster': answer,
    'league/team/gamecenter': league,
  })
  const store = openStore()
  // The roster has to be in the store before the first render, because the editor closes itself if
  // it finds no player in the place.
  await store.dispatch(getTeamRoster({ leagueId: '7', season: '2025', teamId: '1', week: 5 }))
  store.dispatch(setLeagueId('7'))
  render(
    <Provider store={store}>
      <EditTeamRosterScreen playerId={playerId} rosterSlotId={rosterSlotId} week={5} />
    </Provider>,
  )
  return store
}

const TO_W_R = /A. West /

/**
 * Uses the accessibility action instead of a press. The asynchronous `act` lets the request and
 * its store updates settle before the test goes on.
 */
const move = (target: RegExp) =>
  act(async () => {
    const swap = { nativeEvent: { actionName: 'swap' } }
    fireEvent(screen.getByLabelText(target), 'accessibilityAction', swap)
  })

// In the second case West, a receiver, can't take Reed's running back slot. So Reed gets slot 5,
// West goes to slot 20, and the request is `12=5&13=20`. The message names the moved player first,
// whereas the request lists the lower player id first.
test.each([
  ['a swap', '14', '20', TO_W_R, '13=20&14=5', 'A. Rowe moved to W/R\nA. West moved to Bench'],
  [
    'a swap of two starters that puts one on the bench',
    '13',
    '5',
    /Reed /,
    '12=5&13=20',
    'A. West moved to Bench\nA. Reed moved to W/R',
  ],
  ['a move to an empty place', '11', '1', /Empty/, '11=20', 'A. Quick moved to Bench'],
] as const)(
  '%s is sent and confirmed, and the editor closes',
  async (_name, playerId, slotId, target, sent, message) => {
    const { getState } = await open(playerId, slotId)
    await move(target)
    expect(requests().at(-1)).toBe(`league/team/editroster?${sent}&leagueId=7&teamId=1&week=5`)
    expect(goBack.mock.calls).toEqual([['edit-roster-lineup']])
    expect(getState().flowState.alerts).toMatchObject([{ message, type: 'success' }])
  },
)

const refusal = {
  status: 400,
  body: { errors: [{ message: 'Too late.' }, { message: 'Locked.' }] },
}

// A refusal shows the server's messages, one on each line. A lost connection brings none, so the
// general text appears.
test.each([
  ['with its reasons', refusal, 'Too late.\nLocked.'],
  ['for a lost connection', new Error(NETWORK_FAILURE), 'Edit Roster failed, please try again.'],
])('a failed move shows a message %s', async (_name, answer, message) => {
  const { getState } = await open('14', '20', answer)
  await move(TO_W_R)
  expect(getState().flowState.alerts).toMatchObject([{ message, type: 'warning' }])
})

// Quick is the one quarterback, so he can't trade places with the others. The free bench place is
// his single target, and no heading for starters is drawn.
test('only places to which the player can move are shown', async () => {
  await open('11', '1')
  expect(screen.getAllByRole('button', { name: 'Slot' })).toHaveLength(1)
  expect(screen.getByText('MOVE PLAYER TO SLOT BELOW')).toBeOnTheScreen()
  expect(screen.queryByText('STARTERS')).toBeNull()
})

// Rowe is on the bench, not in slot 5, so the editor closes without a press.
test('the editor closes if the player isn’t in the place that it was opened for', async () => {
  await open('14', '5')
  expect(goBack.mock.calls).toEqual([['edit-roster-lineup']])
})
