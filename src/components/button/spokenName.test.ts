/*
 * Checks when the visible text or the label alone is the spoken name, and when both are joined
 * because neither contains the other's whole words.
 */
import { spokenName } from './spokenName'

test.each([
  ['Set Order', 'Set order', 'Set order'],
  ['Reply...', 'Reply', 'Reply'],
  ['Week 7 - Current', 'Week 7', 'Week 7 - Current'],
  ['C. Lee', 'Amari Lee WR', 'C. Lee, Amari Lee WR'],
  ['C. Lee', 'Cedric Lee WR', 'C. Lee, Cedric Lee WR'],
  ['+', 'Add', 'Add'],
  ['Save', undefined, 'Save'],
  [undefined, 'Close', 'Close'],
])('a control with the text %s and the label %s has the name %s', (written, name, spoken) => {
  expect(spokenName(written, name)).toBe(spoken)
})
