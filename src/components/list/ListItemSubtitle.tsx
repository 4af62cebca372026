import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'

const capitalizeWords = (text: string) =>
  text
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ')

interface Props {
  /** "SEASON budget" shows as "Season Budget". */
  readonly capitalize?: boolean | undefined
}

export const ListItemSubtitle = ({ capitalize, children }: PropsWithChildren<Props>) => (
  <Text style={styles.text} testID="listItemSubtitle">
    {capitalize && typeof children === 'string' ? capitalizeWords(children) : children}
  </Text>
)

const styles = StyleSheet.create({
  text: {
    color: COLORS.SCORPION,
    fontFamily: FONTS.TITILLIUM_WEB_REGULAR,
    fontSize: 12,
    letterSpacing: 0.4,
    lineHeight: 16,
  },
})
