/*
 * Covers when the keyboard closes, which texts can be sent, and the way out beside the field. The
 * button is looked up by its state and the error by its Spanish text.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { TextInput } from 'react-native'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { ModalTextInput } from './ModalTextInput'

// The expected error text is Spanish, so the language has to be set before the first render.
beforeAll(() =>
  i18nService.initI18n({ lang: 'es', resources: langResources({ configState: undefined }) }),
)

test('each update without `overlay` closes the keyboard', () => {
  render(<ModalTextInput />)
  // The rerenders keep the same field, so this `blur` goes on counting calls. The first render
  // isn't an update and must not call it.
  const { blur } = screen.UNSAFE_getByType(TextInput).instance
  expect(blur).not.toHaveBeenCalled()
  screen.rerender(<ModalTextInput overlay />)
  expect(blur).not.toHaveBeenCalled()
  screen.rerender(<ModalTextInput />)
  expect(blur).toHaveBeenCalledTimes(1)
})

const isOffered = () => screen.queryByRole('button', { disabled: true }) === null

// With `longest` at 10, "Nice pick!" has exactly 10 characters and passes, while "Nice picks!" has
// 11.
test.each([
  ['an empty text', '', false],
  ['only blanks', ' \n ', false],
  ['a text', 'Nice pick', true],
  ['a text of the longest length', 'Nice pick!', true],
  ['a longer text', 'Nice picks!', false],
])('the button and the error for %s', (_name, value, canBeSent) => {
  render(<ModalTextInput longest={10} overlay value={value} />)
  expect(isOffered()).toBe(canBeSent)
  const isTooLong = screen.queryByText('Demasiado largo: 11 de 10 caracteres') !== null
  expect(isTooLong).toBe(value.length > 10)
})

test('a press beside the field closes it', () => {
  const onHide = jest.fn()
  render(<ModalTextInput onHide={onHide} overlay />)
  fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  expect(onHide).toHaveBeenCalledTimes(1)
})
