/*
 * Checks columns and widths from phone to wide window.
 */
import { cardGrid } from './cardGrid'

test.each([
  ['a lone card is as wide as on a phone', 1, 1920, 1, 440],
  ['four cards make two rows of two', 4, 1280, 2, 440],
  ['seven cards fill a wide window', 7, 1920, 4, 440],
  ['a tablet held upright', 7, 820, 2, 386],
  ['a narrow window', 3, 360, 1, 328],
])('%s', (_name, cards, windowWidth, columns, cardWidth) => {
  // Seven cards at 1920 take four columns: 4 * 440 + 3 * 16 = 1808.
  expect(cardGrid({ cards, windowWidth })).toEqual({
    cardWidth,
    width: columns * cardWidth + (columns - 1) * 16,
  })
})
