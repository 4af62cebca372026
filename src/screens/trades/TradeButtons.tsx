/*
 * Draws the row of answer buttons on a trade's card. The caller chooses the buttons and says when
 * they are disabled, and the loading state is added here by matching `pending` with the trade and
 * the answer.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { ConcernedContext, namedGroup } from '@/components/button/concernedButtons'
import { CardItem } from '@/components/card/CardItem'
import type { TradeAnswer } from './tradeAnswers'
import type { TradeSide } from './tradesView'

/** An answer that is on its way to the league. */
export interface SentAnswer {
  readonly answer: TradeAnswer | 'counter'
  readonly tradeId: string
}

/**
 * `label` also serves as the React key, so it must be unique within a row.
 */
export interface TradeButton extends Pick<SentAnswer, 'answer'> {
  readonly label: string
  readonly accessibilityHint?: string
  readonly accessibilityLabel: string
  readonly disabled?: boolean
  readonly onPress: () => void
}

interface Props {
  readonly buttons: readonly TradeButton[]
  readonly pending: readonly SentAnswer[]
  readonly trade: { readonly sides: readonly TradeSide[]; readonly tradeId: string }
}

export const TradeButtons = ({ buttons, pending, trade }: Props) => {
  // `pending` covers other trades too. Without this filter, rejecting one offer would show the
  // reject buttons of all offers as loading.
  const sent = pending.filter(({ tradeId }) => tradeId === trade.tradeId)
  // The same labels recur on other cards, so the team names, such as "Owls, Bears", go along to
  // tell which trade the buttons concern.
  const teams = trade.sides.map(({ teamName }) => teamName).join(', ')
  return (
    <CardItem padding={0}>
      <View {...namedGroup(teams)} style={styles.row}>
        <ConcernedContext value={teams}>
          {buttons.map(({ answer, label, ...button }) => (
            <View key={label} style={styles.button}>
              <Button {...button} loading={sent.some((one) => one.answer === answer)} tertiary>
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
