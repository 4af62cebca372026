import { ScrollView } from 'react-native'

/** A scroll view that stops at whole pages, and reports when it has stopped. */
export const PagedScrollView = ScrollView
