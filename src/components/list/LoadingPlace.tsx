import { StyleSheet, View } from 'react-native'
import { LoadingFooter } from './LoadingFooter'

interface Props {
  readonly height: number
  /** False if nothing has come. The place stays, without its spinner. */
  readonly loading?: boolean
}

/** A spinner as high as the section that is loading, so that nothing moves once it has loaded. */
export const LoadingPlace = ({ height, loading = true }: Props) => (
  <View style={[styles.place, { height }]}>
    <LoadingFooter loading={loading} />
  </View>
)

const styles = StyleSheet.create({ place: { justifyContent: 'center' } })
