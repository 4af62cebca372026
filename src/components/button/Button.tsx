import { Button as BaseButton, type ButtonProps } from '../base/Button'
import { type ButtonModifiers, chooseVariant, type VariantFlags } from './variants'

type Props = Omit<ButtonProps, 'style'> & VariantFlags & ButtonModifiers

/** A button whose flag says what it is for: `<Button secondary>`, `<Button add small />`. */
export const Button = (props: Props) => {
  const { flag, styles, content } = chooseVariant(props)
  return (
    <BaseButton
      {...props}
      // A filter chip only looks disabled: its list judges the press.
      disabled={props.disabled && flag !== 'filter'}
      style={styles(props)}
    >
      {content ? content(props) : props.children}
    </BaseButton>
  )
}
