import { type ScrollView, VirtualizedList } from 'react-native'

const scrollRefOf = VirtualizedList.prototype.getScrollRef

/**
 * The lists on a page measure where they stand. A browser measures against what is in view, so
 * that they would seem to move as the page scrolls: here they measure against its content.
 */
export const scrollViewOf = (page: VirtualizedList<unknown>): ScrollView | null => {
  const scroller = scrollRefOf.call(page)
  if (!scroller || !('scrollToEnd' in scroller)) return null
  page.getScrollRef = () => scroller.getInnerViewNode()
  return scroller
}
