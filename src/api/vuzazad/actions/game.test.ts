/*
 * Runs the two loads of game-wide data against a mocked `Game` service and checks what the store
 * holds afterwards. The tests first replace the service's methods and then dispatch a thunk into a
 * new store, so that no state carries over between cases. Failures arise from errors thrown in the
 * thunk or by the service, and show up as the slice's status.
 */
import { NETWORK_FAILURE } from '@/platform/network/http'
import { errorActions } from '@/store/actionTypes/error'
import { gameActions } from '@/store/actionTypes/game'
import { createVuzazadStore } from '@/store/getStore'
import { Game } from '../services/Game'
import { getGameRosterSlotsAndStats, getState } from './game'

/**
 * The key and `currentGameId` both say 9, so that the thunks find this game as the current
 * season's.
 */
const reply = (game: object) => ({ games: { 9: game }, systemConfig: { currentGameId: '9' } })
const slots = { rosterSlots: { 1: { abbr: 'QB' } }, positionCategories: { O: { name: 'Offense' } } }

/**
 * Two separate replies, so that a case can leave out a member of just one of them.
 */
const answers = (slotsGame: object, statsGame: object) => {
  jest.spyOn(Game, 'rosterSlots').mockResolvedValue(reply(slotsGame))
  jest.spyOn(Game, 'stats').mockResolvedValue(reply(statsGame))
}

test('roster slots and statistics are merged into one configuration', async () => {
  answers({ gameId: '9', ...slots }, { gameId: '9', stats: { 5: { id: '5', name: 'Sacks' } } })
  const { dispatch, getState: state } = createVuzazadStore()
  await dispatch(getGameRosterSlotsAndStats())
  // `playerPositions` and `isBonus` are in neither reply: they are filled in on the way to the
  // store.
  expect(state().gameState.vuzazadConfig).toMatchObject({
    positionCategories: { O: { name: 'Offense' } },
    rosterSlots: { 1: { abbr: 'QB', playerPositions: [] } },
    stats: { 5: { name: 'Sacks', isBonus: false } },
  })
})

test.each([
  ['no slots', {}, { stats: {} }, 'GameRosterSlots missing game state'],
  ['no categories', { rosterSlots: {} }, {}, 'GameRosterSlots positionCategories missing'],
  ['no statistics', slots, {}, 'GameStats missing game stats config'],
])(
  'a reply with %s fails with its reason, and nothing is stored',
  async (_name, slotsGame, statsGame, text) => {
    answers(slotsGame, statsGame)
    const { dispatch, getState: state } = createVuzazadStore()
    await dispatch(getGameRosterSlotsAndStats())
    // Compares the whole slice, so a stored configuration would fail the test. The first case
    // lacks categories too, but reports the slots because the thunk checks those first.
    expect(state().gameState).toEqual({
      error: text,
      status: gameActions.GET_GAME_ROSTERSLOTS_AND_STATS_FAILURE,
    })
  },
)

test.each([
  [
    'a broken connection',
    () => Promise.reject(new Error(NETWORK_FAILURE)),
    errorActions.NETWORK_ERROR,
  ],
  ['an empty reply', () => Promise.resolve(null), null],
])('the load of the season’s state fails after %s', async (_name, answer, lastError) => {
  jest.spyOn(Game, 'state').mockImplementation(answer)
  const { dispatch, getState: state } = createVuzazadStore()
  await dispatch(getState())
  expect(state().gameState.status).toBe(gameActions.GET_STATE_FAILURE)
  // An empty reply makes the thunk throw its own error, which sets the failure status but leaves
  // `lastError` null.
  expect(state().errorState.lastError).toBe(lastError)
})
