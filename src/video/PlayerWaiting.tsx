import { StyleSheet, View } from 'react-native'
import { Loader } from './Loader'

/** Stands in the window until the player's code is there. */
export const PlayerWaiting = () => (
  <View style={styles.waiting}>
    <Loader />
  </View>
)

const styles = StyleSheet.create({
  waiting: { alignItems: 'center', flex: 1, justifyContent: 'center' },
})
