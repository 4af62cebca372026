/*
 * Checks what becomes of a move when the connection fails before the server has confirmed it. Each
 * test enters a fake draft, dispatches `makeMove` and then plays the server's part with `answer`,
 * `say` and `hangUp`. After a new login the order is `success`, the past events, then
 * `HISTORY_OVER`; only then does the app decide whether to send the move again, drop it or report
 * it as too late.
 */
import type { LiveDraftMove } from '@/domain/draft/types'
import { enterFakeDraft } from '@/testing/draft/enterFakeDraft'
import {
  answer,
  HISTORY_OVER,
  hangUp,
  newest,
  picked,
  say,
  sockets,
  success,
} from '@/testing/draft/fakeDraft'
import { makeMove } from './moves'

// The tests step through the waits for answers and reconnections instead of sitting them out.
beforeEach(() => jest.useFakeTimers())

const PICK = { kind: 'pick', pickId: '1', playerId: 'a' } as const
const NOMINATION = { kind: 'nomination', pickId: '1', playerId: 'a' } as const
/**
 * Has no `pickId`, since an offer belongs to a player and not to a turn.
 */
const OFFER = { amount: 5, kind: 'offer', playerId: 'a' } as const

const NOMINATED = { op: 'player_nominated', player_id: 'a' }
const UNDONE = { op: 'undo_pick' }
/**
 * Team 1 is the user's in these tests, team 2 a rival.
 */
const offered = (team_id: number, auction_bid: number) => ({
  op: 'bid_on_player',
  auction_bid,
  team_id,
})
/**
 * A sale arrives as an ordinary pick that also has a cost.
 */
const sold = (team: number, auction_cost: number) => picked(1, team, 'a', { auction_cost })

/** Enters a draft in which the user can make this move. */
const enterFor = async ({ kind }: Pick<LiveDraftMove, 'kind'>) => {
  const store = await enterFakeDraft(kind === 'pick' ? 'standard' : 'auction')
  // An offer needs a nominated player, so the nomination is part of the history.
  say(success(), ...(kind === 'offer' ? [NOMINATED] : []), HISTORY_OVER)
  return {
    ...store,
    // Functions, so that each call reads the current state.
    alerts: () => store.getState().flowState.alerts.map(({ message }) => message),
    move: () => store.getState().draftState.move,
  }
}

/** The moves that the app has sent on the newest connection. */
const sent = () => newest().sent.filter(({ op }) => op !== 'login')

// Each row has the move, the events in the history after the reconnection, and the outcome. An
// undone pick still proves that the move had arrived, so it isn't repeated. With an offer of 5, a
// sale to team 2 for 4 shows that the offer came too late, while a sale for 6 would have beaten it
// anyway.
test.each([
  ['a pick, in the same turn', PICK, [], 'sent again'],
  ['a pick that has arrived', PICK, [picked(1, 1, 'a')], 'left alone'],
  ['a pick, after the turn', PICK, [picked(1, 1, 'b')], 'too late'],
  ['a pick that was undone', PICK, [picked(1, 1, 'a'), UNDONE], 'left alone'],
  ['a pick, after the one before it was undone', PICK, [picked(1, 1, 'b'), UNDONE], 'sent again'],
  ['a nomination, in the same turn', NOMINATION, [], 'sent again'],
  ['a nomination that has arrived', NOMINATION, [NOMINATED], 'left alone'],
  ['a nomination that has led to a sale', NOMINATION, [sold(2, 3)], 'left alone'],
  ['a nomination that was undone', NOMINATION, [NOMINATED, UNDONE], 'left alone'],
  ['a nomination whose sale was undone', NOMINATION, [sold(2, 3), UNDONE], 'left alone'],
  ['a nomination, after the turn', NOMINATION, [{ ...NOMINATED, player_id: 'b' }], 'too late'],
  ['an offer, before the sale', OFFER, [NOMINATED, offered(2, 4)], 'sent again'],
  ['an offer that has arrived', OFFER, [NOMINATED, offered(1, 5), offered(2, 6)], 'left alone'],
  ['an offer, after a sale for less', OFFER, [sold(2, 4)], 'too late'],
  ['an offer, after a sale for more', OFFER, [sold(2, 6)], 'left alone'],
  ['an offer, after its player was withdrawn', OFFER, [], 'too late'],
])('after a silent connection, %s', async (_name, move, history, outcome) => {
  const { alerts, dispatch, move: underWay } = await enterFor(move)
  dispatch(makeMove(move))
  // Kept for comparison, because `sent` reads the newest connection and that is about to change.
  const [first] = sent()
  await jest.advanceTimersByTimeAsync(5000)
  // This event doesn't tell whether the move has arrived.
  say({ op: 'time', value: 1 })
  // Together with the 5000 ms before, this makes 8000 ms, which is `LONGEST_ANSWER`. If the `time`
  // event had restarted the timer, there would be no second socket yet.
  await jest.advanceTimersByTimeAsync(3000)
  expect(sockets).toHaveLength(2)
  answer()
  // The move is held through the login, until the history tells its fate.
  expect(underWay()).toMatchObject(move)
  say(success(), ...history, HISTORY_OVER)
  // A repeated move must equal the first one, including its turn number, so that it can't count
  // for a later turn.
  expect(sent()).toEqual(outcome === 'sent again' ? [first] : [])
  expect(Boolean(underWay())).toBe(outcome === 'sent again')
  expect(alerts()).toEqual(outcome === 'too late' ? [expect.stringContaining('too late')] : [])
})

test('a move during a lost connection is sent once the draft is known again', async () => {
  const { alerts, dispatch, move } = await enterFor(PICK)
  hangUp()
  // The result is true although nothing can be sent yet: the move is accepted and waits.
  expect(dispatch(makeMove(PICK))).toBe(true)
  // The first attempt comes after `waitBefore(0)`, which is 2 ** -1 * 1000 = 500 ms.
  await jest.advanceTimersByTimeAsync(500)
  answer()
  say(success())
  // The login alone isn't enough, since the history could still show that the turn is over.
  expect(sent()).toEqual([])
  say(HISTORY_OVER)
  expect(sent()).toEqual([{ op: 'pick_player', player_id: 'a', number: 1 }])
  // The server's own event confirms the move and ends it.
  say(picked(1, 1, 'a'))
  expect(move()).toBeUndefined()
  expect(alerts()).toEqual([])
})

const KEPT = { type: 'keeper' }

test.each([
  ['other teams have picked', {}],
  ['the league’s first picks were kept players', KEPT],
])(
  'a pick during the next login counts in the turn that the user saw, when %s',
  async (_name, more) => {
    const history = [picked(1, 1, 'b', more), picked(2, 2, 'c', more), picked(3, 2, 'd', more)]
    const { alerts, dispatch, move } = await enterFor(PICK)
    hangUp()
    await jest.advanceTimersByTimeAsync(500)
    answer()
    say(success())
    // Made between the login and the history, when the replayed events haven't reached turn 4 yet.
    // The three picks that follow must not make the move look outdated or early.
    dispatch(makeMove({ ...PICK, pickId: '4' }))
    say(...history, HISTORY_OVER)
    expect(alerts()).toEqual([])
    expect(sent()).toEqual([{ op: 'pick_player', player_id: 'a', number: 4 }])
    say(picked(4, 1, 'a'))
    expect(move()).toBeUndefined()
  },
)

test('another player can be picked only once the first pick is refused', async () => {
  const { dispatch } = await enterFor(PICK)
  dispatch(makeMove(PICK))
  const other = { ...PICK, playerId: 'b' }
  // Refused while the first pick is unanswered, so that two picks can't compete for one turn.
  expect(dispatch(makeMove(other))).toBe(false)
  // The refusal ends the first move and makes room for another in the same turn.
  say({ op: 'failure', message: 'This player isn’t available anymore.' })
  expect(dispatch(makeMove(other))).toBe(true)
  expect(sent().map(({ player_id }) => player_id)).toEqual(['a', 'b'])
})
