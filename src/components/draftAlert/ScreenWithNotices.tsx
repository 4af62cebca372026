import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { SiteMessage } from '../siteMessage/SiteMessage'
import { DraftAlert } from './DraftAlert'

/** Shows the draft alert above a tab's first screen, and a message to all users over both. */
export const ScreenWithNotices = ({ children }: PropsWithChildren) => (
  <View style={styles.screen}>
    <DraftAlert>{children}</DraftAlert>
    <SiteMessage />
  </View>
)

const styles = StyleSheet.create({ screen: { flex: 1 } })
