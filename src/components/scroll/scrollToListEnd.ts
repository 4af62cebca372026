import type { FlatList } from 'react-native'

/**
 * Scrolls to the end of what the list has drawn. The list's own method can stop short of it, since it
 * estimates the height of rows that were added a moment ago.
 */
export const scrollToListEnd = (list: FlatList | null): void => {
  const scroller = list?.getScrollResponder()
  if (scroller && 'scrollToEnd' in scroller && typeof scroller.scrollToEnd === 'function') {
    scroller.scrollToEnd({ animated: false })
  }
}
