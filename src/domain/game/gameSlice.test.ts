/*
 * Checks the season slice by running actions through `gameReducer` and looking at the state that
 * comes out, with no store involved. `after` folds actions over the initial state, and `success`
 * builds an action whose data sits in the same envelope as a backend reply. Some tests use `toBe`
 * instead of comparing contents, because handing back the very same object is part of what the
 * reducer promises.
 */
import { appStateActions } from '@/store/actionTypes/appState'
import { gameActions } from '@/store/actionTypes/game'
import { playerStatsActions } from '@/store/actionTypes/playerStats'
import type { AppAction } from '@/store/types'
import { gameReducer, getInitialGameState } from './gameSlice'

/**
 * The game is filed under 9, the id that `currentGameId` names. The two must agree, or the reply
 * has no current game.
 */
const reply = (game: object) => ({ games: { 9: game }, systemConfig: { currentGameId: '9' } })
/**
 * Applies the actions from left to right, so a later one works on what the earlier ones left.
 */
const after = (...actions: AppAction[]) => actions.reduce(gameReducer, getInitialGameState())
const success = (type: string, game: object) => ({ type, payload: reply(game) })
const season = (state: object, more = {}) =>
  success(gameActions.GET_STATE_SUCCESS, { season: '2031', state, ...more })

test.each([
  ['can be sent as a number', 7, 7],
  ['can be sent as a text', '7', 7],
  ['can be missing', undefined, undefined],
])('the current week %s', (_name, week, currentWeek) => {
  // A missing week doesn't cost the rest of the record: the season is still '2031' in the third
  // case.
  expect(after(season({ week })).vuzazad).toMatchObject({ currentSeason: '2031', currentWeek })
})

test('empty texts and numbers don’t count as messages', () => {
  // Two values should vanish, '' and 5. 'Hello' stays as text, while the text for `feedbackModal`
  // only turns into true.
  const siteMessages = { androidHome: '', leagueHome: 5, teamMatchup: 'Hello', feedbackModal: 'x' }
  expect(after(season({}, { siteMessages })).vuzazad?.siteMessages).toEqual({
    teamMatchup: 'Hello',
    feedbackModal: true,
  })
})

test.each([
  ['the app’s notifications are in the order of its list', ['b', 'x', 'a'], ['b', 'a']],
  ['there are no notifications if the app has no list', undefined, []],
])('%s', (_name, notificationIds, ids) => {
  // The records have a before b and the app's list has b before a, so the result shows which order
  // wins. The list's 'x' has no record and is skipped.
  const options = { a: { notificationId: 'a', type: 1 }, b: { notificationId: 'b', type: 0 } }
  const applications = { 1000: { notificationIds } }
  const { pushNotifications } = after(
    success(gameActions.GET_GAME_NOTIFICATIONS_SUCCESS, {
      notifications: { notifications: options, applications },
    }),
  )
  expect(pushNotifications?.map(({ notificationId }) => notificationId)).toEqual(ids)
})

test.each([
  ['without games', {}],
  ['whose game has no state', reply({ season: '2031' })],
])('a reply %s changes nothing, not even the status', (_name, payload) => {
  // The pending action comes first so that the state differs from the initial one. A copy with
  // equal contents would fail `toBe`.
  const before = after({ type: gameActions.GET_STATE_PENDING })
  expect(gameReducer(before, { type: gameActions.GET_STATE_SUCCESS, payload })).toBe(before)
})

test('the reply with the week’s statistics updates the season', () => {
  const type = playerStatsActions.GET_PLAYER_STATS_WEEK_STATS_SUCCESS
  // The season is one level deeper here, under `statsResponse`. The slice also takes over the
  // status of this action, though it belongs to the player statistics.
  const state = after({ type, payload: { statsResponse: reply({ state: { week: 3 } }) } })
  expect(state).toMatchObject({ status: type, vuzazad: { currentWeek: 3 } })
})

test('reloading the same roster slots leaves the slice unchanged', () => {
  const slots = { rosterSlots: { 1: { rosterSlotId: '1', playerPositions: ['QB'] } } }
  const action = success(gameActions.GET_GAME_ROSTERSLOTS_AND_STATS_SUCCESS, slots)
  const state = after(action)
  expect(state.vuzazadConfig?.rosterSlots['1']?.playerPositions).toEqual(['QB'])
  // The second run builds equal records anew, so this passes only if the reducer gives back the
  // old state in their place.
  expect(gameReducer(state, action)).toBe(state)
})

test('returning from the background resets a load that was running, and keeps the last error', () => {
  // The error comes from the settings and the running load is GET_STATE, which has no `pending`
  // step. A new load of the settings would have cleared the error.
  const failed = { type: gameActions.GET_GAME_SETTINGS_FAILURE, payload: new Error('no settings') }
  const state = after(
    failed,
    { type: gameActions.GET_STATE_PENDING },
    { type: appStateActions.FOREGROUND },
  )
  expect(state).toEqual({ error: 'no settings', status: gameActions.START })
})

test('a purge keeps the settings', () => {
  const settings = { maxTeams: { id: 'maxTeams', options: { 10: '10 teams', 8: '8 teams' } } }
  const state = after(
    season({ week: 3 }),
    success(gameActions.GET_GAME_SETTINGS_SUCCESS, { settings }),
    { type: gameActions.PURGE_ALL },
  )
  expect(state.vuzazad).toBeNull()
  // JavaScript lists keys that are whole numbers in ascending order, so 8 comes before 10 although
  // the reply is written the other way round.
  expect(Object.keys(state.settings?.maxTeams?.options ?? {})).toEqual(['8', '10'])
})
