/*
 * Draws a card as a stack of layers in one container: an optional offset shadow, the content above
 * it, and a frame over the children if the card is selected. With `onPress`, the content is a
 * `TouchableDebounce`, otherwise a plain `View`. The same corners go to all layers so that their
 * outlines match.
 */
import type { PropsWithChildren } from 'react'
import { View, type ViewStyle } from 'react-native'
import { TouchableDebounce, type TouchableDebounceProps } from '../button/TouchableDebounce'
import { COLORS } from '../theme/colors'
import { cardStyles } from './styles'

/**
 * These reach the touchable through `touch`. Without `onPress`, only the label and `testID` are
 * used and the rest has no effect.
 */
type PassedOn = Pick<
  TouchableDebounceProps,
  | 'accessibilityActions'
  | 'accessibilityLabel'
  | 'activeOpacity'
  | 'debounceTime'
  | 'onAccessibilityAction'
  | 'onPress'
  | 'testID'
>

export interface CardProps extends PassedOn {
  readonly backgroundColor?: string | undefined
  /**
   * If `false`, `borderRadius` is ignored.
   */
  readonly rounded?: boolean | undefined
  readonly borderRadius?: number | undefined
  /** Draws a shadow below the card. */
  readonly raised?: boolean | undefined
  readonly shadowColor?: string | undefined
  readonly shadowOpacity?: number | undefined
  readonly shadowOffset?: { readonly height: number; readonly width: number } | undefined
  /** Adds the platform's own drop shadow. */
  readonly floating?: boolean | undefined
  /**
   * Draws the frame, and on a pressable card also sets the accessibility state.
   */
  readonly selected?: boolean | undefined
  readonly selectedBorderColor?: string | undefined
  readonly selectedBorderWidth?: number | undefined
}

const BAND_BELOW = { height: 2, width: 0 }

/**
 * The shadow is as large as the card, so only the part pushed past an edge shows. A height of 2
 * gives `top: 2`, a band of 2 below the card. Zero or negative values pin it to the bottom or
 * right edge instead of moving it up or left.
 */
const shadowPlace = ({ height, width }: { height: number; width: number }): ViewStyle => ({
  ...(height > 0 ? { top: height } : { bottom: 0 }),
  ...(width > 0 ? { left: width } : { right: 0 }),
})

export const Card = ({
  backgroundColor = '#FFFFFF',
  rounded = true,
  borderRadius = 8,
  raised = true,
  shadowColor = '#000000',
  shadowOpacity = 0.16,
  shadowOffset = BAND_BELOW,
  floating = false,
  selected,
  selectedBorderColor = COLORS.CERULEAN,
  selectedBorderWidth = 2,
  accessibilityLabel = '',
  testID,
  children,
  ...touch
}: PropsWithChildren<CardProps>) => {
  const corners = rounded && { borderRadius }
  const fill = backgroundColor ? { backgroundColor } : null
  const content = [cardStyles.content, corners, fill]
  // The frame comes after the children to lie on top of them, and `pointerEvents` lets touches
  // through to them.
  const sections = (
    <>
      {children}
      {selected ? (
        <View
          pointerEvents="none"
          style={[
            cardStyles.selected,
            corners,
            { borderColor: selectedBorderColor, borderWidth: selectedBorderWidth },
          ]}
          testID="selectedCard"
        />
      ) : null}
    </>
  )
  // The shadow comes before the content, which therefore covers all but the offset band.
  return (
    <View style={[cardStyles.container, floating && [cardStyles.containerFloating, corners, fill]]}>
      {raised ? (
        <View
          style={[
            cardStyles.raised,
            corners,
            { backgroundColor: shadowColor, opacity: shadowOpacity },
            shadowPlace(shadowOffset),
          ]}
        />
      ) : null}
      {touch.onPress ? (
        <TouchableDebounce
          {...touch}
          accessibilityLabel={accessibilityLabel}
          accessibilityState={{ selected }}
          aria-pressed={selected}
          style={content}
          testID={testID}
        >
          {sections}
        </TouchableDebounce>
      ) : (
        <View accessibilityLabel={accessibilityLabel} style={content} testID={testID}>
          {sections}
        </View>
      )}
    </View>
  )
}
