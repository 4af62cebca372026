/*
 * Records each number that a connected component draws while the store changes in and out of view.
 * A `touchdown` adds 6, so the numbers show which changes were passed over.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { connect, Provider } from 'react-redux'
import { createStore } from 'redux'
import { StoreInView } from './StoreInView'

test('components out of view ignore the store, and are up to date when they come back', () => {
  const store = createStore(
    (points: number | undefined = 0, { type }: { readonly type: string }) =>
      type === 'touchdown' ? points + 6 : points,
  )
  const draw = jest.fn()
  const Points = connect((points: number) => ({ points }))(({ points }: { points: number }) => {
    draw(points)
    return <Text>{points}</Text>
  })
  // Every render gets this same element, so React has no other reason to draw it again: draws
  // after the first come from the store.
  const points = <Points />
  const show = (isInView: boolean) => (
    <Provider store={store}>
      <StoreInView isInView={isInView}>{points}</StoreInView>
    </Provider>
  )
  const score = () => act(() => store.dispatch({ type: 'touchdown' }))

  const { rerender } = render(show(true))
  score()
  expect(screen.getByText('6')).toBeOnTheScreen()
  rerender(show(false))
  score()
  score()
  expect(draw.mock.calls).toEqual([[0], [6]])
  rerender(show(true))
  expect(screen.getByText('18')).toBeOnTheScreen()
  score()
  // The two scores out of view arrive as one draw, from 6 to 18, without a 12 between.
  expect(draw.mock.calls).toEqual([[0], [6], [18], [24]])
})
