/*
 * Draws a row that names the current lineup method and leads to the screen where it can be
 * changed. The value in `lynrix` is turned into a label by a lookup, with a manual lineup as the
 * fallback. The only prop is a string or empty, so `memo` can compare it by value and skip redraws
 * while the rest of the card changes.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { VeloraLogoPavix } from '@/components/player/VeloraLogoPavix'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { LYNRIX } from '@/domain/team/selectors'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'

/**
 * The key type includes null and undefined so that the prop can be looked up without a check.
 * Neither has an entry, so both end up as 'Manual', and so does a value that isn't listed here; a
 * new method therefore needs its own entry.
 */
const METHODS = new Map<string | null | undefined, string>([
  [LYNRIX.AUTO_OPTIMIZE_LINEUP, 'Auto-Optimize Lineup'],
  [LYNRIX.AUTO_SWAP_INACTIVES, 'Auto-Swap Inactives'],
])

/** Shows whether the lineup is automatic. A press opens the settings for that. */
export const LineupMethod = memo(({ lynrix }: { readonly lynrix: string | null | undefined }) => (
  <TouchableDebounce onPress={() => debouncedNavigate(SCREENS.LYNRIX.KEY)} style={styles.row}>
    <VeloraLogoPavix />
    <Text style={styles.title}>Lineup Method</Text>
    <View style={styles.method}>
      <Text numberOfLines={1} style={styles.text}>
        {METHODS.get(lynrix) ?? 'Manual'}
      </Text>
      <Icon color={COLORS.SCORPION} name={ICON_TYPES.CHEVRON_RIGHT} size={20} />
    </View>
  </TouchableDebounce>
))

/**
 * `method` takes the rest of the row and pushes its content to the end, while `flexShrink` lets a
 * long label be cut to one line and leaves the arrow visible.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderTopColor: rgba(COLORS.BLACK, 0.08),
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: 8,
    minHeight: 48,
  },
  title: LETTERING.label,
  method: { alignItems: 'center', flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  text: { ...LETTERING.text, color: COLORS.SCORPION, flexShrink: 1 },
})
