import { Component, type ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'
import { allowFontScaling } from '@/config/environment/constants'
import { fingertip } from '@/platform/views/fingertip'
import { fitted } from '@/platform/views/fitted'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { spokenName } from './spokenName'
import type { ButtonStyles } from './styles/buttonStyles'
import { TouchableDebounce, type TouchableDebounceProps } from './TouchableDebounce'

type PassedOn = Pick<TouchableDebounceProps, 'accessibilityActions' | 'onAccessibilityAction'>

export interface StyledButtonProps extends PassedOn {
  readonly style?: ButtonStyles | undefined
  readonly children?: ReactNode
  readonly onPress?: (() => void) | undefined
  readonly onPressIn?: (() => void) | undefined
  readonly onPressOut?: (() => void) | undefined
  readonly loading?: boolean | undefined
  readonly disabled?: boolean | undefined
  /** Screen readers call the button disabled, but it still reacts to presses. */
  readonly seemsDisabled?: boolean | undefined
  /** On a narrow screen, a long label gets more room, and a smaller font if it needs one. */
  readonly isNarrow?: boolean | undefined
  /** For toggles, filters and tabs: whether the button is on. */
  readonly isOn?: boolean | undefined
  readonly uppercase?: boolean | undefined
  readonly activityIndicatorColor?: string | undefined
  readonly accessibilityLabel?: string | undefined
  readonly accessibilityHint?: string | undefined
  readonly testID?: string | undefined
  readonly debounceTime?: number | undefined
  readonly handleFirstTap?: boolean | undefined
}

const isText = (child: ReactNode) => typeof child === 'string' || typeof child === 'number'

const labelOf = (children: ReactNode) => {
  const parts = Array.isArray(children) ? children : [children]
  return parts.every(isText) ? parts.join('') : undefined
}

/** The most horizontal padding on narrow screens. */
const NARROW_PADDING = 8

const DISABLED = 'Disabled button'

/** The texts for screen readers. */
type Spoken = readonly [label: string, hint?: string | undefined]

/** The base of `Button` and other buttons, which give it their set of styles. */
export class StyledButton extends Component<StyledButtonProps, { readonly pressed: boolean }> {
  // A tap can start a load, which removes the touch area before `onPressOut` resets `pressed`.
  static getDerivedStateFromProps({ disabled, loading }: StyledButtonProps) {
    return disabled || loading ? { pressed: false } : null
  }

  override state = { pressed: false }

  private readonly pressIn = () => {
    this.setState({ pressed: true }, () => this.props.onPressIn?.())
  }

  private readonly pressOut = () => {
    this.setState({ pressed: false }, () => this.props.onPressOut?.())
  }

  private label() {
    const label = labelOf(this.props.children)
    return this.props.uppercase ? label?.toUpperCase() : label
  }

  private name() {
    return spokenName(labelOf(this.props.children), this.props.accessibilityLabel)
  }

  /** The styles of these entries: the base look first, then the button's own set. */
  private look<Entry extends keyof ButtonStyles>(...entries: (Entry | false)[]) {
    const shown = entries.filter((entry) => entry !== false)
    return [
      ...shown.map((entry) => BASE_LOOK[entry]),
      ...shown.map((entry) => this.props.style?.[entry]),
    ]
  }

  /** The look of the part that holds the label. */
  private face(...entries: (keyof ButtonStyles | false)[]) {
    const look = this.look(...entries)
    if (!this.props.isNarrow) return look
    const { paddingHorizontal } = StyleSheet.flatten(look)
    return Number(paddingHorizontal) > NARROW_PADDING
      ? [...look, { paddingHorizontal: NARROW_PADDING }]
      : look
  }

  /** Whether the button is on. Android uses `accessibilityState`, and browsers `aria-pressed`. */
  private position() {
    const { isOn } = this.props
    return { accessibilityState: { selected: isOn }, 'aria-pressed': isOn }
  }

  /** A button that ignores presses. */
  private renderIdle(box: keyof ButtonStyles, [label, hint]: Spoken, face: ReactNode) {
    const { loading, testID } = this.props
    return (
      <View
        accessibilityHint={hint}
        accessibilityLabel={label}
        accessibilityRole="button"
        accessible
        aria-busy={loading}
        aria-disabled
        {...this.position()}
        style={this.look(box)}
        testID={testID}
      >
        {face}
      </View>
    )
  }

  private renderLoading() {
    const { color } = StyleSheet.flatten(this.look('defaultText'))
    return this.renderIdle(
      'defaultContainer',
      // The spinner replaces the label, so the button's name becomes the hint.
      ['Loading button', this.name()],
      <View style={this.look('defaultButton', 'pressedButton')}>
        <ActivityIndicator aria-hidden color={this.props.activityIndicatorColor ?? color} />
      </View>,
    )
  }

  private renderDisabled() {
    const label = this.label()
    const name = this.name()
    return this.renderIdle(
      'disabledContainer',
      name ? [name, DISABLED] : [DISABLED],
      <View style={this.face('disabledButton')}>
        {label === undefined ? (
          this.props.children
        ) : (
          <Text
            {...(this.props.isNarrow && { ...fitted, numberOfLines: 1 })}
            allowFontScaling={allowFontScaling}
            key={label}
            style={this.look('disabledText')}
          >
            {label}
          </Text>
        )}
      </View>,
    )
  }

  private renderActive() {
    const { children, accessibilityLabel, accessibilityHint, onPress, testID } = this.props
    const { debounceTime = 300, handleFirstTap = true, seemsDisabled } = this.props
    const { pressed } = this.state
    const label = this.label()
    return (
      <View
        // In browsers a disabled button gets no presses, so the view around it is marked instead.
        {...(seemsDisabled && { 'aria-disabled': true, role: 'group' })}
        style={this.look('defaultContainer')}
        testID={testID}
      >
        {this.props.style?.defaultUnderlay ? (
          <View style={this.look('defaultUnderlay', pressed && 'pressedUnderlay')} />
        ) : null}
        <TouchableDebounce
          accessibilityActions={this.props.accessibilityActions}
          accessibilityHint={seemsDisabled ? DISABLED : accessibilityHint}
          accessibilityLabel={accessibilityLabel && this.name()}
          debounceTime={debounceTime}
          handleFirstTap={handleFirstTap}
          onAccessibilityAction={this.props.onAccessibilityAction}
          onPress={onPress}
          onPressIn={this.pressIn}
          onPressOut={this.pressOut}
          style={this.face('defaultButton', pressed && 'pressedButton')}
          {...fingertip(this.props.style?.defaultButton)}
          {...this.position()}
        >
          {label === undefined ? (
            children
          ) : (
            <Text
              {...(this.props.isNarrow && fitted)}
              allowFontScaling={allowFontScaling}
              accessibilityLabel={accessibilityLabel && `${accessibilityLabel} Button Text`}
              accessibilityRole="text"
              key={label}
              numberOfLines={1}
              style={this.look('defaultText', pressed && 'pressedText')}
            >
              {label}
            </Text>
          )}
        </TouchableDebounce>
      </View>
    )
  }

  override render() {
    if (this.props.loading) return this.renderLoading()
    if (this.props.disabled) return this.renderDisabled()
    return this.renderActive()
  }
}

const label = {
  color: COLORS.SCORPION,
  fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
  fontSize: 14,
  textAlign: 'center',
} as const

// Defaults, which a button's own set of styles can replace.
const BASE_LOOK: ButtonStyles = StyleSheet.create({
  defaultButton: { justifyContent: 'center' },
  defaultText: label,
  disabledButton: { justifyContent: 'center' },
  disabledText: { ...label, color: COLORS.SILVER },
})
