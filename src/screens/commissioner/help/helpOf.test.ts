import { COMMISSIONER_TOOLS } from './commissionerTools'
import { helpOf } from './helpOf'

test.each(Object.entries(COMMISSIONER_TOOLS))('the help on %s arrives whole', (_topic, content) => {
  expect(helpOf({ content })).toEqual({ content })
  const headings = content.map(({ HEADER }) => HEADER)
  expect(new Set(headings).size).toBe(headings.length)
})

test.each([undefined, {}, { content: 'a cut-off address' }])('%p has no help', (params) => {
  expect(helpOf(params)).toEqual({ content: [] })
})
