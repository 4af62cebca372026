import { Component } from 'react'
import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import { hasNativeDriver } from '@/platform/views/nativeDriver'
import { TouchableDebounce } from '../button/TouchableDebounce'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { READABLE } from '../theme/readable'

export interface OptimizeFaceProps {
  readonly points: number | string
  /** Fills the button before `onPress` is called. */
  readonly animated?: boolean | undefined
  readonly onPress?: (() => void) | undefined
}

interface State {
  readonly pressed: boolean
  /** Width of the label; 0 until it is measured. */
  readonly width: number
}

const FILL_TIME = 250
/** In ms. A touch may be the start of scrolling, so the button waits this long before it reacts. */
const TOUCH_TIME = 100

export class OptimizeFace extends Component<OptimizeFaceProps, State> {
  override state: State = { pressed: false, width: 0 }

  private readonly progress = new Animated.Value(0)
  private isFilling = false

  override componentWillUnmount() {
    this.progress.stopAnimation()
  }

  private readonly measureLabel = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    this.setState({ width: layout.width })
  }

  private readonly sink = () => this.setState({ pressed: true })

  private readonly rise = () => {
    if (!this.isFilling) this.setState({ pressed: false })
  }

  private fill() {
    if (this.isFilling) return
    this.isFilling = true
    this.sink()
    Animated.timing(this.progress, {
      duration: FILL_TIME,
      toValue: 1,
      useNativeDriver: hasNativeDriver,
    }).start(({ finished }) => {
      this.isFilling = false
      this.progress.setValue(0)
      this.rise()
      if (finished) this.props.onPress?.()
    })
  }

  /**
   * The button acts once the touch has ended on it. Before that, the touch can still become scrolling,
   * or press what the button opens.
   */
  private readonly press = () => {
    if (this.props.animated) this.fill()
    else this.props.onPress?.()
  }

  override render() {
    const { pressed, width } = this.state
    const fill = width
      ? { right: width, transform: [{ translateX: Animated.multiply(this.progress, width) }] }
      : styles.parked
    return (
      <TouchableDebounce
        accessibilityLabel="Optimize"
        activeOpacity={1}
        debounceTime={0}
        delayPressIn={TOUCH_TIME}
        onPress={this.press}
        onPressIn={this.sink}
        onPressOut={this.rise}
        style={styles.button}
      >
        <View style={styles.slab} />
        <View style={[styles.face, pressed && styles.pressed]} testID="optimizeButtonBackground">
          <Text style={styles.points}>{`+ ${this.props.points}`}</Text>
          <Animated.View style={[styles.fill, fill]} />
          <Animated.View
            onLayout={this.measureLabel}
            style={{ opacity: Animated.subtract(1, this.progress) }}
          >
            <Text style={styles.label}>OPTIMIZE</Text>
          </Animated.View>
        </View>
      </TouchableDebounce>
    )
  }
}

const HEIGHT = 40
/** A press moves the face down by this much. */
const LIFT = 4

const bar = { borderRadius: 8, height: HEIGHT } as const
const layer = { ...bar, bottom: 0, position: 'absolute', width: '100%' } as const

/** For the button's label, and for the text that replaces the button. */
export const optimizeText = {
  fontFamily: FONTS.EXO2_BLACK_ITALIC,
  fontSize: 14,
  paddingHorizontal: 16,
  textAlign: 'center',
} as const

const styles = StyleSheet.create({
  button: { height: HEIGHT + LIFT },
  slab: { ...layer, backgroundColor: COLORS.FUN_GREEN },
  face: {
    ...bar,
    alignItems: 'center',
    backgroundColor: COLORS.JADE,
    flexDirection: 'row',
    overflow: 'hidden',
  },
  pressed: { top: LIFT },
  points: {
    ...bar,
    backgroundColor: COLORS.SPRING_GREEN,
    color: READABLE.ON_BRIGHT,
    flexGrow: 1,
    fontFamily: FONTS.EXO2_SEMI_BOLD_ITALIC,
    fontSize: 28,
    lineHeight: HEIGHT,
    paddingHorizontal: 12,
    textAlign: 'center',
    zIndex: 1,
  },
  fill: { ...layer, backgroundColor: COLORS.SPRING_GREEN },
  parked: { right: 999 },
  label: { ...optimizeText, color: READABLE.ON_BRIGHT },
})
