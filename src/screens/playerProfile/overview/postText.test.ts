/*
 * Checks that only short links in a run reaching the end of a post are cut.
 */
import { withoutLinksAtEnd } from './postText'

/**
 * Equals the fallback host in `postText.ts`, so the cases expect `SHORT_LINK_HOST` to be unset or
 * the same.
 */
const LINK = 'https://short.league.test'

test.each([
  ['links after a line break are removed', `Final: 24-17\n${LINK}/a1 ${LINK}/b_2`, 'Final: 24-17'],
  ['an escaped line break is removed too', `Final: 24-17\\n${LINK}/a1`, 'Final: 24-17'],
  ['a link among the words stays', `See ${LINK}/a1 for more`, `See ${LINK}/a1 for more`],
  ['a link to another site stays', 'See https://other.test/a1', 'See https://other.test/a1'],
  ['a post that is only a link becomes empty', `${LINK}/a1`, ''],
])('%s', (_name, content, shown) => {
  expect(withoutLinksAtEnd(content)).toBe(shown)
})
