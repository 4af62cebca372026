/*
 * Turns the flags of a button into one style set, which goes to `StyledButton` and, piece by
 * piece, to the button's direct children. Children are recognised by their component, so a `Text`
 * inside a fragment or another element passes through unstyled.
 */
import {
  Children,
  type ComponentProps,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
} from 'react'
import { StyledButton, type StyledButtonProps } from '../button/StyledButton'
import { Icon } from '../icons/Icon'
import { Text } from '../text/Text'
import {
  type ComposableButtonStyles,
  composableButtonStyles,
  inputButtonStyles,
  playerButtonStyles,
  primaryButtonStyles,
  primaryIconButtonStyles,
  secondaryButtonStyles,
} from './composableButtonStyles'

/** If a button has several flags, the first one in this table counts. */
const VARIANTS = [
  ['input', inputButtonStyles],
  ['player', playerButtonStyles],
  ['primary', primaryButtonStyles],
  ['primaryIcon', primaryIconButtonStyles],
  ['secondary', secondaryButtonStyles],
] as const

type VariantFlags = { readonly [Flag in (typeof VARIANTS)[number][0]]?: boolean | undefined }

/**
 * Without a flag the result is undefined, and icons then get just the shared styles.
 */
export const getButtonStyles = (flags: VariantFlags): ComposableButtonStyles | undefined =>
  VARIANTS.find(([flag]) => flags[flag])?.[1]

const isText = (part: ReactNode): part is ReactElement<ComponentProps<typeof Text>> =>
  isValidElement(part) && part.type === Text

const isIcon = (part: ReactNode): part is ReactElement<ComponentProps<typeof Icon>> =>
  isValidElement(part) && part.type === Icon

/**
 * Later entries win. For a right icon of a `player` button, the white of `rightIcon` replaces the
 * colour in `defaultIcon`, and the auto margin replaces its left margin of 8.
 */
const iconStyles = (isRight: boolean | undefined, styles: ComposableButtonStyles | undefined) => [
  composableButtonStyles.defaultIcon,
  styles?.defaultIcon,
  isRight && [composableButtonStyles.rightIcon, styles?.rightIcon],
]

/** A button with `Text` and `Icon` children. Its flag chooses their look. */
export const ComposableButton = ({
  children,
  ...button
}: Omit<StyledButtonProps, 'style'> & VariantFlags) => {
  const styles = getButtonStyles(button)
  const textStyle = button.disabled ? styles?.disabledText : styles?.defaultText
  return (
    <StyledButton {...button} style={styles}>
      {Children.toArray(children).map((part) => {
        // `toArray` has given the elements keys, so the mapped array needs no others. An undefined
        // `textStyle` still removes the text's own `style`.
        if (isText(part)) return cloneElement(part, { style: textStyle })
        if (!isIcon(part)) return part
        // The default applies only if the icon has no `style`; otherwise even a `right` icon gets
        // no auto margin from here.
        const { right, style = iconStyles(right, styles) } = part.props
        return cloneElement(part, { style })
      })}
    </StyledButton>
  )
}
