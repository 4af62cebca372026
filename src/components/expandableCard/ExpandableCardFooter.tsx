import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { controlPresses } from '@/platform/views/touches'

/** Closes an opened card; without children it leaves just its space. */
export const ExpandableCardFooter = ({ children }: PropsWithChildren) => (
  <View {...controlPresses} style={styles.footer} testID="expandableCardFooter">
    {children}
  </View>
)

const styles = StyleSheet.create({ footer: { padding: 4 } })
