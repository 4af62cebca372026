/*
 * Draws the bar below a screen's content, padded at the edges its caller names, with the children
 * in a centred column of limited width.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Edge, SafeAreaView } from 'react-native-safe-area-context'
import { narrowColumn } from '../card/cardColumn'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'
import { columnWidth } from './ScreenColumn'

interface Props {
  readonly edges: Edge[]
  /** Makes the content at most as wide as a phone. */
  readonly narrow?: boolean | undefined
}

export const ScreenFooter = ({ children, edges, narrow }: PropsWithChildren<Props>) => (
  <SafeAreaView edges={edges} style={styles.footer}>
    <View style={styles.shade} />
    <View style={narrow ? narrowColumn : columnWidth}>{children}</View>
  </SafeAreaView>
)

/**
 * Sets both the height and the negative `top` of the shade, so that it ends exactly where the
 * footer begins.
 */
const SHADE_HEIGHT = 2

/**
 * The shade is absolute, so it lies over the content above and adds nothing to the footer's
 * height.
 */
const styles = StyleSheet.create({
  footer: { alignItems: 'center', backgroundColor: COLORS.WHITE, padding: 8 },
  shade: {
    backgroundColor: rgba(COLORS.BLACK, 0.07),
    height: SHADE_HEIGHT,
    left: 0,
    position: 'absolute',
    right: 0,
    top: -SHADE_HEIGHT,
  },
})
