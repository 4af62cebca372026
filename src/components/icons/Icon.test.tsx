/*
 * Checks the icon component through what it renders: that names resolve to characters, how a
 * tappable icon is exposed and sized, and which source of the font size wins. Icons without a
 * label are hidden from screen readers, so queries for them must include hidden elements.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet, View } from 'react-native'
import { hitSlopStyles, Icon, iconBackgroundStyles } from './Icon'
import { ICON_TYPES } from './iconTypes'

test('every icon draws one character', () => {
  // Names serve as keys and test ids here, so values listed twice have to be merged.
  const names = [...new Set(Object.values(ICON_TYPES))]
  render(
    <View>
      {names.map((name) => (
        <Icon key={name} name={name} testID={name} />
      ))}
    </View>,
  )
  // Spreading counts code points, not UTF-16 units. An unknown name renders an empty string and
  // gives 0.
  const isDrawn = (name: string) =>
    [...screen.getByTestId(name, { includeHiddenElements: true }).props.children].length === 1
  expect(names.filter((name) => !isDrawn(name))).toEqual([])
})

test('a tappable icon has a role, a label and a larger tap area', () => {
  const onPress = jest.fn()
  const hitSlop = { top: 8, bottom: 8, left: 8, right: 8 }
  render(
    <Icon
      accessibilityLabel="Search"
      hitSlop={hitSlop}
      name="ic_search"
      onPress={onPress}
      size={24}
    />,
  )
  fireEvent.press(screen.getByRole('button', { name: 'Search' }))
  expect(onPress).toHaveBeenCalledTimes(1)
  // 24 for the icon plus 8 on both sides makes 40.
  expect(iconBackgroundStyles({ hitSlop, size: 24 })).toMatchObject({ height: 40, width: 40 })
  expect(hitSlopStyles(hitSlop)).toMatchObject({ paddingLeft: 8, paddingTop: 8 })
})

test('an icon takes its size and colour from its style, even if `size` is set', () => {
  render(<Icon name="ic_add" size={12} style={{ color: 'red', fontSize: 32 }} testID="add" />)
  const { style } = screen.getByTestId('add', { includeHiddenElements: true }).props
  expect(StyleSheet.flatten(style)).toMatchObject({ color: 'red', fontSize: 32 })
})
