/*
 * Floats an icon button over the lower right corner of the board and passes its press on; the
 * screen decides when it is there, which is while the draft runs and following has stopped.
 */
import { StyleSheet, View } from 'react-native'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'

interface Props {
  readonly onPress: () => void
}

/** Makes the board follow the current pick again. */
export const FollowButton = ({ onPress }: Props) => (
  <View style={styles.corner}>
    <TouchableDebounce
      accessibilityLabel="Follow the draft"
      onPress={onPress}
      style={styles.button}
    >
      <Icon color={COLORS.SCORPION} name={ICON_TYPES.VUZAZAD_LOCATION} size={32} />
    </TouchableDebounce>
  </View>
)

/**
 * Absolute, so the button takes no space from the board and stays in place while the rows scroll
 * beneath it.
 */
const styles = StyleSheet.create({
  corner: { bottom: 24, position: 'absolute', right: 24 },
  button: {
    alignItems: 'center',
    backgroundColor: COLORS.ALABASTER,
    borderRadius: 8,
    boxShadow: `0px 2px 4px ${rgba(COLORS.BLACK, 0.24)}`,
    height: 40,
    justifyContent: 'center',
    width: 40,
  },
})
