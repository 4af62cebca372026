import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { SiteMessage } from '../siteMessage/SiteMessage'
import { DraftAlert } from './DraftAlert'

/** A tab's first screen. It makes room for a draft's alert, which stays; a message can be sent away. */
export const ScreenWithNotices = ({ children }: PropsWithChildren) => (
  <View style={styles.screen}>
    <DraftAlert />
    {children}
    <SiteMessage />
  </View>
)

const styles = StyleSheet.create({ screen: { flex: 1 } })
