/*
 * Tests the draft room without any screen, by dispatching `openDraftRoom` to a store and playing
 * both the web server and the draft server. `come` stops before the socket is answered, for tests
 * of loading and refusal, and `enter` goes on through the login. Time is fake, so tests step
 * through the room's limits with `later` and count `sockets` to see whether it has reconnected.
 * The mocked network and app state keep the room's listeners, which the tests then call
 * themselves.
 */
import { makeMove } from '@/api/draft/moves'
import { getIsOnClock } from '@/domain/draft/selectors'
import { NavigationService } from '@/navigation/NavigationService'
import { onConnectionChange } from '@/platform/network/connectivity'
import { openSocket } from '@/platform/network/webSocket'
import { onForegroundChange } from '@/platform/system/appState'
import { announce } from '@/platform/system/screenReader'
import { playSound } from '@/platform/system/sounds'
import { showDialog } from '@/platform/views/dialog'
import { draftActions } from '@/store/actionTypes/draft'
import { setLeagueId } from '@/store/selectedSlice'
import {
  answer,
  draftInfo,
  HISTORY_OVER,
  hangUp,
  newest,
  picked,
  rosterSlots,
  say,
  sockets,
  success,
} from '@/testing/draft/fakeDraft'
import { askedEndpoints, backend, openStore } from '@/testing/fakeBackend'
import { openDraftRoom } from './draftRoom'

jest.mock('@/platform/network/connectivity')
jest.mock('@/platform/system/appState')
jest.mock('@/platform/system/screenReader')
jest.mock('@/platform/system/sounds')

const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue(undefined)

const NOW = 5_000_000

// Clearing the mocks removes their recorded calls, so that `lastCall` and the counts belong to the
// current test. It keeps what they do, so `goBack` still has no effect. The last three get a
// function to return, as the room receives one from each of them.
beforeEach(() => {
  jest.useFakeTimers({ now: NOW })
  jest.clearAllMocks()
  jest.mocked(playSound).mockReturnValue(() => undefined)
  jest.mocked(onConnectionChange).mockReturnValue(() => undefined)
  jest.mocked(onForegroundChange).mockReturnValue(() => undefined)
})

const ofGame = (members: object) => ({
  games: { 1: { gameId: '1', ...members } },
  systemConfig: { currentGameId: '1' },
})

/**
 * The answers of a league that is drafting. A test replaces single endpoints through `come` and
 * keeps the rest.
 */
const ANSWERS = {
  'game/rosterslots': ofGame({ positionCategories: { O: {} }, rosterSlots }),
  'game/stats': ofGame({ stats: { 1: {} } }),
  'league/draftinfo': draftInfo(),
  'players/draftclient': ofGame({ players: { a: { name: 'Abel Quick' } } }),
}

/**
 * The async form also lets promises run, so `later(0)` completes pending requests without moving
 * the clock.
 */
const later = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000)

/** Opens the draft room. The draft server hasn't answered yet. User 10 is Ann, who has team 1. */
const come = async (
  different: Parameters<typeof backend>[0] = {},
  userId = '10',
  leagueId = '7',
) => {
  backend({ ...ANSWERS, ...different })
  const store = openStore(userId)
  // The store's league is 7 even if the room gets another `leagueId`. This allows the case of an
  // address without a league.
  store.dispatch(setLeagueId('7'))
  const onOpen = jest.fn()
  const close = store.dispatch(openDraftRoom({ leagueId, mockDraft: false, teamId: '' }, onOpen))
  await later(0)
  return { close, draft: () => store.getState().draftState, onOpen, store }
}

/** Opens the draft room and logs in. The first pick is Ann's. */
const enter = async () => {
  const room = await come()
  answer()
  say(success(), HISTORY_OVER, { op: 'time', value: NOW })
  await later(0)
  return room
}

/**
 * Counts from the fake time at the moment of the call, so `clock(12)` gives a deadline 12 seconds
 * ahead wherever the test stands.
 */
const clock = (seconds: number) => ({
  op: 'time_for_pick',
  current_time: Date.now(),
  pick_time: Date.now() + seconds * 1000,
})

/**
 * Counts the sounds since the test began, not since the last check.
 */
const heard = () => jest.mocked(playSound).mock.calls.length
const told = () => jest.mocked(showDialog).mock.lastCall?.[0]
/**
 * Does nothing if the last dialog has no such button. What follows in the test then has to show
 * that the press worked.
 */
const press = (text: string) =>
  told()
    ?.buttons?.find((button) => button.text === text)
    ?.onPress?.()

test('the room warns when time is low, and closes 15 minutes after the last pick', async () => {
  const { close, draft, onOpen } = await come()
  expect(jest.mocked(openSocket).mock.lastCall?.[0]).toBe('wss://draft.test')
  answer()
  expect(newest().sent[0]).toMatchObject({ league_id: '7', user_id: '10' })
  say(success(), HISTORY_OVER)
  // The history is over, but the players haven't loaded yet, and the room opens only when both are
  // there.
  expect(onOpen).not.toHaveBeenCalled()
  await later(0)
  expect(onOpen).toHaveBeenCalledTimes(1)
  expect(heard()).toBe(1)

  // After 1 second, 11 are left and there is no warning. After 2 seconds, 10 are left and it
  // begins. The beeps at 10, 9 and 8 seconds and the one sound from before make the 4 below.
  say(clock(12))
  await later(1)
  expect(draft().status).not.toBe(draftActions.PICK_TIME_LOW)
  await later(1)
  // A chat message doesn't end the warning. Each second has a beep.
  say({ op: 'chat', message: 'Hurry!', team: 2 })
  expect(draft().status).toBe(draftActions.PICK_TIME_LOW)
  await later(2)
  expect(heard()).toBe(4)

  say(picked(1, 1, 'a'), picked(2, 2, 'b'), picked(3, 2, 'c'), clock(60))
  expect(draft().status).not.toBe(draftActions.PICK_TIME_LOW)
  say(picked(4, 1, 'd'))
  // The room closes after 900 seconds: at 899 it is still open, and at 901 it has closed.
  await later(899)
  expect(goBack).not.toHaveBeenCalled()
  await later(2)
  expect(goBack).toHaveBeenCalled()

  close()
  expect(newest().isOpen).toBe(false)
  // Closing the room ends with a request for the league's settings.
  expect(askedEndpoints().at(-1)).toBe('league/settings')
})

test('a screen reader announces once that the user’s turn or autopick begins', async () => {
  const { close } = await enter()
  const autopick = (value: boolean) => ({ op: 'set_autopick', team: 1, value })
  say(autopick(false), clock(60))
  await later(5)
  say(autopick(true))
  await later(5)
  // After a login all teams count as on autopick until the server says which ones are.
  hangUp()
  await later(5)
  answer()
  say(success(), HISTORY_OVER)
  await later(0)
  // The login above put the user on autopick for a moment, and that must not be announced. The new
  // turn is announced again, which gives the third and last message.
  say(autopick(false), clock(60))
  await later(5)
  close()
  expect(jest.mocked(announce).mock.calls.flat()).toEqual([
    'It’s your turn to pick a player.',
    'You are on autopick.',
    'It’s your turn to pick a player.',
  ])
})

// Each row has a name, the answers that differ, the user, the expected message and the league. The
// first and last rows get the same answer from the server, and only the missing league changes the
// message.
test.each([
  [
    'the league is not drafting',
    { 'league/draftinfo': draftInfo('standard', { draftStatus: 'predraft' }) },
    '10',
    'This league isn’t drafting right now.',
    '7',
  ],
  [
    'the server refuses with a reason',
    {
      'league/draftinfo': {
        status: 403,
        body: { errors: [{ id: 'closed', message: 'The doors open at noon.' }] },
      },
    },
    '10',
    'The doors open at noon.',
    '7',
  ],
  ['the user has no team in the league', {}, '12', 'You don’t have a team in this draft.', '7'],
  [
    'the address doesn’t name the draft',
    { 'league/draftinfo': draftInfo('standard', { draftStatus: 'predraft' }) },
    '10',
    'We can’t tell which draft this was. If it’s still going, you can enter it from Home.',
    '',
  ],
])('when %s, the room says why and closes', async (_name, answers, userId, message, leagueId) => {
  await come(answers, userId, leagueId)
  // The dialog has no buttons of its own here, as repeating the step wouldn't help. The room
  // closes without ever opening a socket.
  expect(told()).toEqual({ message, title: 'Draft Error' })
  expect(goBack).toHaveBeenCalledTimes(1)
  expect(sockets).toHaveLength(0)
})

// `proceed` does what must happen before the failure is looked for. The first two requests fail
// before the draft server matters, while the players' case also completes the login.
test.each([
  ['game/rosterslots', () => undefined],
  ['league/draftinfo', () => undefined],
  [
    'players/draftclient',
    () => {
      answer()
      say(success(), HISTORY_OVER)
    },
  ],
])(
  'when %s fails, the user can repeat that step without the earlier ones',
  async (endpoint, proceed) => {
    await come({ [endpoint]: 500 })
    proceed()
    await later(0)
    expect(told()).toMatchObject({ title: 'Draft Error' })
    // The number of requests so far is also the index of the next one, so this finds the first
    // request after the retry. For the roster slots, that step starts again from the game's
    // settings.
    const before = askedEndpoints().length
    backend(ANSWERS)
    press('Retry')
    await later(0)
    expect(askedEndpoints()[before]).toBe(
      endpoint === 'game/rosterslots' ? 'game/settings' : endpoint,
    )
    // No second dialog has come, so the repeated step succeeded.
    expect(showDialog).toHaveBeenCalledTimes(1)
  },
)

test('during the draft, the room reconnects on a new network or after a long absence', async () => {
  const { draft, onOpen } = await enter()
  const changeNetwork = (type: string) =>
    jest.mocked(onConnectionChange).mock.lastCall?.[0]({ isConnected: type !== 'none', type })
  const turnTo = jest.mocked(onForegroundChange).mock.lastCall?.[0]
  // The first report only tells the room which network it is on, so it must not cause a reconnect.
  changeNetwork('wifi')
  await later(0)
  expect(sockets).toHaveLength(1)
  // The socket has no event for the lost network, but the user's turn must not show any more.
  changeNetwork('none')
  await later(3)
  expect(getIsOnClock(draft())).toBe(false)
  changeNetwork('cellular')
  await later(0)
  expect(sockets).toHaveLength(3)

  answer()
  say(success(), picked(1, 1, 'a'), HISTORY_OVER)
  await later(0)
  expect(onOpen).toHaveBeenCalledTimes(1)
  // Ten seconds in the background leave the socket as it is. After the 40 seconds below, the room
  // opens another.
  turnTo?.(false)
  await later(10)
  turnTo?.(true)
  expect(sockets).toHaveLength(3)
  turnTo?.(false)
  // Timers stop while the device sleeps.
  jest.setSystemTime(Date.now() + 40_000)
  turnTo?.(true)
  await later(0)
  expect(sockets).toHaveLength(4)

  answer()
  // The replayed history holds all four picks, so the draft is over. From here on, neither a new
  // network nor a closed socket may lead to another connection.
  say(success(), ...['a', 'b', 'c', 'd'].map((id, index) => picked(index + 1, 1, id)), HISTORY_OVER)
  await later(0)
  changeNetwork('wifi')
  hangUp()
  await later(60)
  expect(sockets).toHaveLength(4)
  // The finished draft stays in view.
  expect(draft()).toMatchObject({ draftResultsPickIds: [1, 2, 3, 4], initialized: true })
  expect(showDialog).not.toHaveBeenCalled()
})

test('an incomplete draft isn’t shown, even if the players load during a reconnect', async () => {
  const { draft } = await come()
  answer()
  say(success(), HISTORY_OVER)
  // A second login begins before the players have loaded. Its history isn't over, so the end of
  // the first one must no longer count when the players arrive.
  say(success())
  await later(0)
  expect(draft().initialized).toBe(false)
})

test('players that load after the user has left are loaded again for the next draft', async () => {
  const { close } = await come()
  answer()
  say(success(), HISTORY_OVER)
  // Closes the room while the request for the players is still under way, so that its answer comes
  // too late.
  close()
  await later(0)
  const before = askedEndpoints().length
  await enter()
  expect(askedEndpoints().slice(before)).toContain('players/draftclient')
})

test('the room reconnects after a long silence, and asks the user if that fails', async () => {
  const { draft } = await enter()
  await later(10)
  // This message restarts the wait: 14 seconds after it the first socket is still in use, and at
  // 15 the room opens a second.
  say({ op: 'time', value: NOW })
  await later(14)
  expect(sockets).toHaveLength(1)
  expect(getIsOnClock(draft())).toBe(true)
  await later(1)
  expect(sockets).toHaveLength(2)
  // The new socket opens, but no login succeeds. The user's turn is hidden meanwhile, and 15
  // seconds after the opening (3 and 12) the room gives up and asks.
  answer()
  await later(3)
  expect(getIsOnClock(draft())).toBe(false)
  await later(12)
  expect(told()).toMatchObject({ message: 'The connection to the draft was lost.' })
  press('Retry')
  await later(0)
  expect(sockets).toHaveLength(3)
})

test('the server’s reason for a refused move is shown, and the draft goes on', async () => {
  await enter()
  // The same kind of message before a successful login counts as a refused login. After it, the
  // message only concerns a move, so the room stays open.
  say({ op: 'error', message: 'He is gone.' })
  expect(told()).toEqual({ message: 'He is gone.', title: 'Draft Error' })
  expect(goBack).not.toHaveBeenCalled()
})

test.each([
  ['the user hears that their own pick was undone meanwhile', 'a', ['Pick undone']],
  ['the user doesn’t hear that another pick was undone', 'b', []],
])('after a lost connection, %s', async (_name, playerId, notices) => {
  const { close, draft, store } = await enter()
  // The user's move is still waiting for the server when the connection is lost.
  store.dispatch(makeMove({ kind: 'pick', pickId: '1', playerId }))
  hangUp()
  await later(1)
  answer()
  // The replay has player a picked and then undone. If the user had picked a, the move is settled
  // and a notice appears. If they had picked b, the replay says nothing about it, so the move goes
  // on waiting.
  say(success(), picked(1, 1, 'a'), { op: 'undo_pick' }, HISTORY_OVER)
  expect(Boolean(draft().move)).toBe(playerId !== 'a')
  expect(store.getState().flowState.alerts.map(({ message }) => message)).toEqual(notices)
  close()
})

test('after a refused login, the room tries a new key before it asks the user', async () => {
  await enter()
  // The error comes before any successful login on this socket, which makes it a refusal.
  const refuse = async () => {
    answer()
    say({ op: 'error', message: 'Who are you?' })
    await later(0)
  }
  hangUp()
  await later(1)
  await refuse()
  expect(showDialog).not.toHaveBeenCalled()
  // The first socket, the reconnect and the try with a new key make three. Only when that one is
  // refused too does the dialog appear.
  expect(sockets).toHaveLength(3)
  await refuse()
  expect(told()).toMatchObject({ message: 'Who are you?' })

  // The draft has ended meanwhile.
  backend({ ...ANSWERS, 'league/draftinfo': draftInfo('standard', { draftStatus: 'postdraft' }) })
  // Retry asks for the draft's info again instead of just reconnecting, so the room notices that
  // the draft is over and closes.
  press('Retry')
  await later(0)
  expect(told()).toMatchObject({ message: 'This league isn’t drafting right now.' })
  expect(goBack).toHaveBeenCalledTimes(1)
})
