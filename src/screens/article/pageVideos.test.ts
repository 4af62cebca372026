import { readVideo } from './pageVideos'

const PAGE = 'https://qor.test/article?zone=article'
const VIDEO = { mcpID: 'v1', title: 'Highlights' }

test.each([
  ['a video of the page in view', VIDEO, 'https://qor.test', VIDEO],
  ['one of a frame from elsewhere', VIDEO, 'https://ads.test', null],
  ['one from nowhere', VIDEO, 'null', null],
  ['a record that is no video', { type: 'LOGOUT' }, PAGE, null],
  ['a video without its id', { mcpID: '' }, PAGE, null],
  ['an id of another kind', { mcpID: 7 }, PAGE, null],
  ['nothing', null, PAGE, null],
])('%s', (_name, message, url, video) => {
  expect(readVideo({ data: JSON.stringify(message), url }, PAGE)).toEqual(video)
})

test('words that mean nothing to the app, or come before a page is in view', () => {
  expect(readVideo({ data: 'hello', url: PAGE }, PAGE)).toBeNull()
  expect(readVideo({ data: JSON.stringify(VIDEO), url: 'null' }, '')).toBeNull()
})
