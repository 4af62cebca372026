/*
 * Tests the page width, the page reported after a scroll, the dots and the position after a
 * resize. The test renderer does no layout, so the tests fire the layout and scroll events
 * themselves, with sizes chosen to match the expected page width.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { formFactorOf, LayoutContext } from '../layout/LayoutProvider'
import { Carousel } from './Carousel'
import { CarouselPagination } from './CarouselPagination'

type Props = Partial<ComponentProps<typeof Carousel<string>>>

const PHONE = { isTablet: false, width: 400 }
const TABLET = { isTablet: true, width: 1024 }

/**
 * `props` is spread last, so that a test can replace the data or add children.
 */
const carousel = (props: Props, { isTablet, width } = PHONE) => {
  const window = { height: 800, width }
  return (
    <LayoutContext value={{ formFactor: formFactorOf(window), isTablet, window }}>
      <Carousel
        accessibilityLabel="Matchups"
        data={['first', 'second', 'third']}
        renderItem={({ item }) => <View testID={item} />}
        {...props}
      />
    </LayoutContext>
  )
}

const draw = (...drawn: Parameters<typeof carousel>) => render(carousel(...drawn))

/**
 * The width is set on the box that `Carousel` puts around each item, so this climbs from the item
 * to the nearest ancestor with a width.
 */
const pageWidth = () => {
  let box = screen.getByTestId('first').parent
  while (box && !StyleSheet.flatten(box.props.style)?.width) box = box.parent
  return StyleSheet.flatten(box?.props.style)?.width
}

// The smallest limit less both margins: 400 - 2 * 8 = 384 on the phone, 384 - 2 * 8 = 368 with
// `maxWidth`, and 400 - 2 * 12 = 376 with `peekEnabled`. On the tablet, the column is the limit,
// not the window of 1024.
test.each<[string, Props, typeof PHONE, number]>([
  ['a phone', {}, PHONE, 384],
  ['a tablet', {}, TABLET, 712],
  ['a `maxWidth`', { maxWidth: 384 }, { isTablet: false, width: 800 }, 368],
  ['`peekEnabled`', { marginHorizontal: 12, peekEnabled: true }, PHONE, 376],
])('the width of a page: %s', (_name, props, layout, width) => {
  draw(props, layout)
  expect(pageWidth()).toBe(width)
})

test('a page is never wider than the column around the carousel', () => {
  draw({}, TABLET)
  // Narrower than the tablet's column, so the measured width is the limit: 448 - 2 * 8 = 432.
  const layout = { height: 90, width: 448 }
  fireEvent(screen.getByLabelText('Matchups'), 'layout', { nativeEvent: { layout } })
  expect(pageWidth()).toBe(432)
})

/**
 * Ends a scroll at `x`. The list's width of 400 matters only without `peekEnabled`, where the page
 * is computed from it.
 */
const restAt = (x: number) =>
  fireEvent(screen.getByTestId('carousel'), 'momentumScrollEnd', {
    nativeEvent: { contentOffset: { x, y: 0 }, layoutMeasurement: { height: 90, width: 400 } },
  })

const dotColors = () =>
  screen
    .getAllByTestId('pageDots')
    .map(({ children }) =>
      children.map((dot) =>
        typeof dot === 'string' ? dot : StyleSheet.flatten(dot.props.style).backgroundColor,
      ),
    )

test('each scroll reports the page, and dots without `currentPage` show it', () => {
  const onSwipe = jest.fn()
  const colors = { indicatorColor: 'gray', indicatorCurrentColor: 'blue' }
  draw({
    children: [
      <CarouselPagination {...colors} key="following" />,
      <CarouselPagination {...colors} currentPage={0} key="set" />,
    ],
    onSwipe,
  })
  // 799 / 400 is rounded down to page 1, as the third page starts at 800. The next scroll ends on
  // page 1 too, hence two equal calls.
  restAt(799.6)
  restAt(400)
  const second = [{ index: 1, item: 'second' }]
  expect(onSwipe.mock.calls).toEqual([second, second])
  // The second set keeps its own `currentPage` of 0 and doesn't follow the scroll.
  expect(dotColors()).toEqual([
    ['gray', 'blue', 'gray'],
    ['blue', 'gray', 'gray'],
  ])
})

test('with `peekEnabled`, a page that stops a fraction of a pixel early still counts', () => {
  const onSwipe = jest.fn()
  draw({ marginHorizontal: 12, onSwipe, peekEnabled: true })
  // A page is 376 wide here, and 375.6 / 376 is just below 1. Rounding down would report the first
  // page.
  restAt(375.6)
  expect(onSwipe).toHaveBeenCalledWith({ index: 1, item: 'second' })
})

test('the dots show the last page after the current one was removed', () => {
  const dots = <CarouselPagination indicatorColor="gray" indicatorCurrentColor="blue" />
  const { rerender } = draw({ children: dots })
  // Goes to index 2, which no longer exists once the data has two items. The dots then use the
  // last index, 1.
  restAt(800)
  rerender(carousel({ children: dots, data: ['first', 'second'] }))
  expect(dotColors()).toEqual([['gray', 'blue']])
})

test('after a rotation, the same page is in view', () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset')
  draw({})
  restAt(800)
  const layout = { height: 90, width: 320 }
  fireEvent(screen.getByLabelText('Matchups'), 'layout', { nativeEvent: { layout } })
  // The list scrolls back only when its content size changes. Three pages of 320 make 960, and
  // page 2 starts at 2 * 320 = 640.
  fireEvent(screen.getByTestId('carousel'), 'contentSizeChange', 960, 90)
  expect(scroll).toHaveBeenLastCalledWith({ animated: false, offset: 640 })
})
