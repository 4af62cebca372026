/*
 * Checks which messages readVideo accepts as videos, by the sender's origin, the message's shape
 * and its id.
 */
import { readVideo } from './pageVideos'

const PAGE = 'https://qor.test/article?zone=article'
const VIDEO = { mcpID: 'v1', title: 'Highlights' }

test.each([
  ['a video of the shown page', VIDEO, 'https://qor.test', VIDEO],
  ['a video of a frame from another site', VIDEO, 'https://ads.test', null],
  ['a video from a page without an origin', VIDEO, 'null', null],
  ['an object that isn’t a video', { type: 'LOGOUT' }, PAGE, null],
  ['a video without its id', { mcpID: '' }, PAGE, null],
  ['a video whose id is a number', { mcpID: 7 }, PAGE, null],
  ['an empty message', null, PAGE, null],
])('whether the app plays %s', (_name, message, url, video) => {
  expect(readVideo({ data: JSON.stringify(message), url }, PAGE)).toEqual(video)
})

test('texts that aren’t videos, and messages before a page is shown, are ignored', () => {
  expect(readVideo({ data: 'hello', url: PAGE }, PAGE)).toBeNull()
  // Neither 'null' nor '' parses as a URL, so both origins are null. Comparing them alone would
  // find them equal; the message is refused because a page without an origin is ruled out first.
  expect(readVideo({ data: JSON.stringify(VIDEO), url: 'null' }, '')).toBeNull()
})
