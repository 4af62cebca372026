/*
 * Checks that `useMove` disables the buttons as soon as the turn changes, and settles within 400
 * milliseconds on the move that fits the new turn.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useMove } from './useMove'

test.each([
  ['also make the user’s next pick', '13', 'PICK'],
  ['queue another player', '', 'QUEUE'],
])('a second tap right after a pick doesn’t %s', (_name, next, move) => {
  jest.useFakeTimers()
  const { rerender, result } = renderHook(useMove, { initialProps: '12' })
  expect(result.current).toBe('PICK')
  rerender(next)
  expect(result.current).toBe('DISABLED')
  act(() => jest.advanceTimersByTime(400))
  expect(result.current).toBe(move)
})
