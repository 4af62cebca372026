import { ScrollView } from 'react-native'

/** On Android, `ScrollView` can stop at whole pages and report when it has stopped. */
export const PagedScrollView = ScrollView
