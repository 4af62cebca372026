/*
 * Checks that VALID_URL_REGEX tests an address from its first character and refuses spaces and
 * double quotes.
 */
import { VALID_URL_REGEX } from './links'

test.each([
  ['https://qor.example/a?b=1', true],
  ['javascript:alert(1)//https://qor.example', false],
  ['https://qor.example/a b', false],
  ['https://qor.example/"onload', false],
])('%s may be opened: %s', (url, isValid) => {
  expect(VALID_URL_REGEX.test(url)).toBe(isValid)
})
