import { VALID_URL_REGEX } from '@/config/constants/links'

export interface Piece {
  readonly text: string
  /** Where a press leads; without it the piece is plain text. */
  readonly link?: { readonly href: string; readonly title: string | null }
}

// The text of a link is on one line, and ends at the first closing tag.
const ANCHOR = /<a\s([^>]+)>((?:(?!<\/a>).)+)<\/a>/gi

const attribute = (name: string, attributes: string) =>
  new RegExp(`${name}\\s*=\\s*["']([^"']*)["']`, 'i').exec(attributes)?.[1] || null

/** Takes the links out of a message that may hold HTML anchors; all else stays as written. */
export const splitAtLinks = (message: string): readonly Piece[] => {
  const pieces: Piece[] = []
  let end = 0
  for (const { 0: anchor, 1: attributes = '', 2: text = '', index } of message.matchAll(ANCHOR)) {
    if (index > end) pieces.push({ text: message.slice(end, index) })
    const href = attribute('href', attributes)
    // The web view shows pages, never a script or another app.
    const isPage = href !== null && VALID_URL_REGEX.test(href)
    pieces.push(isPage ? { text, link: { href, title: attribute('title', attributes) } } : { text })
    end = index + anchor.length
  }
  return end < message.length ? [...pieces, { text: message.slice(end) }] : pieces
}
