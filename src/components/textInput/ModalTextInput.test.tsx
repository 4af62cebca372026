import { fireEvent, render, screen } from '@testing-library/react-native'
import { TextInput } from 'react-native'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { ModalTextInput } from './ModalTextInput'

beforeAll(() =>
  i18nService.initI18n({ lang: 'es', resources: langResources({ configState: undefined }) }),
)

test('each update without `overlay` closes the keyboard', () => {
  render(<ModalTextInput />)
  const { blur } = screen.UNSAFE_getByType(TextInput).instance
  expect(blur).not.toHaveBeenCalled()
  screen.rerender(<ModalTextInput overlay />)
  expect(blur).not.toHaveBeenCalled()
  screen.rerender(<ModalTextInput />)
  expect(blur).toHaveBeenCalledTimes(1)
})

const isOffered = () => screen.queryByRole('button', { disabled: true }) === null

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

afterEach(() => jest.useRealTimers())

test('a press beside the field closes it, but the second tap of a double tap doesn’t', () => {
  const onHide = jest.fn()
  jest.useFakeTimers()
  render(<ModalTextInput onHide={onHide} overlay />)
  const beside = screen.getByRole('button', { name: 'Close' })
  fireEvent.press(beside)
  expect(onHide).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1000)
  fireEvent.press(beside)
  expect(onHide).toHaveBeenCalledTimes(1)
})
