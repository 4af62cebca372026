import { StyleSheet, View } from 'react-native'
import { range } from '@/util/values'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

interface Props {
  /** From 0. */
  readonly currentPage: number
  readonly totalPages: number
  readonly indicatorColor?: string | undefined
  readonly indicatorCurrentColor?: string | undefined
}

/** A dot for each page; a single page needs none. */
export const CarouselPagination = ({
  currentPage,
  indicatorColor = rgba(COLORS.BLACK, 0.15),
  indicatorCurrentColor = COLORS.CERULEAN,
  totalPages,
}: Props) => {
  if (totalPages <= 1) return null
  return (
    <View style={styles.container} testID="pageDots">
      {range(0, totalPages - 1).map((page) => {
        const backgroundColor = page === currentPage ? indicatorCurrentColor : indicatorColor
        return <View key={page} style={[styles.dot, { backgroundColor }]} />
      })}
    </View>
  )
}

const DOT = 8

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'center',
    marginTop: 16,
  },
  dot: { borderRadius: DOT / 2, height: DOT, marginHorizontal: DOT / 2, width: DOT },
})
