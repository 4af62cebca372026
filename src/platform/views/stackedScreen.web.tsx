import { Animated, View, type ViewProps } from 'react-native'

interface Props extends ViewProps {
  /** 0 if other screens cover this one. */
  readonly activityState: number
}

// Keeps the layout of covered screens. `react-native-screens` uses `display: none`, which would let
// users see a screen measure itself again when they return to it.
const COVERED: object = { contentVisibility: 'hidden' }

const StackedScreen = ({ activityState, style, ...card }: Props) => (
  <View {...card} style={[style, activityState === 0 && COVERED]} />
)

/**
 * Replaces the package `react-native-screens` in the browser build, which needs nothing else of it.
 */
export const Screen = Animated.createAnimatedComponent(StackedScreen)

export const ScreenContainer = View

/** Makes the bottom tabs use `Screen`, so that the browser doesn't draw covered tabs. */
export const screensEnabled = () => true
