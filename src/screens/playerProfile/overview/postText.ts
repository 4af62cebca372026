import { setting } from '@/config/environment/hosts'

/** The start of the social network's short links. */
const LINKS = `https://${setting('SHORT_LINK_HOST', 'short.league.test')}/`

const LINE_BREAK = String.raw`(?:\n|\\n)`
const LINKS_AT_END = new RegExp(
  `${LINE_BREAK}*(?:${LINKS.replaceAll('.', String.raw`\.`)}\\w+\\s?)+$`,
  'i',
)

/** Removes the short links that the network adds at the end of a post. */
export const withoutLinksAtEnd = (content: string) => content.replace(LINKS_AT_END, '')
