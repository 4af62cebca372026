import { setting } from '@/config/environment/hosts'

/** Where the social network's short links lead through. */
const LINKS = `https://${setting('SHORT_LINK_HOST', 'short.league.test')}/`

const LINE_BREAK = String.raw`(?:\n|\\n)`
const LINKS_AT_END = new RegExp(
  `${LINE_BREAK}*(?:${LINKS.replaceAll('.', String.raw`\.`)}\\w+\\s?)+$`,
  'i',
)

/** A post's words, without the short links that the network puts after them. */
export const withoutLinksAtEnd = (content: string) => content.replace(LINKS_AT_END, '')
