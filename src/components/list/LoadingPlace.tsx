import { StyleSheet, View } from 'react-native'
import { LoadingFooter } from './LoadingFooter'

/** A spinner in place of a section that loads. With the section's height, nothing moves later. */
export const LoadingPlace = ({ height }: { readonly height: number }) => (
  <View style={[styles.place, { height }]}>
    <LoadingFooter loading />
  </View>
)

const styles = StyleSheet.create({ place: { justifyContent: 'center' } })
