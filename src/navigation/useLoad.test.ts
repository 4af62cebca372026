/*
 * Follows `useLoadOnce` through hiding, showing and changes of week; `loaded` records the week of
 * each request.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useLoadOnce } from './useLoad'

test('a screen that keeps itself up to date loads once for each subject, and after a failure', async () => {
  let hasWorked = true
  const loaded: number[] = []
  const { result, rerender } = renderHook(
    ({ isShown, week }: { isShown: boolean; week: number }) =>
      useLoadOnce(isShown, async () => {
        loaded.push(week)
        return hasWorked
      }, [week]),
    { initialProps: { isShown: true, week: 7 } },
  )
  // The async `act` lets the load's promise settle, so `status` is final when it is read.
  const show = (isShown: boolean, week: number) => act(async () => rerender({ isShown, week }))
  await show(false, 7)
  await show(true, 7)
  expect(result.current.status).toBe('loaded')
  hasWorked = false
  await show(true, 8)
  expect(result.current.status).toBe('failed')
  await show(false, 8)
  // Another league's week is chosen elsewhere meanwhile.
  await show(false, 9)
  await show(true, 9)
  expect(loaded).toEqual([7, 8, 9])
  // Week 9 failed, so showing it again asks once more, although what has loaded never gets too old
  // here.
  await show(false, 9)
  await show(true, 9)
  expect(loaded).toEqual([7, 8, 9, 9])
})
