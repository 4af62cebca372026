import { fireEvent, render, screen } from '@testing-library/react-native'
import { TextInput } from 'react-native'
import { ModalTextInput } from './ModalTextInput'

test('closes the keyboard with each update while nothing is written', () => {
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
  ['nothing', '', false],
  ['blanks alone', ' \n ', false],
  ['a text', 'Nice pick', true],
  ['a text as long as can be', 'Nice pick!', true],
  ['a longer one', 'Nice picks!', false],
])('of %s it offers to send what can be sent', (_name, value, canBeSent) => {
  render(<ModalTextInput longest={10} overlay value={value} />)
  expect(isOffered()).toBe(canBeSent)
  const isTooLong = screen.queryByText('Too long: 11 of at most 10 characters') !== null
  expect(isTooLong).toBe(value.length > 10)
})

afterEach(() => jest.useRealTimers())

test('a press beside it gives up, but not the second tap of the one that has opened it', () => {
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
