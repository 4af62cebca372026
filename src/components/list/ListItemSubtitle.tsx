/*
 * Shows a row's smaller text, with a capital on each word if asked.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { LETTERING } from '../theme/lettering'

/**
 * Only spaces separate words, so "add-drop" becomes "Add-drop".
 */
const capitalizeWords = (text: string) =>
  text
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ')

interface Props {
  /** "SEASON budget" shows as "Season Budget". */
  readonly capitalize?: boolean | undefined
}

/**
 * Only a single string is changed. Text mixed with values or elements arrives as an array and is
 * shown as it is.
 */
export const ListItemSubtitle = ({ capitalize, children }: PropsWithChildren<Props>) => (
  <Text sentences style={styles.text} testID="listItemSubtitle">
    {capitalize && typeof children === 'string' ? capitalizeWords(children) : children}
  </Text>
)

const styles = StyleSheet.create({
  text: {
    ...LETTERING.caption,
    color: COLORS.SCORPION,
    letterSpacing: 0.4,
  },
})
