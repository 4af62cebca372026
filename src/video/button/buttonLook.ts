/*
 * Computes the styles of a button's frame and label from its state, size and colours, without
 * rendering anything. `getFrame` combines padding, width, shadow and the colours from `paint`;
 * `getLabel` does the same for the text. Both rank the states alike: disabled comes before
 * selected, and selected before normal. A colour given for a state replaces that state's default.
 */
import type { TextStyle, ViewStyle } from 'react-native'
import { shadow } from '@/components/theme/shadow'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'

export const BUTTON_TEXT_SIZE_TYPE = {
  LARGE: 'large',
  MEDIUM: 'medium',
  MEDIUM_PLUS: 'medium+',
  SMALL: 'small',
} as const

export type ButtonTextSize = (typeof BUTTON_TEXT_SIZE_TYPE)[keyof typeof BUTTON_TEXT_SIZE_TYPE]

/**
 * A new text size needs an entry here and one in `PADDINGS`, because `getFrame` looks up the
 * padding by the text size by default.
 */
export const FONT_SIZES: Readonly<Record<ButtonTextSize, number>> = {
  large: 18,
  medium: 14,
  'medium+': 16,
  small: 12,
}

const padding = (paddingHorizontal: number, paddingVertical: number) => ({
  paddingHorizontal,
  paddingVertical,
})

/**
 * Arguments are horizontal, then vertical: "large" has 16 at the sides and 32 above and below.
 */
const PADDINGS = {
  extraSmall: padding(4, 4),
  large: padding(16, 32),
  medium: padding(8, 16),
  'medium+': padding(8, 16),
  none: {},
  small: padding(4, 8),
  'small+': padding(4, 9),
  'small++': padding(6, 12),
} as const

const WIDTHS = {
  auto: { width: 'auto' },
  full: { width: '100%' },
  half: { width: '50%' },
  quarter: { width: '25%' },
  stretch: { alignItems: 'center', alignSelf: 'stretch', flexGrow: 1, width: '100%' },
  third: { width: '33%' },
} as const satisfies Readonly<Record<string, ViewStyle>>

/** A button's state, size and colours. */
export interface FrameLook {
  readonly backgroundColor?: string | undefined
  readonly borderRadius?: number | undefined
  readonly disabled?: boolean | undefined
  readonly disabledBackgroundColor?: string | undefined
  readonly disabledOutlineColor?: string | undefined
  readonly flex?: number | undefined
  /**
   * `false` leaves out the padding, whatever `textPadding` says.
   */
  readonly hasTextPadding?: boolean | undefined
  /**
   * A minimum, not a fixed height: it sets `minHeight` and `flexBasis`, so taller content can
   * still stretch the button.
   */
  readonly height?: number | undefined
  readonly outlined?: boolean | undefined
  readonly outlinedColor?: string | undefined
  /** With a shadow; otherwise the button is flat. */
  readonly raised?: boolean | undefined
  readonly selected?: boolean | undefined
  readonly selectedBackgroundColor?: string | undefined
  readonly selectedOutlinedColor?: string | undefined
  readonly selectedUnderline?: boolean | undefined
  /** Width in relation to the parent. */
  readonly size?: keyof typeof WIDTHS | undefined
  /** Default: matches the text size. */
  readonly textPadding?: keyof typeof PADDINGS | 'auto' | undefined
  readonly textSize?: ButtonTextSize | undefined
  /**
   * Replaces the width that `size` gives, but keeps the other styles of "stretch".
   */
  readonly width?: ViewStyle['width']
}

const { BLUE_QOR_DIGITAL, GREY_DIVIDER, GREY_INPUT_DISABLED, TRANSPARENT, WHITE } = THEME_COLORS

/**
 * Picks background and border for one state. `raised` decides the default background: flat buttons
 * are transparent in every state.
 */
const paint = (look: FrameLook) => {
  const { outlined, raised = true } = look
  if (look.disabled) {
    // A raised button gets a border when disabled even if it isn't outlined.
    return {
      backgroundColor: look.disabledBackgroundColor ?? (raised ? GREY_INPUT_DISABLED : TRANSPARENT),
      borderColor: look.disabledOutlineColor ?? GREY_DIVIDER,
      borderWidth: raised || outlined ? 1 : 0,
    }
  }
  const borderWidth = outlined ? 1 : 0
  if (look.selected) {
    // The underline comes after `borderWidth` and sets the lower edge alone: without `outlined`,
    // the other edges stay at 0 and the lower one gets 1.
    return {
      backgroundColor: look.selectedBackgroundColor ?? (raised ? BLUE_QOR_DIGITAL : TRANSPARENT),
      borderColor: look.selectedOutlinedColor ?? BLUE_QOR_DIGITAL,
      borderWidth,
      ...(look.selectedUnderline && { borderBottomWidth: 1 }),
    }
  }
  return {
    backgroundColor: look.backgroundColor ?? (raised ? WHITE : TRANSPARENT),
    borderColor: look.outlinedColor ?? BLUE_QOR_DIGITAL,
    borderWidth,
  }
}

const RAISED = shadow({ offset: { height: 0.35, width: 0 }, opacity: 0.35, radius: 1 })

export const getFrame = (look: FrameLook): ViewStyle => {
  const { flex = 0, hasTextPadding = true, height, raised = true, size = 'full' } = look
  const { textPadding = 'auto', textSize = 'medium' } = look
  // Later entries win, so the order matters: `width` must follow `WIDTHS`. With `textSize` "small"
  // and no `textPadding`, the padding is 4 at the sides and 8 above and below. The shadow is left
  // out when disabled, even if the button is raised.
  return {
    ...(hasTextPadding && PADDINGS[textPadding === 'auto' ? textSize : textPadding]),
    ...WIDTHS[size],
    ...(look.width !== undefined && { width: look.width }),
    ...(raised && !look.disabled && RAISED),
    borderRadius: look.borderRadius,
    ...paint(look),
    flex,
    flexBasis: height ?? 'auto',
    justifyContent: 'center',
    marginBottom: 0,
    minHeight: height,
  }
}

export interface LabelLook extends Pick<FrameLook, 'disabled' | 'selected' | 'textSize'> {
  readonly disabledTextColor?: string | undefined
  readonly fontFamily?: string | undefined
  readonly selectedTextColor?: string | undefined
  readonly textColor?: string | undefined
  readonly textWeight?: TextStyle['fontWeight']
}

const colorOf = (look: LabelLook) => {
  if (look.disabled) return look.disabledTextColor ?? GREY_DIVIDER
  return look.selected ? (look.selectedTextColor ?? WHITE) : (look.textColor ?? BLUE_QOR_DIGITAL)
}

/**
 * The font's family and weight are left out if unset, so that they don't replace the font that
 * `Button` gives its label before these styles.
 */
export const getLabel = (look: LabelLook): TextStyle => ({
  color: colorOf(look),
  fontSize: FONT_SIZES[look.textSize ?? 'medium'],
  ...(look.fontFamily && { fontFamily: look.fontFamily }),
  ...(look.textWeight && { fontWeight: look.textWeight }),
})
