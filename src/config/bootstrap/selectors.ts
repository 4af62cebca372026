/*
 * Reads settings from the server's flat bootstrap record and turns them into lists, numbers,
 * nested texts and addresses. Most selectors go through getBootstrapByKey, which makes text of a
 * value, and those for JSON settings use getConfigJSON on top of it. Missing settings lead to
 * empty results, undefined or defaults. getCountry and getLocalizationByCode read the bootstrap
 * directly, because they need a nested value or all the keys.
 */
import { configActions } from '@/store/actionTypes/config'
import type { ConfigState } from '@/store/configSlice'
import { SECOND } from '@/util/durations'
import { parseJson } from '@/util/parseJson'
import { isRecord } from '@/util/values'
import { leagueSiteDomain } from '../environment/hosts'
import { COUNTRY_CODES } from './countries'
import { unflattenObject } from './keyPaths'

interface Lookup {
  readonly configState: ConfigState | undefined
  readonly key: string
}

/** "" if the server sent no such setting. */
export const getBootstrapByKey = ({ configState, key }: Lookup): string => {
  // Falsy values count as missing: the number 0 and false give "", while the text "0" stays "0".
  const value = configState?.bootstrap?.[key]
  return value ? String(value) : ''
}

export const getConfigArray = (lookup: Lookup): string[] | undefined =>
  getBootstrapByKey(lookup) ? getBootstrapByKey(lookup).split(',') : undefined

/** `undefined` if the setting is missing or isn't JSON. */
export const getConfigJSON = (lookup: Lookup): unknown => parseJson(getBootstrapByKey(lookup))

const USUAL_POINTS_INTERVAL = 30

/** The pause between loads of live points, in ms. */
export const getPointsInterval = (configState: ConfigState): number => {
  // A missing setting becomes 0 and a text that is no number becomes NaN. Neither is above 0, so
  // both give 30 seconds, as does a negative number.
  const seconds = Number(getBootstrapByKey({ configState, key: 'player.stats.polling.interval' }))
  return (seconds > 0 ? seconds : USUAL_POINTS_INTERVAL) * SECOND
}

/** The keys of a record of numbers, ordered by number. */
export const getOrderedObjectKeys = (lookup: Lookup): string[] => {
  const ranks = getConfigJSON(lookup)
  const rank = (value: unknown) => {
    const number = Number(value)
    // A finite number, because Infinity - Infinity is NaN, which is no use to a comparison. Two
    // values without a number differ by 0 and keep their order.
    return Number.isNaN(number) ? Number.MAX_VALUE : number
  }
  return Object.entries(isRecord(ranks) ? ranks : {})
    .sort(([, a], [, b]) => rank(a) - rank(b))
    .map(([name]) => name)
}

/** The device's country, as the server sees it. Default: the United States. */
export const getCountry = (configState: ConfigState): string => {
  const isLoaded = configState.status === configActions.GET_BOOTSTRAP_SUCCESS
  return (isLoaded && configState.bootstrap?.geo?.country) || COUNTRY_CODES.US
}

/**
 * \W also covers letters outside ASCII, so they vanish from the key: "Café" gives "caf".
 */
export const getDigitalVuzazadShowKey = (title?: string | null): string =>
  (title ?? '').toLowerCase().replace(/\W+/g, '')

type Shows = Record<string, { readonly title: string }>

export const getDigitalVuzazadShowsConfig = (configState: ConfigState): Shows => {
  const titleOf = (index: number) =>
    getBootstrapByKey({ configState, key: `digital.vuzazad.shows.${index}.title` })
  const shows: Shows = {}
  // Numbers must start at 0 and have no gaps, since the first empty title ends the loop. If two
  // titles give the same key, the later one stays.
  for (let index = 0; titleOf(index); index += 1) {
    const title = titleOf(index)
    shows[getDigitalVuzazadShowKey(title)] = { title }
  }
  return shows
}

interface Localization {
  readonly configState: ConfigState | undefined
  readonly i18nCode: string
}

/** The server's texts in one language, nested like the app's own texts. */
export const getLocalizationByCode = ({ configState, i18nCode }: Localization) => {
  // The dot keeps the code en from also matching a key such as english.x.
  const prefix = `${i18nCode}.`
  const texts = Object.entries(configState?.bootstrap ?? {})
    .filter(([key]) => key.startsWith(prefix))
    .map(([key, text]) => [key.slice(prefix.length), text])
  return unflattenObject({ obj: Object.fromEntries(texts) })
}

export const getPerksConfig = (configState: ConfigState) => {
  const textOf = (name: string) => getBootstrapByKey({ configState, key: `perks.${name}` })
  return {
    bodyText: textOf('body'),
    buttonText: textOf('button'),
    feed: { bodyText: textOf('feed.body'), buttonText: textOf('feed.button') },
    headerToken: textOf('headerToken'),
    image: textOf('image'),
    payloadToken: textOf('payloadToken'),
    title: textOf('title'),
    url: textOf('url'),
  }
}

/** Group of statistics → columns that its tables leave out. "*" means all columns. */
export const getPlayerExcludedAdvancedStats = (
  configState: ConfigState,
): Readonly<Record<string, readonly string[]>> => {
  const groups = getConfigJSON({ configState, key: 'player.excluded.advanced.stats' })
  // A group may hold one name or a list: "*" becomes ["*"], and a list stays a list.
  return Object.fromEntries(
    Object.entries(isRecord(groups) ? groups : {}).map(([group, columns]) => [
      group,
      [columns].flat().map(String),
    ]),
  )
}

const ARTICLES = '/_vuzazad-app/'

export const isOnLeagueSite = ({ hostname, protocol }: URL) =>
  /^https?:$/.test(protocol) &&
  (hostname === leagueSiteDomain || hostname.endsWith(`.${leagueSiteDomain}`))

interface Article {
  readonly configState: ConfigState
  readonly url: string
}

/** The server can name another site for the articles that are made for this app. */
export const getArticleUrl = ({ configState, url }: Article): string => {
  const site = getBootstrapByKey({ configState, key: 'league.site.base.domain' })
  if (!site || !URL.canParse(url)) return url
  const address = new URL(url)
  const { hash, pathname, search } = address
  if (!isOnLeagueSite(address) || !pathname.startsWith(ARTICLES)) return url
  return `${site}${pathname}${search}${hash}`
}
