/*
 * Checks that a drag ends by itself once its row is gone: two rows are drawn, the first handle is
 * pressed, and the list is then drawn with new orders.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { SortableList } from './SortableList'
import { SortHandle } from './SortHandle'

// The rows' animations would outlast the test.
jest.useFakeTimers()

test('a drag ends if its row leaves the list', () => {
  const onReleaseRow = jest.fn()
  const listOf = (...order: string[]) => (
    <SortableList
      items={{ a: 'a', b: 'b' }}
      onReleaseRow={onReleaseRow}
      order={order}
      renderRow={({ item, ...handle }) => <SortHandle key={item} {...handle} />}
    />
  )
  const { rerender } = render(listOf('a', 'b'))
  const [handle] = screen.getAllByLabelText('Start reorder')
  if (handle) fireEvent(handle, 'startShouldSetResponderCapture')
  // An update that keeps the dragged row must not end the drag.
  rerender(listOf('a', 'b'))
  expect(onReleaseRow).not.toHaveBeenCalled()
  rerender(listOf('b'))
  // The row's index is now -1, so `moveRow` returns the remaining keys unchanged.
  expect(onReleaseRow.mock.calls).toEqual([['a', ['b']]])
})
