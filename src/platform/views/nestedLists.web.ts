import { type ScrollView, VirtualizedList } from 'react-native'

const scrollRefOf = VirtualizedList.prototype.getScrollRef

/**
 * Lists on a page measure their position. In browsers that position changes while the page scrolls,
 * so this makes them measure relative to the page's content.
 */
export const scrollViewOf = (page: VirtualizedList<unknown>): ScrollView | null => {
  const scroller = scrollRefOf.call(page)
  if (!scroller || !('scrollToEnd' in scroller)) return null
  page.getScrollRef = () => scroller.getInnerViewNode()
  return scroller
}
