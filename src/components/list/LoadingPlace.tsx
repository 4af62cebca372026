import { StyleSheet, View } from 'react-native'
import { LoadingFooter } from './LoadingFooter'

interface Props {
  readonly height: number
  /** Whether the section is still loading. If not, its place stays, without the spinner. */
  readonly loading?: boolean
}

/** A spinner as high as the section that is loading, so that nothing moves once it has loaded. */
export const LoadingPlace = ({ height, loading = true }: Props) => (
  <View style={[styles.place, { height }]}>
    <LoadingFooter loading={loading} />
  </View>
)

const styles = StyleSheet.create({ place: { justifyContent: 'center' } })
