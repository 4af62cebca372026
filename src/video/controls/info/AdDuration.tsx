/*
 * Shows a countdown as a small label, computed anew from the two times on each render. It has no
 * timer of its own, so it moves only when its props change.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { clockTime } from '@/util/clockTime'
import { perfectSize } from '../television/perfectSize'

interface Props {
  readonly adCurrentTime?: number | undefined
  readonly adDuration?: number | undefined
  readonly isForTelevision?: boolean | undefined
}

/** The rest of the ad in minutes and seconds: "Ad : (0:07)". */
export const AdDuration = ({ adCurrentTime = 0, adDuration = 0, isForTelevision }: Props) => {
  // Missing times count as 0. At 23.4 of 30 seconds, 6.6 rounds to 7; a current time of 31 would
  // give -1 and is held at 0.
  const left = Math.max(0, Math.round(adDuration - adCurrentTime))
  return (
    <View style={styles.ground}>
      <Text style={[styles.text, isForTelevision && styles.television]}>
        {`Ad : (${clockTime(left)})`}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  ground: { backgroundColor: THEME_COLORS.BLACK_SCRIM, padding: 4 },
  television: { fontSize: perfectSize(40), lineHeight: perfectSize(52) },
  text: { color: THEME_COLORS.WHITE, fontFamily: THEME_FONTS.QUENTASANS_MEDIUM, fontSize: 14 },
})
