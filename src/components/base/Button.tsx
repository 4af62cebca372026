/*
 * Draws a button in one of three states: loading, disabled or active. The first two are plain
 * views without a touch area, so they can't be pressed; only the active one wraps its content in
 * `TouchableDebounce`. Presses there set the `pressed` state, which adds the pressed entries of
 * the style set to the default ones. Each state builds its styles through the same lookup, which
 * lays the caller's set over a small base look.
 */
import { Component, type ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'
import { allowFontScaling } from '@/config/environment/constants'
import type { ButtonStyles } from '../button/styles/buttonStyles'
import { TouchableDebounce } from '../button/TouchableDebounce'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'

export interface ButtonProps {
  readonly style?: ButtonStyles | undefined
  readonly children?: ReactNode
  /**
   * Not called while `loading` or `disabled` is set, because those states draw no touch area.
   */
  readonly onPress?: (() => void) | undefined
  readonly onPressIn?: (() => void) | undefined
  readonly onPressOut?: (() => void) | undefined
  readonly loading?: boolean | undefined
  readonly disabled?: boolean | undefined
  readonly uppercase?: boolean | undefined
  readonly activityIndicatorColor?: string | undefined
  readonly accessibilityLabel?: string | undefined
  readonly accessibilityHint?: string | undefined
  /**
   * Goes on the outermost view in every state, not on the touch area inside it.
   */
  readonly testID?: string | undefined
  readonly debounceTime?: number | undefined
  readonly handleFirstTap?: boolean | undefined
}

const isText = (child: ReactNode) => typeof child === 'string' || typeof child === 'number'

/**
 * Joins the children into one string if every part is text: `['Add ', 'Player']` gives "Add
 * Player". A single element, `null` or `false` among them makes the result `undefined`, and the
 * children are then drawn as they are. The same happens without children, as `[undefined]` isn't
 * text.
 */
const labelOf = (children: ReactNode) => {
  const parts = Array.isArray(children) ? children : [children]
  return parts.every(isText) ? parts.join('') : undefined
}

export class Button extends Component<ButtonProps, { readonly pressed: boolean }> {
  override state = { pressed: false }

  /**
   * The caller's handler runs as the `setState` callback, so the pressed look has been applied by
   * then.
   */
  private readonly pressIn = () => {
    this.setState({ pressed: true }, () => this.props.onPressIn?.())
  }

  private readonly pressOut = () => {
    this.setState({ pressed: false }, () => this.props.onPressOut?.())
  }

  /**
   * Capitals are made in the string itself, not by a style, so the default hint of an idle button
   * has them too.
   */
  private label() {
    const label = labelOf(this.props.children)
    return this.props.uppercase ? label?.toUpperCase() : label
  }

  /** The entries' styles, plain ones first: the base look, and over it the set's own. */
  private look<Entry extends keyof ButtonStyles>(...entries: (Entry | false)[]) {
    // Callers pass `pressed && 'pressedButton'`, which is `false` at rest; such entries are
    // dropped before the lookup. As later styles win, a pressed entry has to come after its
    // default one in the arguments.
    const shown = entries.filter((entry) => entry !== false)
    return [
      ...shown.map((entry) => BASE_LOOK[entry]),
      ...shown.map((entry) => this.props.style?.[entry]),
    ]
  }

  /** A box that takes no press. A screen reader hears why, and then what the button is for. */
  private renderIdle(reason: string, box: keyof ButtonStyles, face: ReactNode) {
    // The visible label stands in when no `accessibilityLabel` is given. If the children aren't
    // plain text either, the hint stays `undefined`.
    const { accessibilityLabel = this.label(), loading, testID } = this.props
    return (
      <View
        accessibilityHint={accessibilityLabel}
        accessibilityLabel={reason}
        accessibilityRole="button"
        accessible
        aria-busy={loading}
        aria-disabled
        style={this.look(box)}
        testID={testID}
      >
        {face}
      </View>
    )
  }

  /**
   * The spinner sits in the pressed look of the normal container, and the label isn't drawn, so
   * only the hint still tells what the button does.
   */
  private renderLoading() {
    return this.renderIdle(
      'Loading button',
      'defaultContainer',
      <View style={this.look('defaultButton', 'pressedButton')}>
        <ActivityIndicator aria-hidden color={this.props.activityIndicatorColor} />
      </View>,
    )
  }

  /**
   * Text is redrawn in the disabled lettering, but other children keep their own look: an icon has
   * to be greyed by the caller.
   */
  private renderDisabled() {
    const label = this.label()
    return this.renderIdle(
      'Disabled button',
      'disabledContainer',
      <View style={this.look('disabledButton')}>
        {label === undefined ? (
          this.props.children
        ) : (
          <Text allowFontScaling={allowFontScaling} style={this.look('disabledText')}>
            {label}
          </Text>
        )}
      </View>,
    )
  }

  private renderActive() {
    const { children, accessibilityLabel, accessibilityHint, onPress, testID } = this.props
    const { debounceTime = 300, handleFirstTap = true } = this.props
    const { pressed } = this.state
    // `undefined` means that the children aren't plain text. They then go into the touch area
    // without a `Text` around them, so the text styles don't apply to them.
    const label = this.label()
    return (
      <View style={this.look('defaultContainer')} testID={testID}>
        <View style={this.look('defaultUnderlay', pressed && 'pressedUnderlay')} />
        <TouchableDebounce
          accessibilityHint={accessibilityHint}
          accessibilityLabel={accessibilityLabel}
          debounceTime={debounceTime}
          handleFirstTap={handleFirstTap}
          onPress={onPress}
          onPressIn={this.pressIn}
          onPressOut={this.pressOut}
          style={this.look('defaultButton', pressed && 'pressedButton')}
        >
          {label === undefined ? (
            children
          ) : (
            <Text
              allowFontScaling={allowFontScaling}
              accessibilityLabel={accessibilityLabel && `${accessibilityLabel} Button Text`}
              accessibilityRole="text"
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
    // The order matters: a button that is both loading and disabled shows the spinner.
    if (this.props.loading) return this.renderLoading()
    if (this.props.disabled) return this.renderDisabled()
    return this.renderActive()
  }
}

/**
 * Shared by the two text entries below. It has to stand before `BASE_LOOK`, which reads it as soon
 * as the module loads.
 */
const label = {
  color: COLORS.SCORPION,
  fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
  fontSize: 14,
  textAlign: 'center',
} as const

// What a style set leaves out shows from here: by itself, a plain label that answers taps.
const BASE_LOOK: ButtonStyles = StyleSheet.create({
  defaultButton: { justifyContent: 'center' },
  defaultText: label,
  disabledButton: { justifyContent: 'center' },
  disabledText: { ...label, color: COLORS.SILVER },
})
