import { memo } from 'react'
import { TradeCard } from '@/components/feedCards/TradeCard'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { COLORS } from '@/components/theme/colors'
import { timeAgo } from '@/util/timeAgo'
import { TradeButtons } from './TradeButtons'
import { TradeComment } from './TradeComment'
import { TradeSides } from './TradeSides'
import type { TradeAnswer } from './tradeAnswers'
import type { ProposedTradeView } from './tradesView'

interface Props {
  readonly hidePlayerRank: boolean
  /** Nobody knows yet whether the team has room for what it would get. */
  readonly isRoomOpen: boolean
  /** Nobody trades in the league any more: offers can only be turned down. */
  readonly isStopped: boolean
  readonly onAnswer: (answer: TradeAnswer | 'counter', trade: ProposedTradeView) => void
  /** The answer that the league is working on. */
  readonly pending: TradeAnswer | null
  readonly trade: ProposedTradeView
}

const WARNING = { color: COLORS.MANGO_TANGO, name: ICON_TYPES.WARNING }

/** An offer that waits for an answer: the user's own, or one to him. */
export const ProposedTrade = memo((props: Props) => {
  const { hidePlayerRank, isStopped, onAnswer, pending, trade } = props
  const { comment, headerText, isToUser, proposedTimestamp, sides } = trade
  const isAnswering = pending === 'accept' || pending === 'reject'
  const buttons = isToUser
    ? [
        {
          accessibilityLabel: 'Reject trade',
          disabled: isAnswering,
          label: 'REJECT',
          onPress: () => onAnswer('reject', trade),
        },
        {
          accessibilityLabel: 'Counter trade',
          disabled: isAnswering || isStopped,
          label: 'COUNTER',
          onPress: () => onAnswer('counter', trade),
        },
        {
          accessibilityLabel: 'Accept Trade',
          disabled: isAnswering || isStopped || props.isRoomOpen,
          label: 'ACCEPT',
          onPress: () => onAnswer('accept', trade),
        },
      ]
    : [
        {
          accessibilityLabel: 'Cancel pending trade',
          disabled: pending === 'cancel',
          label: 'CANCEL',
          onPress: () => onAnswer('cancel', trade),
        },
      ]
  return (
    <TradeCard
      headerIcon={isToUser ? WARNING : undefined}
      headerText={headerText}
      timestamp={timeAgo(proposedTimestamp)}
    >
      <TradeSides hidePlayerRank={hidePlayerRank} sides={sides} />
      {comment ? <TradeComment {...comment} /> : null}
      <TradeButtons buttons={buttons} sides={sides} />
    </TradeCard>
  )
})
