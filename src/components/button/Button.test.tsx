/*
 * Tests the flag-driven button through what a user or a screen reader gets from it: its colour,
 * its name and state, and whether a press reaches `onPress`. Most cases are tables of props,
 * rendered and then looked up by the `button` role.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'
import { Button } from './Button'

/**
 * The style is a list of layers, so it is flattened to read the colour that wins.
 */
const faceColor = (name: string) =>
  StyleSheet.flatten(screen.getByRole('button', { name }).props.style).backgroundColor

// The rows with two competing flags pin which one wins, whatever their order in the props:
// `secondary` is written after `tertiary`, but before `convert`.
test.each([
  ['no flag', {}, COLORS.CERULEAN],
  ['secondary wins over tertiary', { tertiary: true, secondary: true }, COLORS.SCORPION],
  ['convert wins over secondary', { secondary: true, convert: true }, COLORS.GOLD],
  ['a text button in a header', { nav: true, text: true, dark: true }, rgba(COLORS.WHITE, 0.06)],
  ['a chosen filter', { filter: true, reverse: true }, rgba(COLORS.CERULEAN, 0.16)],
])('look: %s', (_name, flags, color) => {
  render(
    <Button {...flags} accessibilityLabel="Save">
      Save
    </Button>,
  )
  expect(faceColor('Save')).toBe(color)
})

// No time passes between the two presses, so the second falls within the default `debounceTime` of
// 300.
test('two quick presses call `onPress` once', () => {
  const onPress = jest.fn()
  render(<Button onPress={onPress}>Save</Button>)
  const button = screen.getByRole('button')
  fireEvent.press(button)
  fireEvent.press(button)
  expect(onPress).toHaveBeenCalledTimes(1)
})

// A loading button is called "Loading button" and has its own name as the hint. The last row pins
// that loading goes before disabled.
test.each([
  ['disabled', { disabled: true }, 'Save'],
  ['loading', { loading: true }, 'Loading button'],
  ['loading and disabled', { disabled: true, loading: true }, 'Loading button'],
])('a %s button says so to screen readers, and ignores presses', async (_name, state, label) => {
  const onPress = jest.fn()
  render(
    <Button {...state} onPress={onPress}>
      Save
    </Button>,
  )
  await userEvent.press(screen.getByRole('button', { name: label, disabled: true }))
  expect(onPress).not.toHaveBeenCalled()
})

// A label that already contains the visible text is used alone; otherwise the text is put in front
// of it. The name is built from the text as written, so it has "Save" although `uppercase` shows
// "SAVE".
test.each([
  [{ accessibilityLabel: 'Save rule changes' }, 'Save rule changes'],
  [{ accessibilityLabel: 'Keep the new rules' }, 'Save, Keep the new rules'],
  [{ accessibilityLabel: 'Keep the new rules', disabled: true }, 'Save, Keep the new rules'],
])('the accessible name contains the visible text: %j', (props, name) => {
  render(
    <Button {...props} uppercase>
      Save
    </Button>,
  )
  expect(screen.getByRole('button', { name })).toBeOnTheScreen()
})

// `Button` doesn't pass `disabled` on for a filter, only `seemsDisabled`. The touch area therefore
// stays, and the hint is what tells of the state.
test('a disabled filter is marked as disabled, but still calls `onPress`', () => {
  const onPress = jest.fn()
  render(
    <Button disabled filter onPress={onPress}>
      QB
    </Button>,
  )
  fireEvent.press(screen.getByRole('button'))
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(screen.getByRole('button').props.accessibilityHint).toBe('Disabled button')
})

// `reverse` has opposite meanings here: it marks the chosen filter, but a tab that isn't open. A
// look without an on state has to give `undefined`, since `false` would present the button as
// something that can be switched on.
test.each([
  ['a chosen filter', { filter: true, reverse: true }, true],
  ['another filter', { filter: true }, false],
  ['the open tab', { tab: true }, true],
  ['another tab', { tab: true, reverse: true }, false],
  ['a toggle that is on, though disabled', { toggle: true, on: true, disabled: true }, true],
  ['a player who is not watched', { watch: true }, false],
  ['a button that isn’t a toggle', { secondary: true, reverse: true }, undefined],
])('%s: the state for screen readers', (_name, look, selected) => {
  render(<Button {...look} />)
  expect(screen.getByRole('button').props.accessibilityState.selected).toBe(selected)
})

// Only `pressIn` is fired, as when the touch area goes away before the finger lifts. The `loading`
// render has to reset `pressed`, or the darker colour would still be there in the last render.
test('a button that loads after a tap doesn’t look pressed afterwards', () => {
  render(<Button>Save</Button>)
  fireEvent(screen.getByRole('button'), 'pressIn')
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: COLORS.DEEP_CERULEAN })
  screen.rerender(<Button loading>Save</Button>)
  screen.rerender(<Button>Save</Button>)
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: COLORS.CERULEAN })
})

// The two expressions reach the button as an array of children, not as one string.
test('the parts of a label become one text, which `uppercase` turns into capitals', () => {
  render(
    <Button uppercase>
      {'Add '}
      {'Player'}
    </Button>,
  )
  expect(screen.getByText('ADD PLAYER')).toBeTruthy()
})
