import type { Game, Season } from '../season/types'
import { ARTICLES, type Article } from './articles'
import { writeReport } from './gameReports'

/** An article as the site shows it. */
export interface Story
  extends Pick<Article, 'byline' | 'language' | 'paragraphs' | 'slug' | 'title'> {
  /** Its address on this server. */
  readonly picture: string
  readonly publishedAt: number
  /** Of the film inside the article. */
  readonly playbackId?: string | undefined
}

const HOUR = 3_600_000

/** All that is written: the editors’ columns, and a report of every game that is over. */
export const createPress = (season: Season) => {
  const openedAt = season.now()
  const columns = ARTICLES.map(
    ({ age, mark: _, ...article }): Story => ({
      ...article,
      picture: `/pictures/stories/${article.slug}.png`,
      publishedAt: openedAt - age * HOUR,
    }),
  )
  const reports = new Map<Game, Story>()

  /** The newest first. */
  const stories = (): readonly Story[] => {
    const now = season.now()
    for (const game of season.games) {
      const isOpen = game.kickoff < now && !reports.has(game)
      if (isOpen && season.gameState(game).phase === 'FINAL') {
        reports.set(game, writeReport(season, game))
      }
    }
    return [...columns, ...reports.values()]
      .filter(({ publishedAt }) => publishedAt <= now)
      .sort((one, other) => other.publishedAt - one.publishedAt)
  }
  return { openedAt, stories }
}

export type Press = ReturnType<typeof createPress>
