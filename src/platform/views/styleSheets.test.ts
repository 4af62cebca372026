/*
 * Checks that `StyleSheet.create` adds a fallback font once `styleSheets.web` has replaced it.
 */
import { StyleSheet } from 'react-native'
import './styleSheets.web'

const { plain, strong } = StyleSheet.create({
  plain: { color: 'black' },
  strong: { color: 'black', fontFamily: 'Exo2-Black' },
})

test('each font has one fallback, even in a style copied from another', () => {
  expect(strong).toEqual({ color: 'black', fontFamily: 'Exo2-Black,sans-serif' })
  // The copied font already contains a comma, which keeps it from getting a second fallback.
  expect(StyleSheet.create({ small: { ...strong, fontSize: 10 } }).small.fontFamily).toBe(
    'Exo2-Black,sans-serif',
  )
  expect(plain).toEqual({ color: 'black' })
})
