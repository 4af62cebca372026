/*
 * Draws a row of dots in which the current page has its own color. It keeps no state: the page
 * numbers come from its props, set by the caller or filled in by `Carousel`.
 */
import { StyleSheet, View } from 'react-native'
import { range } from '@/util/values'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'
import { type PageDotsProps, pageDotsName } from './pageDots'

interface Props extends PageDotsProps {
  readonly indicatorColor?: string | undefined
  readonly indicatorCurrentColor?: string | undefined
  /** A dot's diameter. The dots are this far apart. */
  readonly indicatorSize?: number | undefined
}

/** A dot for each page, if there are several. `Carousel` fills in missing page numbers. */
export const CarouselPagination = ({
  currentPage = 0,
  indicatorColor = rgba(COLORS.BLACK, 0.15),
  indicatorCurrentColor = COLORS.CERULEAN,
  indicatorSize: size = 8,
  totalPages = 0,
}: Props) => {
  // Also the case outside a carousel if `totalPages` isn't given.
  if (totalPages <= 1) return null
  // Half the size on each side adds up between neighbors: dots of 8 have a gap of 4 + 4 = 8.
  const dot = { borderRadius: size / 2, height: size, marginHorizontal: size / 2, width: size }
  return (
    <View style={carouselPaginationStyles.container} testID="pageDots">
      {range(0, totalPages - 1).map((page) => {
        const backgroundColor = page === currentPage ? indicatorCurrentColor : indicatorColor
        return <View key={page} style={[dot, { backgroundColor }]} />
      })}
    </View>
  )
}
// `isPageDots` compares this name. Without it, `Carousel` would leave the page numbers unfilled.
CarouselPagination.displayName = pageDotsName

export const carouselPaginationStyles = StyleSheet.create({
  container: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'center',
    marginTop: 16,
  },
})
