/*
 * Sets out how `splitAtLinks` cuts a message into plain pieces and links.
 */
import { splitAtLinks } from './links'

/**
 * A link without a title has `null` there, which `toEqual` does not accept in place of
 * `undefined`.
 */
const link = (text: string, href: string, title: string | null = null) => ({
  text,
  link: { href, title },
})

// Other tags stay in the text as written. An empty or script address leaves only the words, while
// a link broken over two lines stays whole as plain text.
test.each([
  ['no link', 'Servers rest <b>tonight</b>', [{ text: 'Servers rest <b>tonight</b>' }]],
  [
    'two links, one in capitals',
    'See <a href="https://qor.example/a" title="News">news</a> or <A HREF = \'http://b.example\'>b</A>!',
    [
      { text: 'See ' },
      link('news', 'https://qor.example/a', 'News'),
      { text: ' or ' },
      link('b', 'http://b.example'),
      { text: '!' },
    ],
  ],
  ['a link without an address', '<a href="">here</a>', [{ text: 'here' }]],
  ['a script', '<a href="javascript:steal()">here</a>', [{ text: 'here' }]],
  [
    'a link over two lines',
    '<a href="https://qor.example">he\nre</a>',
    [{ text: '<a href="https://qor.example">he\nre</a>' }],
  ],
])('the parts of a message with %s', (_name, message, pieces) => {
  expect(splitAtLinks(message)).toEqual(pieces)
})
