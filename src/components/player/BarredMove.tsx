import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { getTradingStopNow } from '@/domain/trade/tradingStop'
import { showDialog } from '@/platform/views/dialog'
import { TouchableDebounce } from '../button/TouchableDebounce'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { COLORS } from '../theme/colors'

const REASONS = {
  LOCKED: {
    title: 'Locked',
    icon: ICON_TYPES.LOCK_LOCKED,
    message:
      'This player is locked for this week and can change teams again when the next one begins.',
  },
  NO_TRADES: {
    title: 'No Trades',
    icon: ICON_TYPES.SWAP,
    message: 'Nobody can trade now.',
  },
  NO_PLACE: {
    title: 'No Place',
    icon: ICON_TYPES.PLAYER_MULTI_FILL,
    message: 'Your roster has no place left for another player of this position.',
  },
} as const

interface Props {
  readonly barred: keyof typeof REASONS
  /** In place of the usual one, where more is known. */
  readonly reason?: string | undefined
  readonly small?: boolean | undefined
}

/** What can't be done with a player just now; a tap tells why. */
export const BarredMove = ({ barred, reason, small }: Props) => {
  const { icon, title } = REASONS[barred]
  const message = reason ?? REASONS[barred].message
  return (
    <TouchableDebounce
      accessibilityHint={message}
      accessibilityLabel={title}
      accessibilityRole="button"
      onPress={() => showDialog({ title, message })}
      style={[styles.box, small && styles.small]}
    >
      <Icon color={COLORS.SCORPION} name={icon} size={20} />
    </TouchableDebounce>
  )
}

/** A trade, where the league lets nobody trade: its own reason is told. */
export const BarredTrade = () => (
  <BarredMove barred="NO_TRADES" reason={useSelector(getTradingStopNow)} />
)

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: COLORS.MERCURY,
    borderRadius: 8,
    height: 40,
    justifyContent: 'center',
    width: 40,
  },
  small: { height: 32, width: 32 },
})
