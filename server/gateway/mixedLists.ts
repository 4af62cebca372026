import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import type { Season } from '../season/types'
import { ARTICLES_PATH } from './articles'
import type { Press, Story } from './press'
import { OTHER_GAMES, PROMOS, type Promo } from './promos'
import { filmItem, filmsOf } from './videos'

interface Editor {
  readonly origin: string
  readonly press: Press
  readonly season: Season
}

const HOUR = 3_600_000
const WEEK = 7 * 24 * HOUR

export const storyItem = (origin: string, story: Story) => ({
  id: story.slug,
  type: 'article',
  title: story.title,
  slug: story.slug,
  author: story.byline,
  publishDate: new Date(story.publishedAt).toISOString(),
  vuzazadLink: `${origin}${ARTICLES_PATH}/${story.slug}`,
  webLink: `${origin}${ARTICLES_PATH}/${story.slug}`,
  thumbnail: { thumbnailUrl: `${origin}${story.picture}` },
  tags: [],
})

const promoItem = ({ origin, press }: Editor, { age, displayTitle, page, slug }: Promo) => ({
  id: slug,
  type: 'promo',
  title: displayTitle,
  displayTitle,
  slug,
  ctaLink: `${origin}${LOCAL_LEAGUE.sitePath}/${page}`,
  publishDate: new Date(press.openedAt - age * HOUR).toISOString(),
  thumbnail: { thumbnailUrl: `${origin}/pictures/stories/${slug}.png` },
  tags: [],
})

const storiesIn = ({ origin, press }: Editor, language: Story['language'], since = 0) =>
  press
    .stories()
    .filter((story) => story.language === language && story.publishedAt > since)
    .map((story) => storyItem(origin, story))

const promos = (editor: Editor) => PROMOS.map((promo) => promoItem(editor, promo))

/** The touchdowns of some days, or of each game the longest one. */
const films = ({ origin, season }: Editor, days: number, isOnlyLongest: boolean) => {
  const category = { slug: 'touchdowns-vc', title: 'Touchdowns' }
  const since = season.now() - days * 24 * HOUR
  const games = season.games.filter(({ kickoff }) => kickoff > since && kickoff <= season.now())
  return games
    .flatMap((game) => {
      const all = filmsOf(season, [game])
      const longest = all.toSorted((one, other) => other.play.yards - one.play.yards).slice(0, 1)
      return isOnlyLongest ? longest : all
    })
    .map((film) => filmItem(season, origin, film, category))
}

/** The app's lists by their slugs; any other list is empty. */
export const MIXED_LISTS = new Map<string, (editor: Editor) => { publishDate: string }[]>([
  [
    'vuzazad-app-home',
    (editor) => [...storiesIn(editor, 'en'), ...films(editor, 14, true), ...promos(editor)],
  ],
  [
    'vuzazad-app',
    (editor) => [
      ...storiesIn(editor, 'en', editor.season.now() - 2 * WEEK),
      ...films(editor, 5, false),
      ...promos(editor),
    ],
  ],
  ['vuzazad-vuzazad-app-spanish', (editor) => storiesIn(editor, 'es')],
  ['vuzazad-app-more-ways-to-play', (editor) => OTHER_GAMES.map((game) => promoItem(editor, game))],
])
