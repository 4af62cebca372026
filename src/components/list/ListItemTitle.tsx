import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'

export const ListItemTitle = ({ children }: PropsWithChildren) => (
  <Text style={styles.text} testID="listItemTitle">
    {children}
  </Text>
)

const styles = StyleSheet.create({
  text: {
    color: COLORS.MINE_SHAFT,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 14,
    letterSpacing: 1,
    lineHeight: 24,
  },
})
