/*
 * Wraps the shared button in a fixed width and marks the chosen one by reversing it; the selection
 * itself belongs to the parent.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'

interface Props {
  readonly accessibilityLabel: string
  readonly selected: boolean
  readonly onPress: () => void
}

/** One of the buttons that choose what a card shows. */
export const Filter = ({
  accessibilityLabel,
  children,
  onPress,
  selected,
}: PropsWithChildren<Props>) => (
  <View style={filterStyles.container}>
    <Button
      accessibilityLabel={`${accessibilityLabel} filter`}
      filter
      onPress={onPress}
      reverse={selected}
    >
      {children}
    </Button>
  </View>
)

/**
 * The fixed width keeps neighbouring filters equal, however long their words are.
 */
const filterStyles = StyleSheet.create({ container: { alignSelf: 'center', width: 104 } })
