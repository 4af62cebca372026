/*
 * Writes the position and the length as one text, taking the position from the scrubber's context
 * during a drag and from the props otherwise.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { type MidrollSlot, toDisplayCurrentTime } from '../../framework/displayTime'
import { CONTROLS_CURRENT_TIME } from '../../framework/testIds'
import { momentToFormatted } from '../info/timeToFormatted'
import { getDisplayDuration } from '../scrubber/displayBar'
import { useDuration } from '../styles/scrubTime'

interface Props {
  readonly currentTime: number
  readonly duration: number
  readonly midrollSlots: readonly MidrollSlot[] | undefined
}

/**
 * The current time and the length, without ads. While the scrubber is dragged, the time at its
 * thumb replaces the current one.
 */
export const PlayTime = ({ currentTime, duration, midrollSlots }: Props) => {
  const { scrubbingTime } = useDuration()
  // `??` matters here: a drag to the very start gives 0, which must be shown and not replaced by
  // the current time. The dragged time is used as it is, without the conversion for midrolls.
  const times = [
    scrubbingTime ?? toDisplayCurrentTime({ currentTime, midrollSlots }),
    getDisplayDuration(duration, midrollSlots),
  ]
  return (
    <Text style={styles.time} testID={CONTROLS_CURRENT_TIME}>
      {times.map(momentToFormatted).join(' / ')}
    </Text>
  )
}

/**
 * Digits of equal width keep the text from shifting as the time runs.
 */
const styles = StyleSheet.create({
  time: {
    color: THEME_COLORS.WHITE,
    fontFamily: THEME_FONTS.QUENTASANS_MEDIUM,
    fontSize: 14,
    fontVariant: ['tabular-nums'],
  },
})
