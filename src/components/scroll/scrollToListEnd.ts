import type { FlatList } from 'react-native'

/**
 * Scrolls to the end of the list. The list's own method can stop too early, because it estimates
 * the height of new rows.
 */
export const scrollToListEnd = (list: FlatList | null): void => {
  const scroller = list?.getScrollResponder()
  if (scroller && 'scrollToEnd' in scroller && typeof scroller.scrollToEnd === 'function') {
    scroller.scrollToEnd({ animated: false })
  }
}
