/*
 * Checks the half-second limit with fake timers and a mocked `useDeferredValue`, whose fixed
 * result acts like a React that never gets to draw the newest value.
 */
import { act, renderHook } from '@testing-library/react-native'
import React from 'react'
import { useBrieflyDeferred } from './useBrieflyDeferred'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.restoreAllMocks())

test('each value that React keeps deferring is used after half a second', () => {
  jest.spyOn(React, 'useDeferredValue').mockReturnValue('first')
  const { rerender, result } = renderHook(useBrieflyDeferred<string>, { initialProps: 'first' })
  // In the second round the deferred value is still 'first', so the wait doesn't start anew and
  // only a repeating timer brings in 'third'.
  for (const [next, held] of [
    ['second', 'first'],
    ['third', 'second'],
  ] as const) {
    rerender(next)
    expect(result.current).toBe(held)
    act(() => jest.advanceTimersByTime(500))
    expect(result.current).toBe(next)
  }
})

test('as soon as React updates the deferred value, it is used again', () => {
  const deferred = jest.spyOn(React, 'useDeferredValue').mockReturnValue('first')
  const { rerender, result } = renderHook(useBrieflyDeferred<string>, { initialProps: 'second' })
  act(() => jest.advanceTimersByTime(500))
  expect(result.current).toBe('second')
  deferred.mockReturnValue('third')
  rerender('third')
  expect(result.current).toBe('third')
})
