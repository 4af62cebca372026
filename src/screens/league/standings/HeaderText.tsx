/*
 * Renders a table heading in small strong letters, cut to one line so that a long title can't make
 * the header taller.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'

export const HeaderText = ({ title }: { readonly title: string }) => (
  <Text numberOfLines={1} style={styles.text}>
    {title}
  </Text>
)

const styles = StyleSheet.create({ text: { ...LETTERING.strongCaption, color: COLORS.SCORPION } })
