/*
 * Draws the button that stands in for a move or trade that isn't possible, and explains the
 * refusal in a dialog. A key into one table picks the title, the icon and the usual message, and a
 * caller can pass a more exact message instead. The add and trade variants read that message from
 * the store with a selector, so it follows the state.
 */
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { getLeagueSettings } from '@/domain/league/selectors'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { getTradingStopNow, isBeforeSeason } from '@/domain/trade/tradingStop'
import { CLAIM_TOO_LATE } from '@/domain/waiver/claimWeek'
import { showDialog } from '@/platform/views/dialog'
import type { RootState } from '@/store/types'
import { TouchableDebounce } from '../button/TouchableDebounce'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { COLORS } from '../theme/colors'

/**
 * The keys are also the type of `barred`, so a new entry is at once a valid value for the button.
 */
const REASONS = {
  LOCKED: {
    title: 'Locked',
    icon: ICON_TYPES.LOCK_LOCKED,
    message: 'This player is locked for the rest of the week. Try again next week.',
  },
  NO_ADDS: {
    title: 'Can’t Add',
    icon: ICON_TYPES.VUZAZAD_ADD,
    message: 'You can’t add players in this league right now.',
  },
  NO_CLAIMS: { title: 'Can’t Claim', icon: ICON_TYPES.VUZAZAD_ADD, message: CLAIM_TOO_LATE },
  NO_TRADES: {
    title: 'No Trades',
    icon: ICON_TYPES.SWAP,
    message: 'This league isn’t trading right now.',
  },
  NO_MANAGER: {
    title: 'No Trades',
    icon: ICON_TYPES.SWAP,
    message: 'This player’s team has no manager who could answer an offer.',
  },
  NO_PLACE: {
    title: 'No Room',
    icon: ICON_TYPES.PLAYER_MULTI_FILL,
    message: 'Your roster has no room for another player at this position.',
  },
} as const

interface Props {
  readonly barred: keyof typeof REASONS
  /** Replaces the usual message. */
  readonly reason?: string | undefined
  readonly small?: boolean | undefined
}

/** A button for a move that isn't possible now. A press shows the reason. */
export const BarredMove = ({ barred, reason, small }: Props) => {
  const { icon, title } = REASONS[barred]
  // Only null and undefined fall back to the table, so an empty `reason` would be shown as it is.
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

/**
 * Undefined lets the table's message through: "predraft" gives the text about the draft,
 * "postdraft" gives "You can’t add players in this league right now."
 */
const getAddingStop = ({ leagueState, selectedState }: RootState) => {
  const leagueId = getSelectedLeagueId(selectedState)
  const isEarly = isBeforeSeason(getLeagueSettings({ leagueId, leagueState }) ?? {})
  return isEarly ? 'You can add players after your league’s draft.' : undefined
}

/** The add button while nobody can add players. */
export const BarredAddition = () => (
  <BarredMove barred="NO_ADDS" reason={useSelector(getAddingStop)} />
)

/** The trade button while the league doesn't allow trades. */
export const BarredTrade = () => (
  <BarredMove barred="NO_TRADES" reason={useSelector(getTradingStopNow)} />
)

/**
 * `small` comes later in the style array, so its 32 by 32 replaces the 40 by 40 of `box`.
 */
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
