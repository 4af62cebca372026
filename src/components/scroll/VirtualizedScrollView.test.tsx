/*
 * Checks what the page view adds to a plain scroll view: lists inside it draw few rows, its other
 * content survives scrolling, and its handle can hold the page still. The events and handle calls
 * are made by hand, since no real layout or touch exists here.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { FlatList, RefreshControl, Text, TextInput } from 'react-native'
import { VirtualizedScrollView, type VirtualizedScrollViewHandle } from './VirtualizedScrollView'

const players = Array.from({ length: 500 }, (_, index) => `Player ${index + 1}`)

test('a list on the page first draws ten rows, and a form stays mounted during scrolling', () => {
  const onScroll = jest.fn()
  render(
    <VirtualizedScrollView onScroll={onScroll} stickyHeaderIndices={[0]} testID="page">
      <Text>Toolbar</Text>
      <TextInput testID="form" />
      <FlatList
        data={players}
        getItemLayout={(_, index) => ({ index, length: 64, offset: 64 * index })}
        renderItem={({ item }) => <Text>{item}</Text>}
      />
    </VirtualizedScrollView>,
  )
  const form = screen.getByTestId('form')
  // `FlatList` starts with ten rows by default, so this fails if the page makes it draw all 500.
  expect(screen.queryAllByText(/^Player/)).toHaveLength(10)
  // The 500 rows of 64 points take 32000 of the 32100, so this offset is far past the form.
  fireEvent.scroll(screen.getByTestId('page'), {
    nativeEvent: {
      contentOffset: { x: 0, y: 20000 },
      contentSize: { height: 32100, width: 400 },
      layoutMeasurement: { height: 800, width: 400 },
    },
  })
  expect(onScroll).toHaveBeenCalledTimes(1)
  // `toBe` compares identity, so a form that was removed and drawn anew would fail, even if it
  // looked the same.
  expect(screen.getByTestId('form')).toBe(form)
})

test('`setNativeProps` stops and starts scrolling and pulling to refresh', () => {
  const page = createRef<VirtualizedScrollViewHandle>()
  const pull = <RefreshControl refreshing={false} />
  render(<VirtualizedScrollView ref={page} refreshControl={pull} testID="page" />)
  // A refresh control without `enabled` counts as enabled, because the page passes it on unchanged
  // while it is free to scroll.
  const canMove = () => {
    const { enabled = true } = screen.UNSAFE_getByType(RefreshControl).props
    return [screen.getByTestId('page').props.scrollEnabled, enabled]
  }
  expect(canMove()).toEqual([true, true])
  act(() => page.current?.setNativeProps({ scrollEnabled: false }))
  expect(canMove()).toEqual([false, false])
  act(() => page.current?.setNativeProps({ scrollEnabled: true }))
  expect(canMove()).toEqual([true, true])
})
