/*
 * Draws the fairness of a trade in three ways from one signed value: the needle of the gauge, a
 * number from 0 to 100, and a sentence. The number drops the sign, so -0.35 and 0.35 both show 35,
 * and only the needle and the sentence tell which side gains. The captions at the ends of the
 * gauge must agree with the needle, which leans left below 0, towards the user's side.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { getFairnessLabel } from './fairnessLabel'
import { TradeGauge } from './TradeGauge'

/**
 * Taken from the label function, so the props follow any change to what the sentence needs.
 */
type Props = Parameters<typeof getFairnessLabel>[0]

/** The fairness of the trade, on a gauge, as a number and in words. */
export const TradeFairness = ({ playerName, value }: Props) => (
  <View style={styles.block}>
    <TradeGauge value={value} />
    <Text style={styles.number}>{Math.round(Math.abs(value) * 100)}</Text>
    <Text style={styles.sentence}>{getFairnessLabel({ playerName, value })}</Text>
    <View style={[styles.mark, styles.neutral]}>
      <Text style={styles.figure}>0</Text>
      <Text style={styles.caption}>Neutral trade</Text>
    </View>
    <View style={[styles.mark, styles.toUser]}>
      <Text style={styles.figure}>100</Text>
      <Text style={styles.caption}>Value to you</Text>
    </View>
    <View style={[styles.mark, styles.toOther]}>
      <Text style={styles.figure}>100</Text>
      <Text style={styles.caption}>Value to them</Text>
    </View>
  </View>
)

/**
 * The marks are positioned absolutely and add no height to the block. Its top padding of 40 keeps
 * the gauge below the neutral mark, and its minimum height of 260 leaves 40 for the marks that
 * start at 220.
 */
const styles = StyleSheet.create({
  block: {
    alignSelf: 'center',
    marginBottom: 24,
    marginTop: 16,
    maxWidth: 320,
    minHeight: 260,
    paddingTop: 40,
    width: '100%',
  },
  // The number is inside the arc of the gauge.
  number: {
    color: COLORS.BLACK,
    fontFamily: FONTS.QUENTADISPLAYC_BLACK_ITALIC,
    fontSize: 80,
    lineHeight: 80,
    marginTop: -98,
    textAlign: 'center',
  },
  sentence: {
    ...LETTERING.lead,
    color: COLORS.BLACK,
    paddingHorizontal: 80,
    textAlign: 'center',
  },
  mark: { position: 'absolute' },
  neutral: { alignItems: 'center', left: 0, right: 0, top: 0 },
  toUser: { alignItems: 'flex-start', left: 0, top: 220 },
  toOther: { alignItems: 'flex-end', right: 0, top: 220 },
  figure: { color: COLORS.BLACK, fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, fontSize: 24 },
  caption: { ...LETTERING.caption, color: COLORS.BLACK },
})
