import { StyleSheet, View } from 'react-native'
import { LoadingFooter } from './LoadingFooter'

/** A spinner as high as the section that is loading, so that nothing moves once it has loaded. */
export const LoadingPlace = ({ height }: { readonly height: number }) => (
  <View style={[styles.place, { height }]}>
    <LoadingFooter loading />
  </View>
)

const styles = StyleSheet.create({ place: { justifyContent: 'center' } })
