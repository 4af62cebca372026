/*
 * Checks, through the rendered styles, which source wins when a `ComposableButton` and its
 * children disagree.
 */
import { render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { Icon } from '../icons/Icon'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { ComposableButton } from './ComposableButton'

const styleOf = (testID: string) =>
  StyleSheet.flatten(screen.getByTestId(testID, { includeHiddenElements: true }).props.style)

// The icon `right` gets the shared size 24 and the auto margin, while `own` keeps 12 because its
// `style` replaces the whole default list. The text loses its gold, since the button overwrites
// the `style` of a text.
test('the flag `input` wins over `player`, and an icon’s own `style` wins over both', () => {
  render(
    <ComposableButton input player>
      <Icon color={COLORS.GOLD} name="ic_add" right testID="right" />
      <Icon name="ic_add" style={{ fontSize: 12 }} testID="own" />
      <Text style={{ color: COLORS.GOLD }} testID="text">
        Post
      </Text>
    </ComposableButton>,
  )
  expect(styleOf('right')).toMatchObject({ color: COLORS.GOLD, fontSize: 24, marginLeft: 'auto' })
  expect(styleOf('own').fontSize).toBe(12)
  expect(styleOf('text').color).toBe(COLORS.MINE_SHAFT)
})
