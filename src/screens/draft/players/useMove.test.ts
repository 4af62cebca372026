import { act, renderHook } from '@testing-library/react-native'
import { useMove } from './useMove'

test.each([
  ['make the second of two picks in a row', '13', 'PICK'],
  ['queue the next player in the list', '', 'QUEUE'],
])('a second tap on a pick doesn’t %s', (_name, next, move) => {
  jest.useFakeTimers()
  const { rerender, result } = renderHook(useMove, { initialProps: '12' })
  expect(result.current).toBe('PICK')
  rerender(next)
  expect(result.current).toBe('DISABLED')
  act(() => jest.advanceTimersByTime(400))
  expect(result.current).toBe(move)
})
