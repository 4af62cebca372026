/*
 * Checks the row's press handling and shadow, the conversion of `flex` in a row's side, and the
 * capitals of a subtitle.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { ListItem } from './ListItem'
import { ListItemLeft } from './ListItemLeft'
import { ListItemSubtitle } from './ListItemSubtitle'

test('a row with `onPress` is a button, and a press on its text calls `onPress`', () => {
  const open = jest.fn()
  render(
    <ListItem onPress={open}>
      <Text>Waivers</Text>
    </ListItem>,
  )
  fireEvent.press(screen.getByText('Waivers'))
  expect(open).toHaveBeenCalledTimes(1)
  expect(screen.getByRole('button')).toBeOnTheScreen()
})

// The last column is the number of shadows. Only both flags together give one.
test.each([
  ['a raised last row has a shadow', { bottom: true, bottomRaised: true }, 1],
  ['a raised row further up has no shadow', { bottomRaised: true }, 0],
  ['a flat last row has no shadow', { bottom: true }, 0],
])('%s below it', (_name, look, bands) => {
  render(<ListItem {...look} />)
  expect(screen.queryAllByTestId('listItemShadow')).toHaveLength(bands)
})

// 0 is a real value and must reach the style, while `false` sets no `flex` at all. A numeric
// string becomes a number.
test.each([
  [true, 1],
  [0, 0],
  ['2', 2],
  [false, undefined],
] as const)('`flex` %p becomes the style `flex: %p`', (flex, shares) => {
  render(<ListItemLeft flex={flex} />)
  expect(screen.getByTestId('leftListItem')).toHaveStyle({ flex: shares })
})

// The second case keeps both spaces: the empty word between them passes through unchanged.
test.each([
  ['SEASON budget', 'Season Budget'],
  ['a  b', 'A  B'],
])('the subtitle "%s" is capitalised as "%s"', (text, shown) => {
  render(<ListItemSubtitle capitalize>{text}</ListItemSubtitle>)
  expect(screen.getByTestId('listItemSubtitle').props.children).toBe(shown)
})
