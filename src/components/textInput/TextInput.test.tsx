/*
 * Drives the field through simulated events and reads the result from the drawn properties: the
 * border's colour, the hidden text and the selection that is handed to the platform's field.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { COLORS } from '../theme/colors'
import { TextInput, type TextInputProps } from './TextInput'

const field = () => screen.getByTestId('field')
/**
 * The given properties come last, so a test could also replace the `testID`.
 */
const renderField = (props: TextInputProps) => render(<TextInput testID="field" {...props} />)

test('an error replaces the help text, and colours the border unless the field is focused', () => {
  renderField({ errorText: 'Too long', helperText: 'At most 20 letters' })
  const box = screen.getByTestId('inputContainer')
  // Android's screen reader reads a live region when it appears.
  expect(screen.getByText('Too long')).toHaveProp('accessibilityLiveRegion', 'polite')
  expect(screen.queryByText('At most 20 letters')).toBeNull()
  expect(box).toHaveStyle({ borderColor: COLORS.TRINIDAD })
  // The error is still there. The focus colour wins because its style comes later in the list.
  fireEvent(field(), 'focus')
  expect(box).toHaveStyle({ borderColor: COLORS.CERULEAN })
  fireEvent(field(), 'blur')
  expect(box).toHaveStyle({ borderColor: COLORS.TRINIDAD })
})

test('a press on the eye shows the password', () => {
  renderField({ secureTextEntry: true, secureTextEntryAccessibilityLabel: 'Show', value: 'fumble' })
  expect(field().props.secureTextEntry).toBe(true)
  fireEvent.press(screen.getByRole('button', { name: 'Show' }))
  expect(field().props.secureTextEntry).toBe(false)
})

test('`onSelectionChange` can move the cursor', () => {
  const toEnd = { start: 4, end: 4 }
  renderField({ onSelectionChange: () => toEnd, value: '1234' })
  const moveCursor = (selection: object) =>
    fireEvent(field(), 'selectionChange', { nativeEvent: { selection } })
  // The field reports 1, but the handler wants 4, so 4 is passed down.
  moveCursor({ start: 1, end: 1 })
  expect(field().props.selection).toEqual(toEnd)
  moveCursor(toEnd)
  // Now the field's own cursor is at 4, as wanted, so it gets no selection any more.
  expect(field().props.selection).toBeUndefined()
})
