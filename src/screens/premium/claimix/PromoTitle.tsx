/*
 * Draws a dark title bar with the logo and, if there is a handler, a button that folds the card.
 * It keeps no state: the parent owns `isCollapsed` and changes it in `onToggle`.
 */
import { StyleSheet, View } from 'react-native'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { COLORS } from '@/components/theme/colors'
import { fingertip } from '@/platform/views/fingertip'
import { VeloraLogoText } from './VeloraLogoText'

interface Props {
  readonly isCollapsed: boolean
  /** `undefined` while the card has no players to hide. */
  readonly onToggle: (() => void) | undefined
}

/**
 * The icon consists of bars that lie on each other in the button's centre. The flat one alone is a
 * minus; while the card is collapsed, the same bar turned by 90 degrees is added and makes it a
 * plus.
 */
export const PromoTitle = ({ isCollapsed, onToggle }: Props) => (
  <View style={styles.bar}>
    <VeloraLogoText width={80} />
    {onToggle ? (
      <TouchableDebounce
        accessibilityLabel={isCollapsed ? 'Expand' : 'Collapse'}
        aria-expanded={!isCollapsed}
        {...fingertip(styles.toggle)}
        onPress={onToggle}
        style={styles.toggle}
      >
        <View style={styles.line} />
        {isCollapsed ? <View style={[styles.line, styles.upright]} /> : null}
      </TouchableDebounce>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  bar: {
    backgroundColor: COLORS.MIDNIGHT,
    justifyContent: 'center',
    minHeight: 32,
    paddingLeft: 16,
    paddingVertical: 8,
    // The button's touch area extends over the first row.
    zIndex: 1,
  },
  toggle: {
    alignItems: 'center',
    height: 32,
    justifyContent: 'center',
    position: 'absolute',
    right: 0,
    top: 0,
    width: 32,
  },
  line: { backgroundColor: COLORS.WHITE, height: 1.6, position: 'absolute', width: 12 },
  upright: { transform: [{ rotate: '90deg' }] },
})
