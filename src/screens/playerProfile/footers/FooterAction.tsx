/*
 * Supplies the parts from which the footers of a profile are built: the bar, a captioned button
 * and a thin line between buttons. Actions share the bar's width equally, however many there are.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { useStandingFoot } from '@/components/scroll/standingFoot'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { shadow } from '@/components/theme/shadow'
import { CARD_MARGIN, FOOTER_HEIGHT } from '../profileLayout'

/** The bar at the bottom of a profile. */
export const FooterBar = ({ children }: PropsWithChildren) => {
  // The sum reaches from the bottom of the card's margin to the top of the bar, since the card
  // ends `CARD_MARGIN` above the edge of its container.
  useStandingFoot(FOOTER_HEIGHT + CARD_MARGIN)
  return <View style={styles.bar}>{children}</View>
}

/** A button of the bar, with a caption below. */
export const FooterAction = ({
  caption,
  children,
}: PropsWithChildren<{ readonly caption: string }>) => (
  <View style={styles.action}>
    <View style={styles.button}>{children}</View>
    <Text numberOfLines={1} style={styles.caption}>
      {caption}
    </Text>
  </View>
)

export const FooterSeparator = () => <View style={styles.separator} />

/**
 * The shadow's negative offset throws it upwards, onto the content above the bar. Buttons differ
 * in height, so each sits centred in a box of fixed height; without it, the captions wouldn't line
 * up.
 */
const styles = StyleSheet.create({
  bar: {
    ...shadow({ offset: { height: -2, width: 0 }, opacity: 0.08, radius: 2 }),
    alignItems: 'center',
    backgroundColor: COLORS.ALABASTER,
    flexDirection: 'row',
    height: FOOTER_HEIGHT,
  },
  action: { alignItems: 'center', flex: 1 },
  // The height of the tallest button.
  button: { alignItems: 'center', height: 44, justifyContent: 'center' },
  caption: {
    ...LETTERING.finePrint,
    color: COLORS.SCORPION,
    fontFamily: LETTERING.strongCaption.fontFamily,
    textAlign: 'center',
  },
  separator: { backgroundColor: rgba(COLORS.BLACK, 0.08), height: 32, width: 1 },
})
