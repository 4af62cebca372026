/*
 * Turns flags into a look and hands the drawing to `StyledButton`. The chosen variant supplies the
 * styles and, where it has them, its own content and on state. Two contexts add what surrounds the
 * button: the form factor, and whether the rows of a list have just moved.
 */
import { useContext } from 'react'
import { LayoutContext } from '../layout/LayoutProvider'
import { ConcernedContext } from './concernedButtons'
import { RowsAtRest } from './RowButtons'
import { StyledButton, type StyledButtonProps } from './StyledButton'
import { type ButtonModifiers, chooseVariant, type VariantFlags } from './variants'

type Props = Omit<StyledButtonProps, 'isNarrow' | 'isOn' | 'seemsDisabled' | 'style'> &
  VariantFlags &
  ButtonModifiers

/** A button. A flag chooses its look: `<Button secondary>`, `<Button add small />`. */
export const Button = (props: Props) => {
  const { flag, styles, content, isOn } = chooseVariant(props)
  const { narrowWidth } = useContext(LayoutContext).formFactor
  const concerned = useContext(ConcernedContext)
  // Needs both: a button outside a `ConcernedContext` stays enabled while the rows are held back.
  const hasMoved = !useContext(RowsAtRest) && concerned !== undefined
  return (
    <StyledButton
      {...props}
      accessibilityHint={props.accessibilityHint ?? concerned}
      // A disabled filter only looks disabled: it still calls `onPress`.
      disabled={hasMoved || (props.disabled && flag !== 'filter')}
      isNarrow={narrowWidth}
      isOn={isOn?.(props)}
      seemsDisabled={props.disabled}
      style={styles(props)}
    >
      {content ? content(props) : props.children}
    </StyledButton>
  )
}
