import {
  Animated,
  ScrollView,
  type ScrollViewProps,
  type SectionListProps,
  StyleSheet,
  View,
} from 'react-native'
import { ScrollView as GestureScrollView } from 'react-native-gesture-handler'
import { SectionList } from '@/components/scroll/sectionList'
import { scrollByKeys } from '@/platform/views/scrollByKeys'

interface Props<Item, Section>
  extends Pick<
      SectionListProps<Item, Section>,
      | 'ItemSeparatorComponent'
      | 'keyExtractor'
      | 'ListFooterComponent'
      | 'ListHeaderComponent'
      | 'renderItem'
      | 'renderSectionHeader'
      | 'role'
      | 'sections'
      | 'stickySectionHeadersEnabled'
    >,
    Pick<ScrollViewProps, 'onScroll' | 'scrollEnabled' | 'style'> {
  /** The table scrolls vertically by itself. Default: it scrolls with the page. */
  readonly verticalScrollEnabled?: boolean | undefined
  /** Set this if `onScroll`, which gets the horizontal offset, is an `Animated.event`. */
  readonly animated?: boolean | undefined
  /** Lets the table scroll sideways inside a view that is swiped sideways, too. */
  readonly useNativeGestureScrollView?: boolean | undefined
}

const AnimatedGestureScrollView = Animated.createAnimatedComponent(GestureScrollView)

const withoutScrolling = (props: ScrollViewProps) => <View {...props} />

/** Rows in sections. If they are wider than the table, they scroll sideways together. */
export const Table = <Item, Section>({
  animated,
  onScroll,
  scrollEnabled,
  stickySectionHeadersEnabled = false,
  style,
  useNativeGestureScrollView,
  verticalScrollEnabled,
  ...list
}: Props<Item, Section>) => {
  const PlainScroller = animated ? Animated.ScrollView : ScrollView
  const GestureScroller = animated ? AnimatedGestureScrollView : GestureScrollView
  const Scroller = useNativeGestureScrollView ? GestureScroller : PlainScroller
  return (
    <Scroller
      contentContainerStyle={styles.content}
      horizontal
      keyboardShouldPersistTaps="handled"
      nestedScrollEnabled
      onScroll={onScroll}
      ref={scrollByKeys}
      scrollEnabled={scrollEnabled}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={style}
    >
      <SectionList
        {...list}
        nestedScrollEnabled
        stickySectionHeadersEnabled={stickySectionHeadersEnabled}
        style={styles.list}
        {...(!verticalScrollEnabled && {
          initialNumToRender: Number.MAX_SAFE_INTEGER,
          renderScrollComponent: withoutScrolling,
        })}
      />
    </Scroller>
  )
}

const styles = StyleSheet.create({ content: { minWidth: '100%' }, list: { flexGrow: 1 } })
