/*
 * Offers a fixed raise on the highest offer with one press per button, and disables the raises
 * that `canRaise` refuses.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { canRaise, QUICK_RAISES, type Sale } from './offers'

interface Props {
  readonly onOffer: (amount: number) => void
  readonly sale: Sale
}

/**
 * `onOffer` gets the new total: with an offer of 12, the button for 5 dollars passes 17.
 */
export const QuickOffers = ({ onOffer, sale }: Props) => (
  <View style={styles.row}>
    {QUICK_RAISES.map((raise) => (
      <View key={raise} style={styles.button}>
        <Button
          accessibilityLabel={`offer ${raise} dollars`}
          disabled={!canRaise(sale, raise)}
          onPress={() => onOffer(sale.currentOffer + raise)}
          text
        >
          {`+ $${raise}`}
        </Button>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  button: { width: 80 },
  row: { flexDirection: 'row', gap: 8 },
})
