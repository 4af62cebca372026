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

test('sends a text, but no empty one, and gives up by a press beside it', () => {
  const onHide = jest.fn()
  const onSubmit = jest.fn()
  const writer = { onHide, onSubmit, overlay: true }
  render(<ModalTextInput {...writer} />)
  expect(screen.getByRole('button', { name: 'Disabled button' })).toBeOnTheScreen()
  screen.rerender(<ModalTextInput {...writer} value="Nice pick" />)
  fireEvent.press(screen.getByText('Post'))
  expect(onSubmit).toHaveBeenCalledTimes(1)
  fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  expect(onHide).toHaveBeenCalledTimes(1)
})
