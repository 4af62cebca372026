import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { SiteMessage } from '../siteMessage/SiteMessage'
import { DraftAlert } from './DraftAlert'

/** The first screen of a tab, with the draft alert above it and dismissible messages over it. */
export const ScreenWithNotices = ({ children }: PropsWithChildren) => (
  <View style={styles.screen}>
    <DraftAlert />
    {children}
    <SiteMessage />
  </View>
)

const styles = StyleSheet.create({ screen: { flex: 1 } })
