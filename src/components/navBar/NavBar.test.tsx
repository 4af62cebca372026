/*
 * Checks that `NavBar` gives its view and the status bar the same colour in each look, and that a
 * white bar gets dark icons.
 */
import { render, screen } from '@testing-library/react-native'
import { StatusBar, StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { NavBar } from './NavBar'

test.each([
  ['by default', {}, COLORS.CERULEAN, 4],
  ['dark', { dark: true }, COLORS.BLACK, 0],
  ['premium and dark', { dark: true, premium: true }, COLORS.MIDNIGHT, 0],
  ['premium with a colour of its own', { premium: true, backgroundColor: 'red' }, 'red', 0],
])('%s: the bar and the status bar match', (_name, look, backgroundColor, elevation) => {
  render(<NavBar {...look} />)
  // The root's style is a nested list that can hold `false` and `null`. Flattening it leaves the
  // values that win, since later entries override earlier ones.
  expect(StyleSheet.flatten(screen.root.props.style)).toMatchObject({
    backgroundColor,
    elevation,
  })
  expect(screen.UNSAFE_getByType(StatusBar).props).toMatchObject({
    backgroundColor,
    barStyle: 'light-content',
  })
})

test('the status bar’s icons are dark above a white bar', () => {
  render(<NavBar backgroundColor={COLORS.WHITE} />)
  expect(screen.UNSAFE_getByType(StatusBar).props.barStyle).toBe('dark-content')
})
