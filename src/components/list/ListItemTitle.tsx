/*
 * Shows a row's main text in the label lettering, with its own colour and wider spacing set after
 * the spread so that they win.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { LETTERING } from '../theme/lettering'

export const ListItemTitle = ({ children }: PropsWithChildren) => (
  <Text style={styles.text} testID="listItemTitle">
    {children}
  </Text>
)

const styles = StyleSheet.create({
  text: {
    ...LETTERING.label,
    color: COLORS.MINE_SHAFT,
    letterSpacing: 1,
  },
})
