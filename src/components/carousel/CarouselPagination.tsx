import { StyleSheet, View } from 'react-native'
import { range } from '@/util/values'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'
import { type PageDotsProps, pageDotsName } from './pageDots'

interface Props extends PageDotsProps {
  readonly indicatorColor?: string | undefined
  readonly indicatorCurrentColor?: string | undefined
}

/** A dot for each page, if there are several. `Carousel` fills in missing page numbers. */
export const CarouselPagination = ({
  currentPage = 0,
  indicatorColor = rgba(COLORS.BLACK, 0.15),
  indicatorCurrentColor = COLORS.CERULEAN,
  totalPages = 0,
}: Props) => {
  if (totalPages <= 1) return null
  return (
    <View style={carouselPaginationStyles.container} testID="pageDots">
      {range(0, totalPages - 1).map((page) => {
        const backgroundColor = page === currentPage ? indicatorCurrentColor : indicatorColor
        return <View key={page} style={[styles.dot, { backgroundColor }]} />
      })}
    </View>
  )
}
CarouselPagination.displayName = pageDotsName

const DOT = 8

export const carouselPaginationStyles = StyleSheet.create({
  container: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'center',
    marginTop: 16,
  },
})

const styles = StyleSheet.create({
  dot: { borderRadius: DOT / 2, height: DOT, marginHorizontal: DOT / 2, width: DOT },
})
