/*
 * Checks when a late section gets or loses its place, with the bare hooks and with a section
 * connected to a Redux store behind `StoreInView`. The store test runs only ticks and no timers,
 * so the place must be fixed in time even when timers are late.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { connect, Provider } from 'react-redux'
import { createStore } from 'redux'
import { StoreInView } from '@/navigation/StoreInView'
import { pass } from '@/testing/steps'
import { useKeptPlace, useShortWait } from './lateSections'

test('a section comes and goes only when its screen is shown again', async () => {
  const { rerender, result } = renderHook(
    ([isFocused, isThere]: [boolean, boolean]) => useKeptPlace(isFocused, isThere),
    { initialProps: [true, false] },
  )
  // First the section arrives, then it leaves. In view the old answer stays, and hiding the screen
  // releases it.
  for (const isThere of [true, false]) {
    await pass(100)
    rerender([true, isThere])
    expect(result.current).toBe(!isThere)
    rerender([false, isThere])
    rerender([true, isThere])
    expect(result.current).toBe(isThere)
  }
})

test('a section that comes after its screen was drawn gets no place, however busy the phone is', async () => {
  // An action other than 'arrive' makes the state false, including the one Redux sends when the
  // store is created.
  const store = createStore((_isThere: boolean | undefined, { type }) => type === 'arrive')
  const Section = connect((isThere: boolean) => ({ isThere }))(
    ({ isFocused, isThere }: { isFocused: boolean; isThere: boolean }) =>
      useKeptPlace(isFocused, isThere) ? <Text>Live</Text> : null,
  )
  const show = (isInView: boolean) => (
    <Provider store={store}>
      <StoreInView isInView={isInView}>
        <Section isFocused={isInView} />
      </StoreInView>
    </Provider>
  )
  const { rerender } = render(show(true))
  // Runs the microtask that fixes the place, so the arrival below comes too late.
  jest.runAllTicks()
  act(() => void store.dispatch({ type: 'arrive' }))
  expect(screen.queryByText('Live')).toBeNull()

  // A returning screen gets the store's latest changes before the user sees it.
  rerender(show(false))
  // The store ends at true, as before; it is the return to view that gives the section its place.
  act(() => void store.dispatch({ type: 'leave' }))
  act(() => void store.dispatch({ type: 'arrive' }))
  rerender(show(true))
  jest.runAllTicks()
  expect(screen.getByText('Live')).toBeOnTheScreen()
  act(() => void store.dispatch({ type: 'leave' }))
  expect(screen.getByText('Live')).toBeOnTheScreen()
})

test('the content below waits for a section, but not for long', async () => {
  const { rerender, result } = renderHook(useShortWait, { initialProps: true })
  await pass(500)
  expect(result.current).toBe(true)
  rerender(false)
  expect(result.current).toBe(false)
  rerender(true)
  // This wait is a new one of 1000 ms; the 500 before it don't count.
  await pass(1000)
  expect(result.current).toBe(false)
})
