/*
 * Counts the loads of `useRepeatedLoad` as the screen is shown, hidden, put behind and given
 * another subject, on a fake clock.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useIsInFront } from '@/platform/system/useIsInFront'
import { useRepeatedLoad } from './useRepeatedLoad'

jest.mock('@/platform/system/useIsInFront')

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a screen loads again and again while the user has it before him', async () => {
  const load = jest.fn(async () => 1000)
  // Changed in place: the hook's callback and the mocked `useIsInFront` both read it at the next
  // render.
  const isBefore = { isInFront: true, isShown: false, week: 1 }
  jest.mocked(useIsInFront).mockImplementation(() => isBefore.isInFront)
  const { rerender } = renderHook(() => useRepeatedLoad(isBefore.isShown, load, [isBefore.week]))
  const loadsAfter = async (change: Partial<typeof isBefore>) => {
    load.mockClear()
    Object.assign(isBefore, change)
    rerender({})
    // With 1000 from `load`, loads at 0, 1000 and 2000 ms fit into 2500, hence 3. The async
    // variant also lets promises settle between timers.
    await act(() => jest.advanceTimersByTimeAsync(2500))
    return load.mock.calls.length
  }
  expect(await loadsAfter({})).toBe(0)
  expect(await loadsAfter({ isShown: true })).toBe(3)
  expect(await loadsAfter({ isInFront: false })).toBe(0)
  expect(await loadsAfter({ isInFront: true })).toBe(3)
  // Another subject is loaded at once.
  expect(await loadsAfter({ week: 2 })).toBe(3)
  expect(await loadsAfter({ isShown: false })).toBe(0)
})
