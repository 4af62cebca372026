/*
 * Sends layout, scroll and size events to a list inside a `ViewportProvider` and records the
 * context that a view in the list receives. Fake timers control both the time in
 * `lastLayoutChange` and the wait before a later offset is reported.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useContext } from 'react'
import { ScrollView } from 'react-native'
import { type Viewport, ViewportContext } from './ViewportContext'
import { ViewportProvider } from './ViewportProvider'

afterEach(() => jest.useRealTimers())

test('views in a list learn its scroll offset, and the list’s own `onScroll` still works', () => {
  jest.useFakeTimers({ now: 1000 })
  // Gets an entry each time `Listener` renders, so the last one is the current viewport.
  const heard: Viewport[] = []
  const Listener = () => {
    heard.push(useContext(ViewportContext))
    return null
  }
  const onScroll = jest.fn()
  render(
    <ViewportProvider>
      <ScrollView onScroll={onScroll} testID="list">
        <Listener />
      </ScrollView>
    </ViewportProvider>,
  )
  const list = screen.getByTestId('list')
  const scrollTo = (y: number) =>
    fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: 0, y } } })
  // `act` makes React apply the updates that the timers cause before the next check.
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time))

  fireEvent(list, 'layout', { nativeEvent: { layout: { height: 600, width: 400 } } })
  expect(heard.at(-1)).toMatchObject({
    lastLayoutChange: 1000,
    viewportHeight: 600,
    viewportWidth: 400,
  })

  // During a quick scroll, only the first and the last offset are reported.
  for (const y of [40, 300, 900]) scrollTo(y)
  pass(20)
  expect(heard.at(-1)).toMatchObject({ lastLayoutChange: 1000, viewportOffsetY: 40 })
  pass(500)
  expect(heard.at(-1)).toMatchObject({ lastLayoutChange: 1000, viewportOffsetY: 900 })
  expect(onScroll).toHaveBeenCalledTimes(3)

  fireEvent(list, 'contentSizeChange', 400, 2000)
  // The start at 1000 plus the 20 and 500 ms that have passed. Scrolling left the time alone, but
  // new content sets it.
  expect(heard.at(-1)?.lastLayoutChange).toBe(1520)
})
