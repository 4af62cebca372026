/*
 * Draws a tinted row with a warning icon and a fixed text, which the editor puts above the cards
 * for those who can edit.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'

/** Tells commissioners that new scoring also counts for decided matchups. */
export const ScoringWarning = () => (
  <View style={styles.warning}>
    <Icon color={COLORS.TRINIDAD} name={ICON_TYPES.WARNING} size={24} />
    <Text style={styles.text}>
      Editing scoring in-season re-calculates previous matchups changing outcomes and standings.
    </Text>
  </View>
)

/**
 * `flex: 1` gives the text the width that the icon leaves, so that it wraps inside the row.
 */
const styles = StyleSheet.create({
  warning: {
    alignItems: 'center',
    backgroundColor: COLORS.TIMBERWOLF,
    borderRadius: 8,
    flexDirection: 'row',
    gap: 8,
    padding: 16,
  },
  text: { ...LETTERING.text, flex: 1 },
})
