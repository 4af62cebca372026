/*
 * Checks that `outcomeBetween` reports an ending only when the status changes to the success or
 * failure type; a new request's PENDING gives null.
 */
import { outcomeBetween } from './outcome'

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
