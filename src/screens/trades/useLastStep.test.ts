/*
 * Checks that the hook navigates back only if its action worked and the open route still has the
 * key it had at the start. The action waits on a promise that the test resolves by hand, so the
 * open route can be swapped in between.
 */
import { act, renderHook } from '@testing-library/react-native'
import { NavigationService } from '@/navigation/NavigationService'
import { useLastStep } from './useLastStep'

const open = (key: string) => {
  const state = { index: 0, key: 'root', routeNames: [], routes: [{ key, name: 'trade' }] }
  jest.spyOn(NavigationService, 'getRootState').mockReturnValue(state)
}

test.each([
  ['closes the flow', 'first', true, ['trade']],
  ['doesn’t close a new flow that was opened meanwhile', 'second', true, undefined],
  ['keeps the flow open after a failure', 'first', false, undefined],
])('the last action %s', async (_, openThen, hasWorked, closed) => {
  const goBack = jest.spyOn(NavigationService, 'goBack').mockReset()
  open('first')
  let answer = (_hasWorked: boolean): void => undefined
  const sent = new Promise<boolean>((resolve) => {
    answer = resolve
  })
  const { result } = renderHook(() => useLastStep('trade', () => sent))
  act(() => {
    result.current.send()
  })
  expect(result.current.isSending).toBe(true)
  open(openThen)
  await act(async () => answer(hasWorked))
  // `lastCall` is undefined if `goBack` wasn't called in this case, as `mockReset` has cleared the
  // earlier calls.
  expect(goBack.mock.lastCall).toEqual(closed)
})
