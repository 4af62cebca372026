import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { SiteMessage } from '../siteMessage/SiteMessage'
import { DraftAlert } from './DraftAlert'

/** A tab's first screen below the draft alert. A message to all users covers the top of both. */
export const ScreenWithNotices = ({ children }: PropsWithChildren) => (
  <View style={styles.screen}>
    <DraftAlert />
    {children}
    <SiteMessage />
  </View>
)

const styles = StyleSheet.create({ screen: { flex: 1 } })
