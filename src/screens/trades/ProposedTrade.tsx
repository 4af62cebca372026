/*
 * Draws an open offer with the buttons that fit its direction: reject, counter and accept for an
 * offer to the user, and cancel alone for the user's own. The card holds no state. A press passes
 * the answer and the trade to `onAnswer`, and `pending` then tells which buttons have to be
 * disabled.
 */
import { memo } from 'react'
import { TradeCard } from '@/components/feedCards/TradeCard'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { COLORS } from '@/components/theme/colors'
import { type SentAnswer, type TradeButton, TradeButtons } from './TradeButtons'
import { TradeComment } from './TradeComment'
import { TradeSides } from './TradeSides'
import type { TradeAnswer } from './tradeAnswers'
import type { ProposedTradeView } from './tradesView'

interface Props {
  readonly hidePlayerRank: boolean
  /** The roster is still loading, so it isn't known whether the team has room for the trade. */
  readonly isRosterUnknown: boolean
  /** The league allows no trades now, so offers can only be rejected or cancelled. */
  readonly isStopped: boolean
  readonly onAnswer: (answer: TradeAnswer | 'counter', trade: ProposedTradeView) => void
  /** The answers that are being sent, to this trade or another. */
  readonly pending: readonly SentAnswer[]
  readonly trade: ProposedTradeView
}

/**
 * Created once outside the component, so the card's header gets the same object on each render.
 */
const WARNING = { color: COLORS.MANGO_TANGO, name: ICON_TYPES.WARNING }

/**
 * While one of these is being sent, all three are blocked. A cancellation is left out, since it
 * concerns the user's own offers.
 */
const ANSWERS_TO_OFFERS: readonly SentAnswer['answer'][] = ['accept', 'counter', 'reject']

/** An open offer, by the user or to the user. */
export const ProposedTrade = memo((props: Props) => {
  const { hidePlayerRank, isStopped, onAnswer, pending, trade } = props
  const { comment, headerText, isToUser, proposedTimestamp, sides } = trade
  // Counts the cancellation of any trade, so the user's other offers can't be cancelled until it
  // has ended.
  const isCancelling = pending.some(({ answer }) => answer === 'cancel')
  // While offer 1 is being rejected, for example, the three buttons of offer 2 are disabled as
  // well.
  const isAnswering = pending.some(({ answer }) => ANSWERS_TO_OFFERS.includes(answer))
  // The conditions grow from left to right: reject needs only that no answer is on its way,
  // counter also needs open trading, and accept needs a known roster on top of that.
  const buttons: readonly TradeButton[] = isToUser
    ? [
        {
          answer: 'reject',
          accessibilityLabel: 'Reject trade',
          disabled: isAnswering,
          label: 'REJECT',
          onPress: () => onAnswer('reject', trade),
        },
        {
          answer: 'counter',
          accessibilityLabel: 'Counter trade',
          disabled: isAnswering || isStopped,
          label: 'COUNTER',
          onPress: () => onAnswer('counter', trade),
        },
        {
          answer: 'accept',
          accessibilityLabel: 'Accept Trade',
          disabled: isAnswering || isStopped || props.isRosterUnknown,
          label: 'ACCEPT',
          onPress: () => onAnswer('accept', trade),
        },
      ]
    : [
        {
          answer: 'cancel',
          accessibilityLabel: 'Cancel pending trade',
          disabled: isCancelling,
          label: 'CANCEL',
          onPress: () => onAnswer('cancel', trade),
        },
      ]
  return (
    <TradeCard
      headerIcon={isToUser ? WARNING : undefined}
      headerText={headerText}
      timestamp={proposedTimestamp}
    >
      <TradeSides hidePlayerRank={hidePlayerRank} sides={sides} />
      {comment ? <TradeComment {...comment} /> : null}
      <TradeButtons {...{ buttons, pending, trade }} />
    </TradeCard>
  )
})
