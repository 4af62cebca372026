/*
 * Fills the space it is given with black and centres the spinner there, whose white would not show
 * on a light ground.
 */
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { Loader } from './Loader'

/** Shown until the player's code has loaded. */
export const PlayerLoading = () => (
  <View style={styles.loading}>
    <Loader />
  </View>
)

const styles = StyleSheet.create({
  loading: {
    alignItems: 'center',
    backgroundColor: COLORS.BLACK,
    flex: 1,
    justifyContent: 'center',
  },
})
