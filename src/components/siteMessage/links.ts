import { VALID_URL_REGEX } from '@/config/constants/links'

export interface Piece {
  readonly text: string
  /** Missing for plain text. */
  readonly link?: { readonly href: string; readonly title: string | null }
}

// A link's text is on one line, and ends at the first `</a>`.
const ANCHOR = /<a\s([^>]+)>((?:(?!<\/a>).)+)<\/a>/gi

const attribute = (name: string, attributes: string) =>
  new RegExp(`${name}\\s*=\\s*["']([^"']*)["']`, 'i').exec(attributes)?.[1] || null

/** Splits a message at its HTML links. Other tags stay in the text. */
export const splitAtLinks = (message: string): readonly Piece[] => {
  const pieces: Piece[] = []
  let end = 0
  for (const { 0: anchor, 1: attributes = '', 2: text = '', index } of message.matchAll(ANCHOR)) {
    if (index > end) pieces.push({ text: message.slice(end, index) })
    const href = attribute('href', attributes)
    // Only web pages become links. Other addresses could run a script or open another app.
    const isPage = href !== null && VALID_URL_REGEX.test(href)
    pieces.push(isPage ? { text, link: { href, title: attribute('title', attributes) } } : { text })
    end = index + anchor.length
  }
  return end < message.length ? [...pieces, { text: message.slice(end) }] : pieces
}
