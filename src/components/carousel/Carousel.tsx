import { Children, type PropsWithChildren, useState } from 'react'
import { type NativeScrollEvent, ScrollView, StyleSheet, View } from 'react-native'
import { CarouselPagination } from './CarouselPagination'

interface Props {
  /** Of a page, its margins included. */
  readonly width: number
}

const MARGIN = 8

const pageOf = ({ contentOffset, layoutMeasurement }: NativeScrollEvent) =>
  Math.round(contentOffset.x / layoutMeasurement.width)

/** Its children as pages side by side, with dots that tell which one is in view. */
export const Carousel = ({ children, width }: PropsWithChildren<Props>) => {
  const [currentPage, setCurrentPage] = useState(0)
  const pages = Children.toArray(children)
  return (
    <View style={[styles.container, { width }]}>
      <ScrollView
        decelerationRate="fast"
        horizontal
        onScroll={({ nativeEvent }) => setCurrentPage(pageOf(nativeEvent))}
        pagingEnabled
        scrollEventThrottle={32}
        showsHorizontalScrollIndicator={false}
        testID="carousel"
      >
        {Children.map(pages, (page) => (
          <View style={[styles.page, { width: width - 2 * MARGIN }]}>{page}</View>
        ))}
      </ScrollView>
      <CarouselPagination currentPage={currentPage} totalPages={pages.length} />
    </View>
  )
}

const styles = StyleSheet.create({
  container: { alignSelf: 'center' },
  // Room for the band of shadow under a card.
  page: { marginHorizontal: MARGIN, paddingBottom: 2 },
})
