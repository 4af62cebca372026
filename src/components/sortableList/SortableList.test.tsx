import { fireEvent, render, screen } from '@testing-library/react-native'
import { SortableList } from './SortableList'
import { SortHandle } from './SortHandle'

// A row glides to its place, and is not done when the test is.
jest.useFakeTimers()

test('a row that leaves the list while it is dragged is let go', () => {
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
  rerender(listOf('a', 'b'))
  expect(onReleaseRow).not.toHaveBeenCalled()
  rerender(listOf('b'))
  expect(onReleaseRow.mock.calls).toEqual([['a', ['b']]])
})
