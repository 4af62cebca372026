import type { PropsWithChildren } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { pressArea } from '@/components/button/pressArea'

interface Props {
  readonly onPress: () => void
}

/** A row with a checkbox or radio button. A tap anywhere on the row changes it. */
export const ChoiceRow = ({ children, onPress }: PropsWithChildren<Props>) => (
  <Pressable {...pressArea} onPress={onPress} style={styles.row}>
    {children}
  </Pressable>
)

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 16,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
})
