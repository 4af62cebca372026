import { Animated, View, type ViewProps } from 'react-native'

interface Props extends ViewProps {
  /** 0 when others lie over it. */
  readonly activityState: number
}

// It keeps its layout. The package takes covered screens out of the page, and on their return they
// have to measure themselves anew, before the user's eyes.
const COVERED: object = { contentVisibility: 'hidden' }

const StackedScreen = ({ activityState, style, ...card }: Props) => (
  <View {...card} style={[style, activityState === 0 && COVERED]} />
)

/**
 * The screens of a stack, as the navigation asks for them. The build puts this in the place of the
 * package for screens, of which a browser needs nothing else.
 */
export const Screen = Animated.createAnimatedComponent(StackedScreen)

export const ScreenContainer = View
