/*
 * Shows the time left until a draft, worked out anew by `useTimedText` with an interval of one
 * second.
 */
import { StyleSheet } from 'react-native'
import { useTimedText } from '@/loading/useTimedText'
import { clockTime } from '@/util/clockTime'
import { SECOND } from '@/util/durations'
import { Text } from '../text/Text'
import { LETTERING } from '../theme/lettering'
import { READABLE } from '../theme/readable'

/** Such as "Draft starts in 01:05"; an hour is "60:00". An invalid date counts as past. */
export const draftTimeText = (draftDate: string, now: number) => {
  // Can be a fraction or NaN. Half a second left already reads "Now Drafting", and NaN fails the
  // comparison too. For 65 seconds, "1:05" is padded to "01:05".
  const seconds = (Date.parse(draftDate) - now) / 1000
  return seconds >= 1 ? `Draft starts in ${clockTime(seconds).padStart(5, '0')}` : 'Now Drafting'
}

export const Countdown = ({ draftDate }: { readonly draftDate: string }) => (
  <Text style={styles.countdown}>
    {useTimedText(SECOND, (now) => draftTimeText(draftDate, now))}
  </Text>
)

const styles = StyleSheet.create({
  countdown: { ...LETTERING.label, color: READABLE.ON_BRIGHT },
})
