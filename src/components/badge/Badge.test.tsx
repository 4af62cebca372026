/*
 * Renders a badge for each table row of flags and compares the styles of its box and of its text.
 */
import { render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { Badge } from './Badge'

const { BLACK, SPRING_GREEN, VERMILION } = COLORS

// In the first two rows both flags set a background, so these rows pin the order of `BOX_FLAGS`:
// `error` beats `success`, and `success` beats `warning`.
test.each<[Omit<ComponentProps<typeof Badge>, 'children'>, object, object]>([
  [{ error: true, success: true }, { backgroundColor: VERMILION }, { color: BLACK }],
  [{ success: true, warning: true }, { backgroundColor: SPRING_GREEN }, { color: BLACK }],
  [{ alert: true }, { backgroundColor: VERMILION }, { color: BLACK }],
  [{ bold: true, small: true }, { height: 16 }, { fontFamily: FONTS.QUENTA_BOLD, fontSize: 10 }],
])('the look of a badge with %j', (flags, box, text) => {
  render(
    <Badge {...flags} accessibilityLabel="Badge">
      LIVE
    </Badge>,
  )
  expect(screen.getByLabelText('Badge')).toHaveStyle(box)
  expect(screen.getByText('LIVE')).toHaveStyle(text)
})
