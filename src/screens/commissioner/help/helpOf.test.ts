/*
 * Checks that `helpOf` returns the texts of the topics in `COMMISSIONER_TOOLS`, and an empty list
 * for a topic the table doesn't have.
 */
import { COMMISSIONER_TOOLS } from './commissionerTools'
import { helpOf } from './helpOf'

const read = helpOf(COMMISSIONER_TOOLS)

test.each(Object.entries(COMMISSIONER_TOOLS))(
  'the topic %s has help texts with different headings',
  (topic, content) => {
    expect(read({ topic })).toEqual({ content })
    const headings = content.map(({ HEADER }) => HEADER)
    expect(new Set(headings).size).toBe(headings.length)
  },
)

// `toString` is inherited by plain objects, so a lookup without `Object.hasOwn` would return a
// function here.
test.each(['', 'toString'])('the topic "%s" has no help', (topic) => {
  expect(read({ topic })).toEqual({ content: [] })
})
