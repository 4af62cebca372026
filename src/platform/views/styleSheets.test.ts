import { StyleSheet } from 'react-native'
import './styleSheets.web'

const { plain, strong } = StyleSheet.create({
  plain: { color: 'black' },
  strong: { color: 'black', fontFamily: 'Exo2-Black' },
})

test('for letters that a typeface lacks, a browser knows the next one, also in what is made from the style', () => {
  expect(strong).toEqual({ color: 'black', fontFamily: 'Exo2-Black,sans-serif' })
  expect(StyleSheet.create({ small: { ...strong, fontSize: 10 } }).small.fontFamily).toBe(
    'Exo2-Black,sans-serif',
  )
  expect(plain).toEqual({ color: 'black' })
})
