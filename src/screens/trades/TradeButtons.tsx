import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { CardItem } from '@/components/card/CardItem'

interface TradeButton {
  readonly label: string
  readonly accessibilityHint?: string
  readonly accessibilityLabel: string
  readonly disabled?: boolean
  readonly onPress: () => void
}

/** What can be done with a trade, side by side. */
export const TradeButtons = ({ buttons }: { readonly buttons: readonly TradeButton[] }) => (
  <CardItem padding={0}>
    <View style={styles.row}>
      {buttons.map(({ label, ...button }) => (
        <View key={label} style={styles.button}>
          <Button {...button} tertiary>
            {label}
          </Button>
        </View>
      ))}
    </View>
  </CardItem>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, padding: 16 },
  button: { flex: 1 },
})
