import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { draftHeaderStyles } from '@/components/navBar/headerStyles'
import { Text } from '@/components/text/Text'
import { READABLE } from '@/components/theme/readable'
import { clockTime } from '@/util/clockTime'
import { useDraftSeconds } from '../room/draftTimer'

interface Props {
  readonly color: string
  readonly isOnClock: boolean
  readonly isOver: boolean
  /** Whether the draft is paused or the connection is lost. */
  readonly isStopped: boolean
}

/** Such as "1:30"; "-:--" while the clock is stopped, and "" after the deadline. */
export const getClockText = (seconds: number, isStopped: boolean) => {
  if (isStopped) return '-:--'
  return seconds < 0 ? '' : clockTime(seconds)
}

/**
 * Shows the time left for the current pick, nomination or offer. Before the draft, this is the time
 * until it starts; after the draft, the time until the room closes.
 */
export const DraftClock = ({ color, isOnClock, isOver, isStopped }: Props) => (
  <View style={[draftHeaderStyles.clockContainer, styles.clock, { backgroundColor: color }]}>
    <Icon name={ICON_TYPES.COMBINE} size={24} style={draftHeaderStyles.clockIcon} />
    {isOver ? <Text style={[draftHeaderStyles.title, styles.label]}>CLOSES IN</Text> : null}
    <Text accessibilityRole="timer" style={[draftHeaderStyles.subtitle, styles.time]}>
      {getClockText(useDraftSeconds(), isStopped)}
    </Text>
    {isOnClock ? <Text style={[draftHeaderStyles.title, styles.label]}>YOUR PICK</Text> : null}
  </View>
)

const styles = StyleSheet.create({
  clock: { gap: 4, paddingHorizontal: 12 },
  // Digits of equal width keep the text beside the clock in place.
  time: { fontVariant: ['tabular-nums'] },
  label: { color: READABLE.ON_BRIGHT },
})
