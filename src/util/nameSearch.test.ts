/*
 * Checks the search by words, initials and signs. "D.J. O’Brien" is searched both as "d j o brien"
 * and as "dj obrien", so either spelling finds it. An initial must begin a word, so "j" doesn't
 * find "Ajax".
 */
import { nameSearch } from './nameSearch'

test.each([
  ['j zallaside', 'Jonah Zallaside', true],
  ['J.Zallaside', 'Jonah Zallaside', true],
  [' zalla  jonah ', 'Jonah Zallaside', true],
  ['SIDE', 'Jonah Zallaside', true],
  ['j zallaside', 'Ajax Zallaside', false],
  ['jonah quinn', 'Jonah Zallaside', false],
  ['dj obrien', 'D.J. O’Brien', true],
  ["o'brien", 'D.J. O’Brien', true],
  ['nunez smith', 'Iván Núñez-Smith', true],
  [' ', undefined, true],
  ['x', undefined, false],
])('whether “%s” finds %s: %s', (typed, name, isFound) => {
  expect(nameSearch(typed)(name)).toBe(isFound)
})
