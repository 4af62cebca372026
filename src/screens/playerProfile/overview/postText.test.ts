import { withoutLinksAtEnd } from './postText'

const LINK = 'https://short.league.test'

test.each([
  ['a line break and two links go', `Final: 24-17\n${LINK}/a1 ${LINK}/b_2`, 'Final: 24-17'],
  ['a written line break goes too', `Final: 24-17\\n${LINK}/a1`, 'Final: 24-17'],
  ['a link among the words stays', `See ${LINK}/a1 for more`, `See ${LINK}/a1 for more`],
  ['a link elsewhere stays', 'See https://other.test/a1', 'See https://other.test/a1'],
  ['nothing is left of a link alone', `${LINK}/a1`, ''],
])('%s', (_name, content, shown) => {
  expect(withoutLinksAtEnd(content)).toBe(shown)
})
