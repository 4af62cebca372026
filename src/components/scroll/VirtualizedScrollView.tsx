import {
  Children,
  cloneElement,
  type Ref,
  useCallback,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import {
  Animated,
  type ScrollView,
  type ScrollViewProps,
  StyleSheet,
  VirtualizedList,
} from 'react-native'
import { scrollViewOf } from '@/platform/views/nestedLists'
import { COLORS } from '../theme/colors'
import { IsInList, useSpaceAtEnd } from './spaceAtEnd'
import { useTopOnTabPress } from './useTopOnTabPress'

export interface VirtualizedScrollViewHandle extends Pick<ScrollView, 'scrollTo' | 'scrollToEnd'> {
  getScrollResponder(): ReturnType<ScrollView['getScrollResponder']> | undefined
  /** Stops the page from scrolling while a row is dragged, and lets it scroll again afterwards. */
  setNativeProps(props: { readonly scrollEnabled: boolean }): void
}

export interface VirtualizedScrollViewProps extends Omit<ScrollViewProps, 'stickyHeaderIndices'> {
  readonly ref?: Ref<VirtualizedScrollViewHandle> | undefined
  readonly backgroundColor?: string | undefined
  /** Set this if `onScroll` is an `Animated.event`. */
  readonly animated?: boolean | undefined
  /** `[0]` keeps the first child at the top. */
  readonly stickyHeaderIndices?: [0] | undefined
}

const AnimatedList = Animated.createAnimatedComponent(VirtualizedList)
const noRow = () => null

/**
 * A scroll view for pages that contain lists. Lists only draw the rows in view if the view around
 * them is a list, too. So this is an empty list, with the page as its footer.
 */
export const VirtualizedScrollView = ({
  animated,
  backgroundColor = COLORS.WESTAR,
  children,
  contentContainerStyle,
  ref,
  refreshControl,
  scrollEnabled = true,
  stickyHeaderIndices,
  style,
  ...props
}: VirtualizedScrollViewProps) => {
  const scroller = useRef<ScrollView>(null)
  const [isFree, setIsFree] = useState(true)

  const holdForTabs = useTopOnTabPress<ScrollView>()
  const followList = useCallback(
    (list: VirtualizedList<unknown> | null) => {
      scroller.current = list && scrollViewOf(list)
      holdForTabs(scroller.current)
    },
    [holdForTabs],
  )
  useImperativeHandle(
    ref,
    () => ({
      getScrollResponder: () => scroller.current?.getScrollResponder(),
      scrollTo: (place) => scroller.current?.scrollTo(place),
      scrollToEnd: (options) => scroller.current?.scrollToEnd(options),
      setNativeProps: (changed) => setIsFree(changed.scrollEnabled),
    }),
    [],
  )

  const content = useSpaceAtEnd(styles.content)
  const List = animated ? AnimatedList : VirtualizedList
  const [pinned, ...others] = stickyHeaderIndices ? Children.toArray(children) : []
  return (
    <List
      {...props}
      contentContainerStyle={content}
      data={null}
      getItem={noRow}
      getItemCount={() => 0}
      keyboardShouldPersistTaps="handled"
      ListFooterComponent={<IsInList value>{stickyHeaderIndices ? others : children}</IsInList>}
      ListFooterComponentStyle={contentContainerStyle}
      ListHeaderComponent={pinned ? <IsInList value>{pinned}</IsInList> : null}
      ref={followList}
      // Android's pull to refresh could interrupt the drag of a row.
      refreshControl={
        isFree ? refreshControl : refreshControl && cloneElement(refreshControl, { enabled: false })
      }
      renderItem={noRow}
      scrollEnabled={scrollEnabled && isFree}
      stickyHeaderIndices={stickyHeaderIndices}
      style={[{ backgroundColor }, style]}
    />
  )
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } })
