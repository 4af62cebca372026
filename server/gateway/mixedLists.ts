/*
 * Builds the app's mixed lists of articles, videos and promos. Each list is a function of an
 * `Editor`, and it is made anew at each call, so new reports, films and games on air appear as the
 * season's clock advances. The parts are joined by kind and not by date; whoever needs the newest
 * first must sort by `publishDate`, the one member that the type of `MIXED_LISTS` promises.
 */
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { DAY, HOUR, WEEK } from '@/util/durations'
import type { Season } from '../season/types'
import { gameStreamId, gameTitle, isForEverybody } from '../videos/schedule/games'
import { ARTICLES_PATH, type Article, type Press } from './press'
import { productionItems } from './productions'
import { OTHER_GAMES, PROMOS, type Promo } from './promos'
import { filmItem, filmsOf, longestFilm } from './videos'

/**
 * What the lists are made from; `origin` comes before each path, because the app needs full
 * addresses.
 */
interface Editor {
  readonly origin: string
  readonly press: Press
  readonly season: Season
}

/**
 * The slug is both the item's id and the last part of its page's address, so two articles must not
 * share one.
 */
export const articleItem = (origin: string, article: Article) => ({
  id: article.slug,
  type: 'article',
  title: article.title,
  slug: article.slug,
  author: article.byline,
  publishDate: new Date(article.publishedAt).toISOString(),
  vuzazadLink: `${origin}${ARTICLES_PATH}/${article.slug}`,
  webLink: `${origin}${ARTICLES_PATH}/${article.slug}`,
  thumbnail: { thumbnailUrl: `${origin}${article.picture}` },
  tags: [],
})

/**
 * The age counts from the opening of the press, not from now, so a promo keeps its date while the
 * server runs: with an age of 4 and an opening at 12:00 it is dated 08:00.
 */
const promoItem = ({ origin, press }: Editor, { age, displayTitle, page, slug }: Promo) => ({
  id: slug,
  type: 'promo',
  title: displayTitle,
  displayTitle,
  slug,
  ctaLink: `${origin}${LOCAL_LEAGUE.sitePath}/${page}`,
  publishDate: new Date(press.openedAt - age * HOUR).toISOString(),
  thumbnail: { thumbnailUrl: `${origin}/pictures/illustrations/${slug}.png` },
  tags: [],
})

/**
 * `since` is a moment in milliseconds, and its default of 0 lets all articles of the language
 * through.
 */
const articlesIn = ({ origin, press }: Editor, language: Article['language'], since = 0) =>
  press
    .articles()
    .filter((article) => article.language === language && article.publishedAt > since)
    .map((article) => articleItem(origin, article))

/** One of the games on air that everybody can watch. */
const gameOnAir = ({ origin, season }: Editor) =>
  season
    .gamesOfWeek(season.currentWeek())
    .filter((game) => ['HALFTIME', 'INGAME'].includes(season.gameState(game).phase))
    .filter((game) => isForEverybody(season, game))
    .slice(-1)
    .map((game) => ({
      id: gameStreamId(game),
      type: 'video',
      title: `Live: ${gameTitle(season, game)}`,
      mcpPlaybackId: gameStreamId(game),
      publishDate: new Date(game.kickoff).toISOString(),
      thumbnail: { thumbnailUrl: `${origin}/pictures/games/${game.qorGameId}.png` },
      tags: [],
    }))

const promos = (editor: Editor) => PROMOS.map((promo) => promoItem(editor, promo))

/**
 * Balances the length of a list: home goes back 14 days with one film for each game, the other
 * list 5 days with all films.
 */
interface Choice {
  readonly days: number
  /** Only the longest touchdown of each game. */
  readonly isShort?: boolean
}

/** Films of touchdowns from the last `days` days. */
const films = ({ origin, season }: Editor, { days, isShort }: Choice) => {
  const category = { slug: 'touchdowns-vc', title: 'Touchdowns' }
  const since = season.now() - days * DAY
  // The kickoff decides, not the time of the touchdown: with 5 days, a game that began 5 days and
  // an hour ago is left out as a whole. Games still to come are left out too.
  const games = season.games.filter(({ kickoff }) => kickoff > since && kickoff <= season.now())
  return games
    .flatMap((game) => (isShort ? (longestFilm(season, game) ?? []) : filmsOf(season, [game])))
    .map((film) => filmItem(season, origin, film, category))
}

/** The app's lists by their slugs; other lists are empty. */
export const MIXED_LISTS = new Map<string, (editor: Editor) => { publishDate: string }[]>([
  [
    'vuzazad-app-home',
    (editor) => [
      ...articlesIn(editor, 'en'),
      ...films(editor, { days: 14, isShort: true }),
      ...productionItems(editor.origin, editor.press),
      ...gameOnAir(editor),
      ...promos(editor),
    ],
  ],
  [
    'vuzazad-app',
    (editor) => [
      ...articlesIn(editor, 'en', editor.season.now() - 2 * WEEK),
      ...films(editor, { days: 5 }),
      ...productionItems(editor.origin, editor.press),
      ...gameOnAir(editor),
      ...promos(editor),
    ],
  ],
  ['vuzazad-vuzazad-app-spanish', (editor) => articlesIn(editor, 'es')],
  ['vuzazad-app-more-ways-to-play', (editor) => OTHER_GAMES.map((game) => promoItem(editor, game))],
])
