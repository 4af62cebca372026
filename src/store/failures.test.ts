/*
 * Checks how a failure reaches the store through `dispatchFailureAction`, when `lastError` goes
 * away again, and how the backend's messages are read back from a slice. The tests that need a
 * store create one for each row, so no error carries over.
 */
import { VuzazadRequestError } from '@/api/vuzazad/request'
import { NETWORK_FAILURE } from '@/platform/network/http'
import { currentActions } from './actionTypes/current'
import { errorActions } from './actionTypes/error'
import { userPreferenceActions } from './actionTypes/userPreference'
import { networkError, resetLastError, serverError } from './errorSlice'
import { getError, getErrors, withErrorList, withErrors } from './errors'
import { dispatchFailureAction } from './failures'
import { createVuzazadStore } from './getStore'

const { NETWORK_ERROR, SERVER_ERROR } = errorActions

// The limit is status 500: 503 counts as a broken server, 404 doesn't. The `SyntaxError` has
// neither a status nor the network message, so it only reaches the slice of the load.
test.each([
  ['a lost connection sets `lastError`', new Error(NETWORK_FAILURE), NETWORK_ERROR],
  ['a broken server sets `lastError`', new VuzazadRequestError(503, {}), SERVER_ERROR],
  ['a refusal doesn’t set `lastError`', new VuzazadRequestError(404, {}), null],
  ['an unreadable reply doesn’t set `lastError`', new SyntaxError('Unexpected token'), null],
])('a failed load stores its error, and `throws` rethrows it; %s', (_name, error, lastError) => {
  const { dispatch, getState } = createVuzazadStore()
  const type = currentActions.GET_SEASON_FAILURE
  dispatchFailureAction(dispatch, type)(error)
  expect(getState().currentState.error).toBe(error.message)
  expect(getState().errorState.lastError).toBe(lastError)
  // This dispatches the same actions once more before it throws, so the state is checked first.
  expect(() => dispatchFailureAction(dispatch, type, true)(error)).toThrow(error)
})

// 'none' is a truthy string, so the reducer has to rule it out by name; the second row covers
// that.
test.each([
  ['a new connection ends a network error', networkError(), 'wifi', null],
  ['a lost connection keeps a network error', networkError(), 'none', NETWORK_ERROR],
  ['a new connection keeps a server error', serverError(), 'wifi', SERVER_ERROR],
])('%s', (_name, error, connectionType, lastError) => {
  const { dispatch, getState } = createVuzazadStore()
  dispatch(error)
  dispatch({
    type: userPreferenceActions.UPDATE_CONNECTION_TYPE_SUCCESS,
    payload: connectionType,
  })
  expect(getState().errorState.lastError).toBe(lastError)
  // An explicit reset clears the kept errors too, whatever their type.
  dispatch(resetLastError())
  expect(getState().errorState.lastError).toBeNull()
})

test('messages are split into those of the form’s fields and the others', () => {
  // The second error has an empty id, so `messageStringId` takes its place. It matches no field of
  // the form and belongs to the other messages.
  const failure = new VuzazadRequestError(400, {
    errors: [
      { id: 'leagueName', message: 'Taken' },
      { id: '', messageStringId: 'USER_OVER_MAX_TEAMS', message: 'Too many teams' },
    ],
  })
  // The two shapes must read alike: `withErrors` stores a record from id to message,
  // `withErrorList` the array itself.
  for (const state of [withErrors({}, failure), withErrorList({}, failure)]) {
    expect(getError({ key: 'leagueName', state })).toBe('Taken')
    expect(getErrors({ excludeKeys: ['leagueName'], state })).toEqual(['Too many teams'])
  }
  expect(getErrors({ state: withErrors({}, new Error('offline')) })).toEqual([])
})
