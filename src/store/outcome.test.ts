import { openStore } from '@/api/vuzazad/actions/fakeBackend'
import { feedActions } from './actionTypes/feed'
import { hasWorked, outcomeBetween } from './outcome'
import type { AppThunk } from './types'

jest.mock('@/platform/http')

const types = { pending: 'PENDING', success: 'SUCCESS', failure: 'FAILURE' }

test.each([
  ['PENDING', 'SUCCESS', 'succeeded'],
  ['PENDING', 'FAILURE', 'failed'],
  // The screen has already heard of it.
  ['SUCCESS', 'SUCCESS', null],
  ['SUCCESS', 'PENDING', null],
])('from %s to %s a request has %s', (before, now, outcome) => {
  expect(outcomeBetween({ status: before }, { status: now }, types)).toBe(outcome)
})

test.each([
  [feedActions.POST_MESSAGE_FAILURE, false],
  [feedActions.GET_MESSAGE_COMMENTS_SUCCESS, true],
])('an action that ends with %s has worked: %s', async (type, outcome) => {
  const { dispatch } = openStore()
  const action: AppThunk<Promise<void>> = async () => {
    dispatch({ type, payload: { messageId: '1' } })
  }
  const { GET_MESSAGE_COMMENTS_SUCCESS } = feedActions
  expect(await dispatch(hasWorked('feedState', GET_MESSAGE_COMMENTS_SUCCESS, action))).toBe(outcome)
})
