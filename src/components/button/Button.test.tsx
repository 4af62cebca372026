import { fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'
import { Button } from './Button'

const faceColor = (name: string) =>
  StyleSheet.flatten(screen.getByRole('button', { name }).props.style).backgroundColor

test.each([
  ['no flag', {}, COLORS.CERULEAN],
  ['secondary before tertiary', { tertiary: true, secondary: true }, COLORS.SCORPION],
  ['convert before secondary', { secondary: true, convert: true }, COLORS.GOLD],
  ['a header text, light or dark', { nav: true, text: true, dark: true }, rgba(COLORS.WHITE, 0.06)],
  ['a chosen filter', { filter: true, reverse: true }, rgba(COLORS.CERULEAN, 0.16)],
])('%s decides the look', (_name, flags, color) => {
  render(
    <Button {...flags} accessibilityLabel="Save">
      Save
    </Button>,
  )
  expect(faceColor('Save')).toBe(color)
})

test('a press tells the caller once', () => {
  const onPress = jest.fn()
  render(<Button onPress={onPress}>Save</Button>)
  const button = screen.getByRole('button')
  fireEvent.press(button)
  fireEvent.press(button)
  expect(onPress).toHaveBeenCalledTimes(1)
})

test.each([
  ['disabled', { disabled: true }, 'Disabled button'],
  ['loading', { loading: true }, 'Loading button'],
  ['loading before disabled', { disabled: true, loading: true }, 'Loading button'],
])('%s: says so and takes no press', async (_name, state, label) => {
  const onPress = jest.fn()
  render(
    <Button {...state} onPress={onPress}>
      Save
    </Button>,
  )
  await userEvent.press(screen.getByRole('button', { name: label, disabled: true }))
  expect(onPress).not.toHaveBeenCalled()
})

test('a disabled filter still tells its list of the press', () => {
  const onPress = jest.fn()
  render(
    <Button disabled filter onPress={onPress}>
      QB
    </Button>,
  )
  fireEvent.press(screen.getByRole('button'))
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('a label in parts is one text, in capitals if asked', () => {
  render(
    <Button uppercase>
      {'Add '}
      {'Player'}
    </Button>,
  )
  expect(screen.getByText('ADD PLAYER')).toBeTruthy()
})
