import {
  Children,
  cloneElement,
  type PropsWithChildren,
  type ReactNode,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react'
import {
  FlatList,
  type FlatListProps,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native'
import {
  DEFAULT_CONTAINER_MAX_WIDTH,
  NARROW_CONTAINER_MAX_WIDTH,
} from '@/config/constants/containerWidths'
import { PagedScrollView } from '@/platform/views/pagedScrollView'
import { scrollByKeys } from '@/platform/views/scrollByKeys'
import { LayoutContext } from '../layout/LayoutProvider'
import { isPageDots } from './pageDots'

interface Props<Item>
  extends Pick<
    FlatListProps<Item>,
    'initialNumToRender' | 'keyExtractor' | 'renderItem' | 'scrollEnabled'
  > {
  readonly data: readonly Item[]
  /** On both sides of each page. With `peekEnabled`, only before the first and after the last. */
  readonly marginHorizontal?: number | undefined
  /** Default: the width of the app's columns. */
  readonly maxWidth?: number | undefined
  /** Shows the edge of the next page beside the current one. */
  readonly peekEnabled?: boolean | undefined
  /** Called after each scroll, even if the page is the same as before. */
  readonly onSwipe?: ((page: { readonly index: number; readonly item: Item }) => void) | undefined
  readonly accessibilityLabel?: string | undefined
}

/** Items to swipe through. A `CarouselPagination` child shows the current page. */
export const Carousel = <Item,>({
  accessibilityLabel,
  children,
  data,
  marginHorizontal = 8,
  maxWidth,
  onSwipe,
  peekEnabled = false,
  renderItem,
  ...list
}: PropsWithChildren<Props<Item>>) => {
  const { isTablet, window } = useContext(LayoutContext)
  const [page, setPage] = useState(0)
  /** The available width. */
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY)
  const pages = useRef<FlatList<Item>>(null)
  const drawnWidth = useRef(0)
  useEffect(() => scrollByKeys(pages.current), [])

  const column = isTablet ? DEFAULT_CONTAINER_MAX_WIDTH : NARROW_CONTAINER_MAX_WIDTH
  const width = Math.min(maxWidth || column, window.width, room) - 2 * marginHorizontal
  const step = peekEnabled ? width : width + 2 * marginHorizontal
  const inset = peekEnabled ? marginHorizontal : 0
  const box = { marginHorizontal: marginHorizontal - inset, width }

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width) setRoom(layout.width)
  }

  /** Scrolls to the page again after a rotation, because the list only keeps its offset. */
  const keepPage = () => {
    if (width === drawnWidth.current) return
    drawnWidth.current = width
    pages.current?.scrollToOffset({ animated: false, offset: page * step })
  }

  const pageAt = ({ contentOffset, layoutMeasurement }: NativeScrollEvent) => {
    // With `snapToInterval`, a scroll can stop a fraction of a pixel before the page.
    if (peekEnabled) return Math.round(contentOffset.x / width)
    return Math.floor(Math.floor(contentOffset.x) / Math.floor(layoutMeasurement.width))
  }

  const rest = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const index = pageAt(nativeEvent)
    const item = data[index]
    if (item === undefined) return
    setPage(index)
    onSwipe?.({ index, item })
  }

  const fillPageDots = (child: ReactNode) => {
    if (!isPageDots(child)) return child
    // The current page may have been removed.
    const shownPage = Math.min(page, data.length - 1)
    const { currentPage = shownPage, totalPages = data.length } = child.props
    return cloneElement(child, { currentPage, totalPages })
  }

  return (
    <View
      accessibilityLabel={accessibilityLabel}
      onLayout={measure}
      role={accessibilityLabel ? 'group' : undefined}
      style={styles.container}
    >
      <FlatList
        {...list}
        contentContainerStyle={[styles.strip, { paddingHorizontal: inset }]}
        data={data}
        decelerationRate="fast"
        extraData={width}
        horizontal
        onContentSizeChange={keepPage}
        onMomentumScrollEnd={rest}
        pagingEnabled={!peekEnabled}
        ref={pages}
        renderItem={(entry) => <View style={box}>{renderItem?.(entry)}</View>}
        renderScrollComponent={(props) => <PagedScrollView {...props} />}
        showsHorizontalScrollIndicator={false}
        snapToInterval={peekEnabled ? step : undefined}
        // With `pagingEnabled`, a page is as wide as the list.
        style={!peekEnabled && [styles.pages, { width: step }]}
        testID="carousel"
      />
      {Children.map(children, fillPageDots)}
    </View>
  )
}

const styles = StyleSheet.create({
  // Fills the column even if it centres its content, because `measure` needs the full width.
  container: { alignSelf: 'stretch' },
  pages: { alignSelf: 'center' },
  // Space for the shadow below a card.
  strip: { paddingBottom: 2 },
})
