/*
 * Draws the card of a trade that has been accepted but may still be under review. The icon, the
 * review text and the buttons are each worked out from the trade's own flags, so the card holds no
 * state. A press goes to `onAnswer` together with the trade, and the answer comes back through
 * `pending`, which keeps its button disabled while it is being sent.
 */
import { addDays } from 'date-fns/addDays'
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { CardItem } from '@/components/card/CardItem'
import { TradeCard } from '@/components/feedCards/TradeCard'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { tradeReview } from '@/domain/constants'
import { parseDayOrMoment } from '@/util/dateOptions'
import { formattedDate } from '@/util/dates'
import { type SentAnswer, type TradeButton, TradeButtons } from './TradeButtons'
import { TradeSides } from './TradeSides'
import type { TradeAnswer } from './tradeAnswers'
import type { AcceptedTradeView } from './tradesView'

interface Props {
  readonly hidePlayerRank: boolean
  readonly onAnswer: (answer: TradeAnswer, trade: AcceptedTradeView) => void
  /** The answers that are being sent, to this trade or another. */
  readonly pending: readonly SentAnswer[]
  readonly trade: AcceptedTradeView
}

/**
 * Being a party wins over `needsUser`: a trade with both flags gets the check mark and not the
 * warning. With neither flag, the card is given no icon.
 */
const iconOf = ({ isParty, needsUser }: AcceptedTradeView) => {
  if (isParty) return { color: COLORS.JADE, name: ICON_TYPES.CHECK_SIMPLE }
  return needsUser ? { color: COLORS.MANGO_TANGO, name: ICON_TYPES.WARNING } : undefined
}

/** The day after `reviewEndDate`, which is a date with or without a time. */
const dayOfTrade = (reviewEndDate: string) => {
  // A last review day of 2025-10-03 gives "Saturday, Oct 4". If the parser returns nothing, the
  // result is an empty string.
  const lastDay = parseDayOrMoment(reviewEndDate)
  return lastDay ? formattedDate(addDays(lastDay, 1), 'EEEE, MMM d') : ''
}

type Review = Pick<AcceptedTradeView, 'isManager' | 'isParty' | 'reviewEndDate' | 'reviewType'>

/** When the trade takes effect, and whose approval it still needs. */
const reviewText = ({ isManager, isParty, reviewEndDate, reviewType }: Review) => {
  const date = dayOfTrade(reviewEndDate)
  if (reviewType === tradeReview.commish) {
    return isManager
      ? `This trade will process ${date}`
      : `Waiting on commissioner approval\nProcesses ${date}`
  }
  // Under any review type other than the commissioner's and the league's, the text is empty, and
  // the card then leaves out the whole text row.
  if (reviewType !== tradeReview.league) return ''
  return isParty ? `Pending league vote - ${date}` : `This trade will process ${date}`
}

/** A trade that both teams have accepted and the league can still reject. */
export const AcceptedTrade = memo(({ hidePlayerRank, onAnswer, pending, trade }: Props) => {
  const { canReview, canVote, hasVoted } = trade
  // Compares the kind of answer and not the trade. While a veto of one trade is being sent, the
  // veto buttons of the other trades are disabled too, but the approve buttons aren't.
  const isPending = (kind: TradeAnswer) => pending.some(({ answer }) => answer === kind)
  // Both rows of buttons are built on each render, but this one is shown only with `canReview` and
  // the next only with `canVote`. The flags are checked separately, so a trade with both gets two
  // rows.
  const reviewing: readonly TradeButton[] = [
    {
      answer: 'veto',
      accessibilityLabel: 'Veto',
      disabled: isPending('veto'),
      label: 'VETO',
      onPress: () => onAnswer('veto', trade),
    },
    {
      answer: 'approve',
      accessibilityLabel: 'Approve',
      disabled: isPending('approve'),
      label: 'APPROVE',
      onPress: () => onAnswer('approve', trade),
    },
  ]
  // A vote can't be cast twice or taken back here: `hasVoted` keeps the button disabled after the
  // request has ended, and the label then says what the user did.
  const voting: readonly TradeButton[] = [
    {
      answer: 'vote',
      accessibilityHint: 'You can vote against a trade',
      accessibilityLabel: 'Trade Voting',
      disabled: hasVoted || isPending('vote'),
      label: hasVoted ? 'YOU VOTED AGAINST' : 'VOTE AGAINST',
      onPress: () => onAnswer('vote', trade),
    },
  ]
  const text = reviewText(trade)
  return (
    <TradeCard
      headerIcon={iconOf(trade)}
      headerText={trade.headerText}
      timestamp={trade.proposedTimestamp}
    >
      <TradeSides hidePlayerRank={hidePlayerRank} sides={trade.sides} />
      {text ? (
        <CardItem padding={16}>
          <Text style={styles.review}>{text}</Text>
        </CardItem>
      ) : null}
      {canReview ? <TradeButtons {...{ pending, trade }} buttons={reviewing} /> : null}
      {canVote ? <TradeButtons {...{ pending, trade }} buttons={voting} /> : null}
    </TradeCard>
  )
})

const styles = StyleSheet.create({
  review: { ...LETTERING.text, color: COLORS.SCORPION, textAlign: 'center' },
})
