/*
 * Mounts `TextWidthsHost`, asks for widths and sends the layout events that a device would send.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { getTextWidths, TextWidthsHost } from './textWidths'

const FONT = { fontFamily: 'TitilliumWeb-Bold', fontSize: 14, lineHeight: 14 }

test('widths are in the order of the texts, which are only mounted while they are measured', async () => {
  render(<TextWidthsHost />)
  let widths: Promise<readonly number[]> | undefined
  act(() => {
    widths = getTextWidths(['102', '7', '102'], FONT)
  })
  // The layouts arrive in another order than the texts were asked for. '102' needs only one,
  // because equal texts are drawn once.
  for (const [text, width] of [
    ['7', 8],
    ['102', 24],
  ] as const) {
    const layout = { height: 14, width, x: 0, y: 0 }
    fireEvent(screen.getByText(text, { includeHiddenElements: true }), 'layout', {
      nativeEvent: { layout },
    })
  }
  expect(await widths).toEqual([24, 8, 24])
  expect(screen.toJSON()).toBeNull()
  // No layout event follows here, so an empty list has to be answered without one.
  expect(await getTextWidths([], FONT)).toEqual([])
})
