import { Component } from 'react'
import type { TouchableOpacityProps } from 'react-native'
import { fadedByPress, TouchArea } from '@/platform/views/touchArea'
import { debounceLeading } from '@/util/debounce'

export interface TouchableDebounceProps extends Omit<TouchableOpacityProps, 'onPress'> {
  readonly onPress?: (() => void) | undefined
  /** In ms. Taps that follow each other faster count as one press. Can't be changed later. */
  readonly debounceTime?: number | undefined
  /** Calls `onPress` at the first of several quick taps, not after the last. Default: true. */
  readonly handleFirstTap?: boolean | undefined
}

const debounceTrailing = (run: () => void, wait: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  return () => {
    clearTimeout(timer)
    timer = setTimeout(run, wait)
  }
}

export class TouchableDebounce extends Component<TouchableDebounceProps> {
  private readonly press = this.debounced()

  private debounced() {
    const { debounceTime = 500, handleFirstTap = true } = this.props
    const debounce = handleFirstTap ? debounceLeading : debounceTrailing
    return debounce(() => this.props.onPress?.(), debounceTime)
  }

  override render() {
    const { debounceTime, handleFirstTap, ...area } = this.props
    const { accessibilityRole = 'button', activeOpacity = 0.8, delayPressIn, style, ...rest } = area
    return (
      <TouchArea
        {...rest}
        {...fadedByPress({ activeOpacity, delayPressIn, style })}
        accessibilityRole={accessibilityRole}
        focusable={rest.focusable !== false && !rest.disabled}
        onPress={this.press}
      />
    )
  }
}
