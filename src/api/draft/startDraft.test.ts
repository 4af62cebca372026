/*
 * Runs a draft room against fake sockets and checks the store, the connections opened and the
 * requests made. say passes server frames in, and hangUp drops the line. Frames before
 * HISTORY_OVER are history, and those after it are live, which decides about rank requests and
 * reconnecting, so their order matters. Time moves only when a test advances the fake timers.
 */
import { getCurrentPick, getIsOnClock, getNextUserPick } from '@/domain/draft/selectors'
import { draftActions } from '@/store/actionTypes/draft'
import { enterFakeDraft } from '@/testing/draft/enterFakeDraft'
import {
  answer,
  HISTORY_OVER,
  hangUp,
  newest,
  picked,
  SNAKE,
  say,
  sockets,
  success,
} from '@/testing/draft/fakeDraft'
import { askedEndpoints, backend } from '@/testing/fakeBackend'
import { changeQueue, pickPlayer } from './commands'
import { DraftWebSocket } from './DraftWebSocket'
import { leaveDraft } from './startDraft'

beforeEach(() => jest.useFakeTimers())

test('the store follows a draft to its end, and an undone pick reopens it', async () => {
  const store = await enterFakeDraft()
  const draft = () => store.getState().draftState
  expect(newest().sent).toEqual([
    { op: 'login', authentication_token: 'key', league_id: '7', user_id: '10' },
  ])
  // The closing time below builds on this 500. Team 1 is on the clock at pick 1, and its next pick
  // is 4, because the current one doesn’t count.
  say(success(), HISTORY_OVER, { op: 'time', value: 500 })
  expect(getCurrentPick({ draftState: draft() })).toMatchObject({ pickNumber: 1, teamId: '1' })
  expect(getNextUserPick({ draftState: draft(), teamId: '1' })).toMatchObject({ pickNumber: 4 })

  say(
    { op: 'queue_changed', player_id: 'b', qrank: 0 },
    { op: 'queue_changed', player_id: 'c', qrank: 1 },
  )
  // The four picks go to teams 1, 2, 2 and 1. Player b leaves team 1’s queue although team 2
  // picked him, so only c remains.
  say(picked(1, 1, 'a'), picked(2, 2, 'b'), picked(3, 2, 'd'))
  expect(draft().teams[1]).toMatchObject({ displayName: 'Ann', draftQueuePlayerIds: ['c'] })
  expect(draft().teams[2]?.rosterSlots).toEqual([
    { pickId: 2, playerId: 'b', rosterSlotId: '1' },
    { pickId: 3, playerId: 'd', rosterSlotId: '20' },
  ])

  say(picked(4, 1, 'c'))
  expect(draft()).toMatchObject({ currentPickId: undefined, draftStatus: 'postdraft' })
  // The draft room closes 15 minutes after the end, by the server's clock.
  expect(draft().currentPickTime).toBe(500 + 900_000)

  // The undo makes pick 4 current again and frees player c. In startDraft it also leads to
  // expectMore(true), without which the loss below would be final.
  say({ op: 'undo_pick' })
  expect(draft()).toMatchObject({ currentPickId: '4', draftStatus: 'draft' })
  expect(draft().players.c?.pickId).toBeUndefined()
  // The draft continues, so a lost connection is opened again.
  hangUp()
  await jest.advanceTimersByTimeAsync(500)
  expect(sockets).toHaveLength(2)
})

test('new ranks load after each live pick or undo, except after the last pick', async () => {
  backend({})
  await enterFakeDraft('standard', true)
  // Counts only the requests that these frames cause. Advancing by 0 ms lets pending promises run,
  // so a request is recorded before the count.
  const ranksAskedAfter = async (...frames: Readonly<Record<string, unknown>>[]) => {
    const before = askedEndpoints().length
    say(...frames)
    await jest.advanceTimersByTimeAsync(0)
    return askedEndpoints().length - before
  }
  // Pick 1 comes before HISTORY_OVER, so it is history and loads nothing. HISTORY_OVER itself is
  // neither a pick nor an undo.
  expect(await ranksAskedAfter(success(), picked(1, 1, 'a'), HISTORY_OVER)).toBe(0)
  expect(await ranksAskedAfter(picked(2, 2, 'b'))).toBe(1)
  // A player who is available again needs a rank.
  expect(await ranksAskedAfter({ op: 'undo_pick' })).toBe(1)
  expect(await ranksAskedAfter(picked(2, 2, 'b'))).toBe(1)
  expect(await ranksAskedAfter(picked(3, 2, 'd'))).toBe(1)
  expect(await ranksAskedAfter(picked(4, 1, 'c'))).toBe(0)
})

test('picks of kept players are skipped, and can’t be undone', async () => {
  const store = await enterFakeDraft()
  const draft = () => store.getState().draftState
  const kept = { type: 'keeper' }
  // Picks 1 and 3 are taken in advance. So the turn goes from 2 straight to 4, and the undo
  // returns to 2 without touching 3.
  say(success(), picked(1, 1, 'a', kept), picked(3, 2, 'b', kept), HISTORY_OVER)
  say({ op: 'time_for_pick', current_team: 2, current_time: 1, pick_time: 9 })
  expect(getCurrentPick({ draftState: draft() })).toMatchObject({ pickNumber: 2, teamId: '2' })
  say(picked(2, 2, 'c'))
  expect(draft().currentPickId).toBe('4')
  say({ op: 'undo_pick' })
  expect(draft()).toMatchObject({ currentPickId: '2', draftResultsPickIds: [1, 3] })
  say({ op: 'undo_pick' })
  expect(draft().draftResultsPickIds).toEqual([1, 3])
})

test('a salary cap draft counts budgets and skips full teams', async () => {
  const store = await enterFakeDraft('auction')
  const draft = () => store.getState().draftState
  const teams = [1, 2].map((team_id) => ({ team_id, auction_budget: 200 }))
  say(success({ pick_order: [], teams }), HISTORY_OVER)
  // Each team has two places to fill. Of 200, 1 stays back for the second place, so the highest
  // offer is 199. After a purchase for 50 one place is left, and all of the remaining 150 may be
  // offered.
  expect(draft().teams[1]).toMatchObject({ budgetRemaining: 200, maxOfferAllowed: 199 })

  say(
    { op: 'player_nominated', player_id: 'a' },
    { op: 'bid_on_player', auction_bid: 50, team_id: 2 },
  )
  expect(draft().teams[2]?.currentOffer).toBe(50)
  say(picked(1, 2, 'a', { auction_cost: 50 }))
  expect(draft().teams[2]).toMatchObject({ budgetRemaining: 150, maxOfferAllowed: 150 })
  say(
    { op: 'player_nominated', player_id: 'b' },
    picked(2, 2, 'b', { auction_cost: 7, position: 'BN' }),
  )
  // Team 2 is full, so team 1 nominates for the rest of the draft.
  expect([3, 4].map((pick) => draft().picks[pick]?.teamId)).toEqual(['1', '1'])

  // During a nomination an undo withdraws only the nomination, and pick 3 stays current. The next
  // undo takes back pick 2 and returns its price: 143 + 7 = 150.
  say({ op: 'player_nominated', player_id: 'c' }, { op: 'undo_pick' })
  expect(draft()).toMatchObject({ currentPickId: '3', nominatedPlayerId: undefined })
  say({ op: 'undo_pick' })
  expect(draft().teams[2]).toMatchObject({ budgetRemaining: 150, maxOfferAllowed: 150 })
})

test('a nomination withdrawn during a lost connection is gone after the next login', async () => {
  const store = await enterFakeDraft('auction')
  const nomination = [
    { op: 'player_nominated', player_id: 'a' },
    { op: 'bid_on_player', auction_bid: 5, team_id: 2 },
  ]
  say(success({ pick_order: [] }), ...nomination, HISTORY_OVER)
  hangUp()
  await jest.advanceTimersByTimeAsync(500)
  answer()
  // This history has no nomination. The player and the offer of 5 from before the loss must not
  // survive it, or the user wouldn’t be on the clock.
  say(success({ pick_order: [], state: 'started' }), HISTORY_OVER)
  const { draftState } = store.getState()
  expect(getIsOnClock(draftState)).toBe(true)
  expect(draftState.teams[2]?.currentOffer).toBeUndefined()
})

test('a lost connection is opened again after growing pauses, and the draft is sent again', async () => {
  const store = await enterFakeDraft()
  say(success(), picked(1, 1, 'a'), HISTORY_OVER)
  hangUp()
  // Each failed attempt doubles the pause. The test looks 1 ms before its end and again at its
  // end, so a shorter or longer pause would fail.
  const waits = [500, 1000, 2000]
  for (const [index, wait] of waits.entries()) {
    await jest.advanceTimersByTimeAsync(wait - 1)
    expect(sockets).toHaveLength(index + 1)
    await jest.advanceTimersByTimeAsync(1)
    expect(sockets).toHaveLength(index + 2)
    // A connection that is lost before the history has arrived counts as a failed attempt.
    if (index < 2) {
      answer()
      if (index) say(success())
      hangUp()
    }
  }
  const draft = () => store.getState().draftState
  expect(draft().isLineLost).toBe(true)
  answer()
  say(success(), picked(1, 1, 'a'), picked(2, 2, 'b'), HISTORY_OVER)
  expect(draft()).toMatchObject({
    currentPickId: '3',
    draftResultsPickIds: [1, 2],
    isLineLost: false,
  })
})

// In the second row the order has a single pick. It comes after HISTORY_OVER, so it is live, ends
// the draft and leads to expectMore(false).
test.each([
  ['before the server has answered the login', []],
  ['after the last pick', [success({ pick_order: [SNAKE[0]] }), HISTORY_OVER, picked(1, 1, 'a')]],
])('%s a lost connection is reported, and not opened again', async (_name, frames) => {
  const store = await enterFakeDraft()
  say(...frames)
  hangUp()
  expect(store.getState().draftState.status).toBe(draftActions.SOCKET_CLOSE)
  await jest.advanceTimersByTimeAsync(60_000)
  expect(sockets).toHaveLength(1)
})

test('if a finished draft hasn’t arrived completely, a lost connection is opened again', async () => {
  await enterFakeDraft()
  // Without HISTORY_OVER the pick isn’t live, so expectMore(false) isn’t called and the socket
  // reconnects. In the second round HISTORY_OVER arrives when the store already shows the ended
  // draft, so that loss is final.
  say(success({ pick_order: [SNAKE[0]] }), picked(1, 1, 'a'))
  hangUp()
  await jest.advanceTimersByTimeAsync(500)
  expect(sockets).toHaveLength(2)
  answer()
  say(success({ pick_order: [SNAKE[0]] }), picked(1, 1, 'a'), HISTORY_OVER)
  hangUp()
  await jest.advanceTimersByTimeAsync(60_000)
  expect(sockets).toHaveLength(2)
})

test('a command without an answer makes the socket reconnect, and the user is told', async () => {
  const store = await enterFakeDraft()
  say(success(), HISTORY_OVER)
  store.dispatch(changeQueue({ playerId: 'a', rank: 0 }))
  // No move is under way, so even a time event counts as the answer to the queue change. The
  // second change below gets no event at all.
  say({ op: 'time', value: 1 })
  await jest.advanceTimersByTimeAsync(20_000)
  expect(sockets).toHaveLength(1)
  store.dispatch(changeQueue({ playerId: 'a', rank: 0 }))
  await jest.advanceTimersByTimeAsync(8000)
  expect(sockets).toHaveLength(2)
  expect(store.getState().flowState.alerts).toHaveLength(1)
})

test('after leaving the draft room nothing is sent, and no connection opens', async () => {
  const store = await enterFakeDraft()
  store.dispatch(leaveDraft())
  expect(store.dispatch(pickPlayer('a'))).toBe(false)
  expect(store.getState().flowState.alerts).toHaveLength(1)
  expect(store.dispatch(changeQueue({ playerId: 'a', rank: 0 }))).toBe(false)

  // Keeps the resolver of the address request, so that the address can arrive after close(). The
  // socket counts as connecting while it waits for it.
  let tell: (address: string) => void = () => undefined
  const line = { onClose: jest.fn(), onError: jest.fn(), onFrame: jest.fn(), onOpen: jest.fn() }
  const late = new DraftWebSocket({
    ...line,
    draftClientHost: () => new Promise((resolve) => (tell = resolve)),
  })
  expect(late.isConnecting()).toBe(true)
  late.close()
  tell('ws://draft.test')
  await jest.advanceTimersByTimeAsync(0)
  expect(sockets).toHaveLength(1)
})
