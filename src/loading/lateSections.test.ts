/*
 * Checks the two hooks that keep a page from jumping when a section loads late, with `pass` moving
 * the time.
 */
import { renderHook } from '@testing-library/react-native'
import { pass } from '@/testing/steps'
import { useKeptPlace, useShortWait } from './lateSections'

test('a section comes and goes only when its screen is shown again', async () => {
  const { rerender, result } = renderHook(
    ([isFocused, isThere]: [boolean, boolean]) => useKeptPlace(isFocused, isThere),
    { initialProps: [true, false] },
  )
  for (const isThere of [true, false]) {
    // Gives the queued microtask time to fix the place; before that, a change would still be
    // followed.
    await pass(100)
    rerender([true, isThere])
    expect(result.current).toBe(!isThere)
    rerender([false, isThere])
    rerender([true, isThere])
    expect(result.current).toBe(isThere)
  }
})

test('the content below waits for a section, but not for long', async () => {
  const { rerender, result } = renderHook(useShortWait, { initialProps: true })
  await pass(500)
  expect(result.current).toBe(true)
  rerender(false)
  expect(result.current).toBe(false)
  // The first timer was cleared after 500 ms, so this wait gets its full 1000.
  rerender(true)
  await pass(1000)
  expect(result.current).toBe(false)
})
