import type { ScrollView, VirtualizedList } from 'react-native'

/** The scroll view of a page that contains lists. */
export const scrollViewOf = (page: VirtualizedList<unknown>): ScrollView | null => {
  const scroller = page.getScrollRef()
  return scroller && 'scrollToEnd' in scroller ? scroller : null
}
