import {
  Children,
  Component,
  cloneElement,
  createRef,
  type PropsWithChildren,
  type ReactNode,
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
import { PagedScrollView } from '@/platform/views/pagedScrollView'
import { isPageDots } from '../carousel/pageDots'

export interface CarouselProps<Item>
  extends Pick<FlatListProps<Item>, 'initialNumToRender' | 'keyExtractor' | 'renderItem'> {
  readonly data: readonly Item[]
  /** Beside each page, or beside the whole strip when the next page peeks in. */
  readonly marginHorizontal?: number | undefined
  readonly maxWidth?: number | undefined
  readonly windowWidth: number
  /** Shows the edge of the next page beside the current one. */
  readonly peekEnabled?: boolean | undefined
  readonly scrollEnabled?: boolean | undefined
  /** Hears the page on which each scroll has come to rest, also when it is the same as before. */
  readonly onSwipe?: ((page: { readonly index: number; readonly item: Item }) => void) | undefined
  readonly accessibilityLabel?: string | undefined
}

interface State {
  readonly currentPage: number
  /** The width that the screen leaves to the carousel. */
  readonly room: number
}

/** Items to swipe through, each as wide as a page; a `CarouselPagination` child shows the page. */
export class Carousel<Item> extends Component<PropsWithChildren<CarouselProps<Item>>, State> {
  override state: State = { currentPage: 0, room: Number.POSITIVE_INFINITY }

  private readonly list = createRef<FlatList<Item>>()
  private drawnWidth = 0

  private readonly measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width) this.setState({ room: layout.width })
  }

  private itemWidth() {
    const { marginHorizontal = 0, maxWidth = Number.POSITIVE_INFINITY, windowWidth } = this.props
    return Math.min(maxWidth, windowWidth, this.state.room) - 2 * marginHorizontal
  }

  /** A list keeps its offset when the device is turned, and would stand between two pages. */
  private readonly keepPage = () => {
    const { marginHorizontal = 0, peekEnabled } = this.props
    const width = this.itemWidth()
    if (width === this.drawnWidth) return
    this.drawnWidth = width
    const step = peekEnabled ? width : width + 2 * marginHorizontal
    const offset = this.state.currentPage * step
    this.list.current?.scrollToOffset({ animated: false, offset })
  }

  private pageAt({ contentOffset, layoutMeasurement }: NativeScrollEvent) {
    // Steps of our own end on a whole pixel, just before the page that they lead to.
    if (this.props.peekEnabled) return Math.round(contentOffset.x / this.itemWidth())
    return Math.floor(Math.floor(contentOffset.x) / Math.floor(layoutMeasurement.width))
  }

  private readonly rest = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { data, onSwipe } = this.props
    const index = this.pageAt(nativeEvent)
    const item = data[index]
    if (item === undefined) return
    this.setState({ currentPage: index }, () => onSwipe?.({ index, item }))
  }

  private readonly fillPageDots = (child: ReactNode) => {
    if (!isPageDots(child)) return child
    const { length } = this.props.data
    // The page that was shown may have gone from the end.
    const shownPage = Math.min(this.state.currentPage, length - 1)
    const { currentPage = shownPage, totalPages = length } = child.props
    return cloneElement(child, { currentPage, totalPages })
  }

  override render() {
    const { accessibilityLabel, children, data, keyExtractor, renderItem } = this.props
    const { marginHorizontal = 0, peekEnabled = false, scrollEnabled = true } = this.props
    const width = this.itemWidth()
    const inset = peekEnabled ? marginHorizontal : 0
    const item = { marginHorizontal: marginHorizontal - inset, width }
    return (
      <View
        accessibilityLabel={accessibilityLabel}
        onLayout={this.measure}
        role={accessibilityLabel ? 'group' : undefined}
        style={styles.container}
      >
        <FlatList
          contentContainerStyle={[styles.strip, { paddingHorizontal: inset }]}
          data={data}
          decelerationRate="fast"
          extraData={width}
          horizontal
          initialNumToRender={this.props.initialNumToRender}
          keyExtractor={keyExtractor}
          onContentSizeChange={this.keepPage}
          onMomentumScrollEnd={this.rest}
          pagingEnabled={!peekEnabled}
          ref={this.list}
          renderItem={(entry) => <View style={item}>{renderItem?.(entry)}</View>}
          renderScrollComponent={(props) => <PagedScrollView {...props} />}
          scrollEnabled={scrollEnabled}
          showsHorizontalScrollIndicator={false}
          snapToInterval={peekEnabled ? width : undefined}
          // Pages turn by the width of the list, so it has to be that of a page.
          style={!peekEnabled && [styles.pages, { width: width + 2 * marginHorizontal }]}
          testID="carousel"
        />
        {Children.map(children, this.fillPageDots)}
      </View>
    )
  }
}

const styles = StyleSheet.create({
  // As wide as its column, also where that centres what it holds: its width is the room for a page.
  container: { alignSelf: 'stretch' },
  pages: { alignSelf: 'center' },
  // Room for the band of shadow under a card.
  strip: { paddingBottom: 2 },
})
