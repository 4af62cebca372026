/*
 * Draws a large white spinner inside a view that carries the progressbar role and its label, while
 * the spinner itself is hidden from assistive technology.
 */
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { watchScreenStyles as styles } from './watchScreenStyles'

interface Props {
  readonly style?: StyleProp<ViewStyle>
}

export const WatchLoading = ({ style = styles.activityIndicatorContainer }: Props) => (
  <View accessibilityLabel="Loading" accessibilityRole="progressbar" style={style}>
    <ActivityIndicator aria-hidden color={COLORS.WHITE} size="large" />
  </View>
)
