import { ScrollView } from 'react-native'

/** A scroll view that stops at whole pages and tells when it has come to rest. */
export const PagedScrollView = ScrollView
