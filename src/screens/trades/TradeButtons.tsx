import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { ConcernedContext, namedGroup } from '@/components/button/concernedButtons'
import { CardItem } from '@/components/card/CardItem'
import type { TradeSide } from './tradesView'

interface TradeButton {
  readonly label: string
  readonly accessibilityHint?: string
  readonly accessibilityLabel: string
  readonly disabled?: boolean
  readonly onPress: () => void
}

interface Props {
  readonly buttons: readonly TradeButton[]
  readonly sides: readonly TradeSide[]
}

export const TradeButtons = ({ buttons, sides }: Props) => {
  const teams = sides.map(({ teamName }) => teamName).join(', ')
  return (
    <CardItem padding={0}>
      <View {...namedGroup(teams)} style={styles.row}>
        <ConcernedContext value={teams}>
          {buttons.map(({ label, ...button }) => (
            <View key={label} style={styles.button}>
              <Button {...button} tertiary>
                {label}
              </Button>
            </View>
          ))}
        </ConcernedContext>
      </View>
    </CardItem>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, padding: 16 },
  button: { flex: 1 },
})
