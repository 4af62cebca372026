/*
 * Checks how several slices react to sequences of actions that are sent through a real store. Most
 * tests are tables whose rows give the actions and the value expected at the end; small builders
 * make the payloads that repeat. Going through the store matters because an action can change a
 * slice other than its own, such as a new game state that clears the selected week.
 */
import { configActions } from './actionTypes/config'
import { currentActions } from './actionTypes/current'
import { gameActions } from './actionTypes/game'
import { listActions } from './actionTypes/list'
import { userPreferenceActions } from './actionTypes/userPreference'
import { createVuzazadStore } from './getStore'
import { setLeagueId, setWeek } from './selectedSlice'
import type { AppAction } from './types'

/**
 * Dispatches the actions in the given order, since most cases depend on it, and returns the whole
 * root state so that each test can pick its slice.
 */
const after = (...actions: AppAction[]) => {
  const { dispatch, getState } = createVuzazadStore()
  for (const action of actions) dispatch(action)
  return getState()
}

// League '7' is selected with week 5 before each row selects a league once more, so only the last
// action differs between the rows.
test.each([
  ['selecting the same league again keeps the week', '7', 5],
  ['selecting another league resets the week', '8', undefined],
])('%s', (_name, leagueId, week) => {
  const { selectedState } = after(setLeagueId('7'), setWeek(5), setLeagueId(leagueId))
  expect(selectedState).toMatchObject({ leagueId, week })
})

/**
 * The week sits in the game that `currentGameId` names, so the two ids of 9 must match.
 */
const season = (week: number) => ({
  type: gameActions.GET_STATE_SUCCESS,
  payload: { games: { 9: { state: { week } } }, systemConfig: { currentGameId: '9' } },
})

// A selected week is dropped only if it was the current one and the current one has moved on. With
// 5 selected, going from 5 to 6 gives undefined; with 4 selected, it leaves 4. In the last row no
// earlier week is loaded, so there is nothing to have moved on from.
test.each([
  ['is forgotten when the next week begins', [season(5), setWeek(5), season(6)], undefined],
  ['stays selected if the season reloads in the same week', [season(5), setWeek(4), season(5)], 4],
  ['stays selected if it wasn’t the current one', [season(5), setWeek(4), season(6)], 4],
  ['stays selected when the season first loads', [setWeek(4), season(5)], 4],
])('the selected week %s', (_name, actions, week) => {
  expect(after(...actions).selectedState.week).toBe(week)
})

/**
 * The first number is the offset and the others are the rows: `page(1, 2)` is a page at offset 1
 * that holds the single row 2.
 */
const page = (offset: number, ...data: number[]) => ({
  type: listActions.GET_LIST_SUCCESS,
  payload: { listKey: 'a', data: { pager: { offset, total: 9 }, data } },
})

// The offset decides between adding and replacing: [1] followed by [2] at offset 1 gives [1, 2],
// but at offset 0 it gives [2]. A failure leaves null, which differs from a list that loaded
// without rows.
test.each([
  ['a later page is added', [page(0, 1), page(1, 2)], { total: 9, data: [1, 2] }],
  ['a first page replaces all pages', [page(0, 1), page(0, 2)], { total: 9, data: [2] }],
  [
    'a failure removes all pages',
    [page(0, 1), { type: listActions.GET_LIST_FAILURE, payload: { listKey: 'a' } }],
    null,
  ],
])('list: %s', (_name, actions, list) => {
  expect(after(...actions).listState.lists.a).toEqual(list)
})

// The country is set while no bootstrap has been stored, so the levels above it must be created.
// The last action is a success, yet the status must still tell that the bootstrap is missing.
test('if the bootstrap failed to load, a country can be set and the status stays failed', () => {
  const toCanada = { type: configActions.SET_COUNTRY_SUCCESS, payload: { code: 'CA' } }
  const failed = { type: configActions.GET_BOOTSTRAP_FAILURE, payload: new Error('offline') }
  const { configState } = after(failed, toCanada)
  expect(configState.bootstrap?.geo?.country).toBe('CA')
  expect(configState.status).toBe(configActions.GET_BOOTSTRAP_FAILURE)
})

test('a failed load of the season stores the error and clears the old season and week', () => {
  const week = {
    currentSeason: { default: 2031 },
    currentSeasonType: {},
    currentWeek: { default: 0 },
  }
  const { currentState } = after(
    { type: currentActions.GET_SEASON_SUCCESS, payload: week },
    { type: currentActions.GET_SEASON_FAILURE, payload: new Error('Invalid current season data') },
  )
  // Compares the whole slice, so a leftover such as the season 2031 would fail the test. The error
  // is stored as its message, not as the Error object.
  expect(currentState).toEqual({
    currentSeason: {},
    currentSeasonType: {},
    currentWeek: {},
    error: 'Invalid current season data',
    status: 'failure',
  })
})

test('preferences are merged; a purge deletes them, but keeps the number of starts', () => {
  const save = (payload: object) => ({
    type: userPreferenceActions.SAVE_PREFERENCE_SUCCESS,
    payload,
  })
  const opened = { type: userPreferenceActions.INCREMENT_APP_OPENED_SUCCESS }
  const saved = [opened, save({ a: true }), save({ b: 1 })]
  expect(after(...saved).userPreferenceState.preferences).toEqual({ a: true, b: 1 })
  const purge = { type: userPreferenceActions.PURGE_ALL }
  // The counter went from 0 to 1 before the purge and must still be 1. The save after the purge
  // starts from preferences that are null, and must work all the same.
  expect(after(...saved, purge, save({ c: 2 })).userPreferenceState).toMatchObject({
    dismissedSiteMessages: [],
    numberTimesOpened: 1,
    preferences: { c: 2 },
  })
})
