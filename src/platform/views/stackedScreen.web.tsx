import { Animated, View, type ViewProps } from 'react-native'

interface Props extends ViewProps {
  /** 0 if other screens cover this one. */
  readonly activityState: number
}

// Keeps the layout of covered screens. The original package removes them from the page, and users
// would see them measure themselves again when they return.
const COVERED: object = { contentVisibility: 'hidden' }

const StackedScreen = ({ activityState, style, ...card }: Props) => (
  <View {...card} style={[style, activityState === 0 && COVERED]} />
)

/**
 * Replaces the package `react-native-screens` in the browser build, which needs nothing else of it.
 */
export const Screen = Animated.createAnimatedComponent(StackedScreen)

export const ScreenContainer = View

/** Without it, the bottom tabs don't use `Screen`, and the browser draws all covered tabs. */
export const screensEnabled = () => true
