import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { controlPresses } from '@/platform/views/touches'

/** The end of an open card. Without children, it is an empty space. */
export const ExpandableCardFooter = ({ children }: PropsWithChildren) => (
  <View {...controlPresses} style={styles.footer} testID="expandableCardFooter">
    {children}
  </View>
)

const styles = StyleSheet.create({ footer: { padding: 4 } })
