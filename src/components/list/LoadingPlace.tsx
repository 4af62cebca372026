import { StyleSheet, View } from 'react-native'
import { LoadingFooter } from './LoadingFooter'

/** Keeps a section's place while it loads, so that nothing moves when it comes. */
export const LoadingPlace = ({ height }: { readonly height: number }) => (
  <View style={[styles.place, { height }]}>
    <LoadingFooter loading />
  </View>
)

const styles = StyleSheet.create({ place: { justifyContent: 'center' } })
