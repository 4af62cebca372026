import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'

interface Props {
  readonly uppercase?: boolean | undefined
}

export const SectionHeaderTitle = ({ children, uppercase = true }: PropsWithChildren<Props>) => (
  <Text accessibilityRole="header" style={styles.text} testID="sectionHeaderTitle">
    {uppercase && typeof children === 'string' ? children.toUpperCase() : children}
  </Text>
)

const styles = StyleSheet.create({
  text: {
    color: COLORS.MINE_SHAFT,
    fontFamily: FONTS.TITILLIUM_WEB_BOLD,
    fontSize: 16,
    letterSpacing: 1.1,
    lineHeight: 24,
    paddingBottom: 8,
  },
})
