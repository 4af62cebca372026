/*
 * Joins what is known about a video, its viewer's device and the app into the text of a single ad
 * parameter. The usual pairs come first, then the detailed ones for server-side ads and Android
 * televisions, then those that the caller adds, often from `closing`. Inside that text the
 * separators are already percent-encoded, because a plain "&" would end the parameter early.
 */
import { DISPLAY_MODE } from '../broadcast'
import { clean, joinPairs, type Pair } from './adPairs'
import { deviceOf, type PrerollRequest } from './prerollRequest'

/**
 * The first value alone decides whether there is a list: ['9', '12'] gives "9%2C12", while an
 * empty list gives `undefined`.
 */
const listOf = (values: readonly unknown[] | null | undefined) =>
  values?.[0] ? values.join('%2C') : undefined

const isDetailed = (request: PrerollRequest) =>
  Boolean(request.enableServersidePreroll) || deviceOf(request) === 'androidtv'

/**
 * Only a string has a value to send; a plain `true` gives an empty text.
 */
const testOf = ({ test }: PrerollRequest) => (typeof test === 'string' ? test : '')

/**
 * The request's own `slot` wins over the one derived from the display mode. An empty list of tags
 * joins to an empty text, which becomes `undefined`.
 */
const usual = ({ displayMode, tags, ...request }: PrerollRequest): readonly Pair[] => [
  ['slot', request.slot || (displayMode === DISPLAY_MODE.VERTICAL ? 'vertical' : 'video')],
  ['videoChannelTitle', clean(request.videoChannelTitle)],
  ['videoID', request.videoId || undefined],
  ['tag', tags?.map(({ slug }) => slug).join('%2C') || undefined],
  ['categoryId', clean(request.categoryId)],
  ['partner', request.partner || undefined],
  ['club', request.club || undefined],
]

/**
 * Players' names become lowercase with a hyphen for each space, so "Ann Lee" gives "ann-lee".
 */
const detailed = (request: PrerollRequest): readonly Pair[] => [
  ['gameid', listOf(request.gameIds)],
  ['plyr', listOf(request.players?.map((name) => name.replace(/\s/g, '-').toLowerCase()))],
  ['device', deviceOf(request) === 'appletv' ? undefined : request.device || undefined],
  ['s1', clean(request.s1)],
  ['s2', clean(request.s2)],
  ['s3', clean(request.s3)],
  ['s4', clean(request.s4)],
  ['s5', clean(request.s5)],
  ['team', listOf(request.teams)],
  ['test', request.test ? testOf(request) : undefined],
  ['vid', request.vid || undefined],
]

/** Describes the video to advertisers. All of it is one parameter, so "=" and "&" are encoded. */
export const targeting = (request: PrerollRequest, more: readonly Pair[] = []): string =>
  joinPairs(
    [...usual(request), ...(isDetailed(request) ? detailed(request) : []), ...more],
    '%3D',
    '%26',
  )

/** The last parameters of `targeting`. Android televisions send only those about the app. */
export const closing = (request: PrerollRequest): readonly Pair[] => {
  const { isTelevision, msid, screenHeight, screenWidth, test } = request
  // The player's size is given for Apple TVs only. `test` always has a value here: without it the
  // result is "off", and "abc" gives "abc" for a detailed request but "on" for others.
  const isAppleTv = deviceOf(request) === 'appletv'
  return [
    ['tfua', request.tagUserAsUnderTheAgeOfConsent ? 1 : undefined],
    ['country', request.country?.toLowerCase() || undefined],
    ['appBundleId', isTelevision ? request.appBundleId || msid || '' : undefined],
    ['appId', isTelevision ? (msid ?? '') : undefined],
    ['appName', isTelevision ? 'QOR' : undefined],
    ['vidPlayer_h', isAppleTv ? screenHeight : undefined],
    ['vidPlayer_w', isAppleTv ? screenWidth : undefined],
    ['test', isDetailed(request) && test ? testOf(request) : test ? 'on' : 'off'],
  ]
}
