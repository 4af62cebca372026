/*
 * Turns the tweets in a reply into flat `SocialPost` records. `reducePlayerPosts` takes the tweet
 * out of each item, drops those without text and passes the rest to `toSocialPost`, which uses
 * fallbacks for missing members. Only a tweet's first picture and first link are kept.
 */
import { orElse, textOrEmpty, wholeNumber } from '@/util/conversions'
import { parseDate } from '@/util/dates'
import { type ReplyRecord, recordsOf, valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import type { SocialPost } from './types'

/** For example "Wed Oct 10 20:19:24 +0000 2018". */
export const TWITTER_DATE_FORMAT = /^(\w{3} \w{3} \d\d) (\d\d:\d\d:\d\d) ([+-]\d{4}) (\d{4})$/
export const TWITTER_POST_SOURCE = 'twitter'

/**
 * With 1 for a missing side, a post without a picture has the aspect ratio 1 / 1 = 1 instead of
 * NaN.
 */
const lengthOrOne = orElse(wholeNumber, 1)

// Puts the parts in the order that `Date` itself writes, which every JavaScript engine can parse.
const readTwitterDate = (text: string) =>
  TWITTER_DATE_FORMAT.test(text)
    ? parseDate(text.replace(TWITTER_DATE_FORMAT, '$1 $4 $2 GMT$3'))
    : null

const toSocialPost = (post: ReplyRecord): SocialPost => {
  const media = valueAt(post, 'extended_entities', 'media')
  const picture = Array.isArray(media) ? media[0] : undefined
  const links = valueAt(post, 'entities', 'urls')
  const side = (name: string) => lengthOrOne(valueAt(picture, 'sizes', 'large', name))
  // The date in the example above is reordered to "Wed Oct 10 2018 20:19:24 GMT+0000" and stored
  // as "2018-10-10T20:19:24.000Z". A text in another format gives "".
  return {
    authorAvatarImageUrl: textOrEmpty(valueAt(post, 'user', 'profile_image_url_https')),
    authorHandle: textOrEmpty(valueAt(post, 'user', 'screen_name')),
    authorName: textOrEmpty(valueAt(post, 'user', 'name')),
    content: textOrEmpty(post.full_text),
    imageAspectRatio: side('w') / side('h'),
    imageContentType: textOrEmpty(valueAt(picture, 'type')) || 'photo',
    imageUrl: textOrEmpty(valueAt(picture, 'media_url_https')),
    noteId: textOrEmpty(post.id_str),
    publishedTimestamp: readTwitterDate(textOrEmpty(post.created_at))?.toISOString() ?? '',
    source: TWITTER_POST_SOURCE,
    url: textOrEmpty(valueAt(Array.isArray(links) ? links[0] : undefined, 'display_url')),
  }
}

/** A player's posts, without those that have no text. */
export const reducePlayerPosts = (response: unknown): SocialPost[] =>
  recordsOf(valueAt(response, 'data'))
    .map(([, item]) => valueAt(item, 'attributes', 'tweetObject'))
    .filter(isRecord)
    .filter((post) => post.full_text)
    .map(toSocialPost)
