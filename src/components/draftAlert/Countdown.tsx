import { StyleSheet } from 'react-native'
import { useNow } from '@/navigation/useNow'
import { clockTime } from '@/util/clockTime'
import { SECOND } from '@/util/durations'
import { Text } from '../text/Text'
import { LETTERING } from '../theme/lettering'
import { READABLE } from '../theme/readable'

/** "Draft starts in 01:05"; hours count as minutes. A date that can't be read is past. */
export const draftTimeText = (draftDate: string, now: number) => {
  const seconds = (Date.parse(draftDate) - now) / 1000
  return seconds >= 1 ? `Draft starts in ${clockTime(seconds).padStart(5, '0')}` : 'Now Drafting'
}

/** How long it is until a league drafts. */
export const Countdown = ({ draftDate }: { readonly draftDate: string }) => (
  <Text style={styles.countdown}>{draftTimeText(draftDate, useNow(SECOND))}</Text>
)

const styles = StyleSheet.create({
  countdown: { ...LETTERING.label, color: READABLE.ON_BRIGHT },
})
