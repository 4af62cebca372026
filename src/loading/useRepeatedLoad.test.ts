/*
 * Runs one mounted hook through changes of view, app state and week, and counts the loads after
 * each. Every expectation starts from the inputs that the previous ones left, so their order
 * matters.
 */
import { renderHook } from '@testing-library/react-native'
import { useIsInFront } from '@/platform/system/useIsInFront'
import { pass } from '@/testing/steps'
import { useRepeatedLoad } from './useRepeatedLoad'

jest.mock('@/platform/system/useIsInFront')

test('a screen polls only while it is in view and the app is in front', async () => {
  // Each load asks for a pause of 1000 ms, so a span of 2500 ms holds loads at 0, 1000 and 2000:
  // three.
  const load = jest.fn(async () => 1000)
  const isBefore = { isInFront: true, isShown: false, week: 1 }
  // Reads the object at each render, so `Object.assign` and a `rerender` suffice to change it.
  jest.mocked(useIsInFront).mockImplementation(() => isBefore.isInFront)
  const { rerender } = renderHook(() => useRepeatedLoad(isBefore.isShown, load, [isBefore.week]))
  const loadsAfter = async (change: Partial<typeof isBefore>) => {
    load.mockClear()
    Object.assign(isBefore, change)
    rerender({})
    await pass(2500)
    return load.mock.calls.length
  }
  expect(await loadsAfter({})).toBe(0)
  expect(await loadsAfter({ isShown: true })).toBe(3)
  expect(await loadsAfter({ isInFront: false })).toBe(0)
  expect(await loadsAfter({ isInFront: true })).toBe(3)
  // After a change of week, the next load starts at once.
  expect(await loadsAfter({ week: 2 })).toBe(3)
  expect(await loadsAfter({ isShown: false })).toBe(0)
})
