/*
 * Renders a row of filter buttons, one per option, and reports the value of the pressed one
 * without storing it.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'

interface Props<Value> {
  readonly onPress: (value: Value) => void
  readonly options: readonly {
    readonly label: string
    /** Label for screen readers. */
    readonly name: string
    /**
     * Doubles as the React key, so values must be unique within the options.
     */
    readonly value: Value
  }[]
  /**
   * The option equal to this gets `reverse`; a value that matches none leaves every button
   * unmarked.
   */
  readonly selected: Value
}

/** Buttons to choose one of several views. */
export const Choice = <Value extends string>({ onPress, options, selected }: Props<Value>) => (
  <View style={styles.row}>
    {options.map(({ label, name, value }) => (
      <Button
        accessibilityLabel={name}
        filter
        key={value}
        onPress={() => onPress(value)}
        reverse={value === selected}
      >
        {label}
      </Button>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, justifyContent: 'center', padding: 8 },
})
